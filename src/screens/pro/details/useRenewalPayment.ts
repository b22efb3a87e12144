import {usePopUpAlert} from '@/components/feedback';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {isPaidUp, type ProDetails} from '@/records/pro';
import {useOkSnackbar} from '@/screens/pro/feedback';
import {recordOnDetails} from '@/screens/pro/proEvents';
import {useProNavigation} from '@/screens/pro/useProNavigation';
import {wordsOr} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {changeCardVerifyAction} from '@/store/proSubscription/proSubscriptionRequests';

import {isRenewalInDoubt, renewOnce} from './renewOnce';
import {useMembershipChange} from './useMembershipChange';

const FAILURE_SHOWN_MS = 10_000;
const OFFER_AFTER_MS = 1000;

/** Another try of a failed renewal, and the change of the card that renewals go to. */
export function useRenewalPayment() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useProNavigation();
  const isPresent = usePresence();
  const tell = useOkSnackbar();
  const change = useMembershipChange();
  const {send} = useSend();
  const {openAlert, closeAlert} = usePopUpAlert();
  const close = {label: text('close', 'Close'), variant: 'secondary', onPress: closeAlert} as const;

  function changeCardWithCardVerification(isFromAlert: boolean) {
    recordOnDetails('pro_change_card_click', {'Screen Name': 'MovaroProSubscription'});
    return send({
      request: changeCardVerifyAction,
      onDone({data}) {
        navigation.navigate('SUBSCRIPTION_CHECKOUT', {
          responseData: {...data, changeCardWithoutCheckout: true},
        });
        if (isFromAlert) {
          closeAlert();
        }
      },
      onFailed: message =>
        tell({
          title: text('pro_card_change_failed', 'Failed to retry!'),
          message: wordsOr(
            message,
            text(
              'pro_card_change_failed_text',
              'An error occurred while retrying. Please try again later.',
            ),
          ),
        }),
    });
  }

  function offerAnotherCard(failure: string) {
    const message = wordsOr(failure, text('pro_retry_failed', 'An error occurred while retrying.'));
    const title = text('failed_to_retry', 'Failed to retry');
    const changeMethod = {
      label: text('change_method', 'Change Method'),
      variant: 'pro',
      withLoading: true,
      onPress: () => changeCardWithCardVerification(true),
    } as const;
    closeAlert();
    tell({title, message, duration: FAILURE_SHOWN_MS});
    setTimeout(
      () => isPresent() && openAlert({title, message, buttons: [close, changeMethod]}),
      OFFER_AFTER_MS,
    );
  }

  const tellDoubt = () =>
    openAlert({
      title: text('pro_retry_in_doubt', 'No answer yet'),
      message: text(
        'pro_retry_in_doubt_text',
        'Your renewal may have been paid. Look here again in a few minutes before you pay another way.',
      ),
      buttons: [close],
    });

  function retry() {
    recordOnDetails('pro_retry_payment_confirm');
    return change({
      request: () => dispatch(renewOnce()),
      isMade: isPaidUp,
      onDone({message_en}) {
        tell({
          variant: 'success',
          title: text('title_for_200', 'Payment Successful'),
          message:
            message_en || text('pro_retry_done', 'Your payment has been processed successfully'),
        });
        closeAlert();
      },
      onFailed: async message =>
        (await dispatch(isRenewalInDoubt())) ? tellDoubt() : offerAnotherCard(message),
    });
  }

  function handleRetryPayment(failed: ProDetails['failed_payment']) {
    recordOnDetails('pro_retry_payment_click');
    if (failed?.action !== 'retry' || !failed.action_data) {
      return;
    }
    const {title, description} = failed.action_data;
    const leave = () => {
      recordOnDetails('pro_retry_payment_close');
      closeAlert();
    };
    openAlert({
      title: title || text('pro_retry_title', 'Retry Payment'),
      message: description || text('pro_retry_text', 'Do you want to retry the payment?'),
      buttons: [
        {...close, onPress: leave},
        {label: text('confirm', 'Confirm'), variant: 'pro', withLoading: true, onPress: retry},
      ],
    });
  }

  return {handleRetryPayment, changeCardWithCardVerification};
}
