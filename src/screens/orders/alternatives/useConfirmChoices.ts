import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {useModalizeAlert} from '@/components/feedback';
import {isOffline} from '@/device/network';
import {resetTo, returnTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import type {PlacedSuggestions, VerifiedSuggestions} from '@/records/alternatives';
import {checkInternetError, isCertainRefusal, isUnauthorised} from '@/services/api/errors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {
  getSuggestionsAPI,
  placeSuggestionsAPI,
  verifySuggestionsAPI,
} from '@/store/suggestions/suggestionsRequests';
import {callVerifyApi, selectSuggestions} from '@/store/suggestions/suggestionsSlice';

const VERIFY_AFTER_MS = 2000;

/** After the last item: verifies the choices, has the customer confirm them, and places them. */
export function useConfirmChoices({order_id}: PrivateParams['AlternativeProducts']) {
  const text = useText();
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const isFocused = useIsFocused();
  const isPresent = usePresence();
  const {openAlert, closeAlert} = useModalizeAlert();
  const {send, isBusy} = useSend();
  const {callVerify, addedItems, removedItems} = useAppSelector(selectSuggestions);
  const [isVerified, setVerified] = useState(false);
  const choices = {order_id, selected_products: addedItems, removed_products: removedItems};

  /** The difference may have been paid, and another try would pay it again. */
  const inDoubt = text(
    'alternatives_in_doubt',
    'Your choices may have been sent. Check your order in a few minutes, before you choose again.',
  );

  /** However a round ends, another answer can start the next. */
  function endRound() {
    dispatch(callVerifyApi(false));
    setVerified(false);
  }

  function fail(message: string) {
    closeAlert();
    notice(message);
  }

  /** Home's card of the order still asks for the choices. */
  const reloadOrders = () => void dispatch(getOrdersActionHome(CURRENT_ORDERS));

  /**
   * An earlier answer may have been lost, or another phone has chosen: then nothing is missing any more, and
   * no choice can be made. A session that has ended says nothing of that.
   */
  async function failOrTrack(message: string, error: unknown) {
    const isSettled = await dispatch(getSuggestionsAPI({order_id}))
      .unwrap()
      .then(
        ({data}) => data.suggestions.length === 0,
        (no: unknown) => isCertainRefusal(no) && !isUnauthorised(no),
      );
    if (!isSettled) {
      // That another try may pay again is told even to whoever has left.
      return isPresent() || message === inDoubt ? fail(message) : undefined;
    }
    reloadOrders();
    if (!isPresent()) {
      return undefined;
    }
    if (isCertainRefusal(error)) {
      const words = 'Your order has already been updated. Please check what you will get.';
      notice(text('alternatives_chosen_before', words));
    }
    return track();
  }

  function goHome() {
    closeAlert();
    returnTo('Bottom', 'Home');
  }

  /** This screen closes on the way: its order has nothing left to choose. */
  function track() {
    closeAlert();
    const params = {order_id, isFromPlaceOrder: true};
    resetTo({name: 'Private', params: {screen: 'OrderTrack', params}});
    dispatch(setHomeIsLoading(true));
  }

  function showPlaced({message, paymentMessage: payment}: PlacedSuggestions = {}) {
    const paid = payment ? `\n\n${payment.title} **${payment.description}**` : '';
    openAlert({
      variant: 'success',
      subtitle: message?.title,
      message: `${message?.subtitle ?? ''}${paid}`,
      nonDismissible: true,
      primaryButton: {label: text('Home', 'Home'), onPress: goHome},
      secondaryButton: {label: text('TRACK_ORDER', 'Track order'), onPress: track},
    });
  }

  async function place(useWalletBalance: boolean) {
    closeAlert();
    if (await isOffline()) {
      fail(checkInternetError());
      return;
    }
    await send({
      request: () => dispatch(placeSuggestionsAPI({...choices, useWalletBalance})).unwrap(),
      keep: reloadOrders,
      onDone: ({data}) => showPlaced(data),
      onFailed: (message, error) => failOrTrack(isCertainRefusal(error) ? message : inDoubt, error),
    });
  }

  function ask({confirmUseWalletBalance: hasWallet = false, ...reply}: VerifiedSuggestions) {
    const question = hasWallet ? reply.walletConfirmMessage : reply.confirmMessage;
    openAlert({
      variant: 'warning',
      title: question?.title,
      message: question?.description,
      primaryButton: {
        label: question?.confirmButton || text('ContinueButton', 'Continue'),
        onPress: () => place(hasWallet),
      },
      secondaryButton: {
        label: question?.cancelButton || text('CANCEL', 'Cancel'),
        // Saying no to the wallet is not saying no to the choices.
        onPress: hasWallet ? () => place(false) : closeAlert,
      },
      onDismiss: endRound,
    });
  }

  const verify = useEffectEvent(async () => {
    let isAsked = false;
    await send({
      request: () => dispatch(verifySuggestionsAPI({...choices, final_verify: true})).unwrap(),
      onDone({data}) {
        isAsked = true;
        ask(data);
      },
      onFailed: failOrTrack,
    });
    return isAsked ? setVerified(true) : endRound();
  });
  const isDue = callVerify && isFocused;
  useEffect(() => {
    if (!isDue) {
      return undefined;
    }
    const timer = setTimeout(() => void verify(), VERIFY_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  return {isLoading: isBusy || (callVerify && !isVerified)};
}
