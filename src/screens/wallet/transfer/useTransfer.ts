import {useState} from 'react';
import {Keyboard} from 'react-native';

import {haptic} from '@/device/haptics';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {WalletParams} from '@/navigation/verticalParams';
import type {Transfer} from '@/records/routes/wallet';
import {useOnFocus, useReturnHome} from '@/screens/wallet/navigation';
import {amountOf} from '@/screens/wallet/typedAmount';
import {formatPhoneLabel} from '@/screens/wallet/wording';
import {isCancelled} from '@/services/api/errors';
import {isOwnFault} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {useAppDispatch} from '@/store/hooks';
import {
  getWalletTransferRecipientType,
  recordTransferScreenOpened,
  recordWalletTransferClicked,
  recordWalletTransferFailed,
} from '@/store/wallet/walletAnalytics';
import {FIRST_PAGE, getWalletHistory, type TransferFailure} from '@/store/wallet/walletRequests';
import {setPendingTransferError, setPendingTransferSuccess} from '@/store/wallet/walletSlice';

import {transferOnce} from './transferOnce';
import {useDoubtText} from './useDoubtText';

const OWN_FAULT: TransferFailure = {message: '', isInDoubt: true};
const readFailure = (error: unknown) =>
  isOwnFault(error) ? OWN_FAULT : (error as TransferFailure);

/** The amount, and its sending. The outcome waits in the store for the sheets over the home. */
export function useTransfer(params: WalletParams['WalletTransferAmount']) {
  const dispatch = useAppDispatch();
  const text = useText();
  const returnHome = useReturnHome();
  const currency = useCurrency();
  const doubtText = useDoubtText();
  const {send, isBusy} = useSend();
  const isPresent = usePresence();
  const [amountText, setAmountText] = useState('');
  const [error, setError] = useState<string | null>(null);

  const {mobile, countryId, callingCode, recipientName = '', family_member_id = 0} = params;
  const recipientType = getWalletTransferRecipientType(family_member_id);
  const isMember = recipientType === 'family_member';
  const phoneLabel = formatPhoneLabel(callingCode, mobile);
  const amount = amountOf(amountText);
  const failureText = text('wallet_transfer_failed', 'Something went wrong. Try again later');
  const heldBackText = text(
    'wallet_transfer_held_back',
    'Nothing was sent this time, because your last transfer may have gone through. Check your transactions first.',
  );

  useOnFocus(() => isMember && recordTransferScreenOpened(params));

  /** Who has closed the loader and left would otherwise take the money for sent. */
  function tellWhoHasLeft(message: string, isInDoubt = false) {
    if (!isPresent()) {
      dispatch(setPendingTransferError({message, isInDoubt}));
    }
  }

  async function sendOnce(body: Transfer) {
    const isSameCustomer = watchSession();
    try {
      return await dispatch(transferOnce(body));
    } catch (error) {
      const {message, error_code, isInDoubt} = readFailure(error);
      if (isSameCustomer() && !isCancelled(error)) {
        recordWalletTransferFailed(amount, error_code);
        tellWhoHasLeft(message || failureText, isInDoubt);
      }
      throw error;
    }
  }

  async function transfer() {
    haptic('impactLight');
    Keyboard.dismiss();
    if (amount <= 0) {
      setError(text('Select_amount_to_credit_the_wallet', 'Select an amount to send'));
      return;
    }
    const body: Transfer = isMember
      ? {amount, family_member_id}
      : {amount, mobile_number: mobile, country_id: countryId};
    await send({
      request() {
        setError(null);
        recordWalletTransferClicked(amount, recipientType);
        return sendOnce(body);
      },
      keep(reply) {
        if (!reply) {
          tellWhoHasLeft(heldBackText);
          return;
        }
        // A page opened by a link may lie over this one, which then stays on the stack.
        setAmountText('');
        dispatch(
          setPendingTransferSuccess({
            amount,
            currency,
            mobile,
            recipientName: recipientName.trim() || phoneLabel,
            callingCode,
            // Without its calling code, the number would add somebody else to the family.
            promptAddToFamily: reply.is_family_member === false && callingCode !== '',
          }),
        );
        void dispatch(getWalletHistory(FIRST_PAGE));
      },
      onDone(reply) {
        if (!reply) {
          dispatch(setPendingTransferError({message: heldBackText}));
        }
        returnHome();
      },
      onFailed(_, failure) {
        const {message, isInDoubt} = readFailure(failure);
        if (!isInDoubt) {
          // Another phone may have spent what the page still shows.
          void dispatch(getWalletHistory(FIRST_PAGE));
        }
        if (message) {
          setError(isInDoubt ? `${message}\n${doubtText}` : message);
        } else {
          dispatch(setPendingTransferError({message: failureText, isInDoubt}));
          returnHome();
        }
      },
    });
  }

  function changeAmount(next: string) {
    setAmountText(next);
    setError(null);
  }

  return {isMember, phoneLabel, amountText, amount, changeAmount, error, isBusy, transfer};
}
