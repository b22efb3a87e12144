import {useRef} from 'react';

import {useCustomModal, useSnackbar} from '@/components/feedback';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {ActionData} from '@/records/pro';
import {SHEET_CHANGE_MS, useOkSnackbar} from '@/screens/pro/feedback';
import {recordOnDetails} from '@/screens/pro/proEvents';
import {wordsOr} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {
  resubscribeAction,
  unSubscribeAction,
  verifyUnSubscribe,
} from '@/store/proSubscription/proSubscriptionRequests';

import {CancelMembership, CancelStep} from './CancelMembership';
import {useMembershipChange} from './useMembershipChange';

type CancelTerms = Awaited<ReturnType<typeof verifyUnSubscribe>>;

/** Two sheets: what the member would lose, then what cancelling means for their money. */
export function useCancellation() {
  const text = useText();
  const dispatch = useAppDispatch();
  const isPresent = usePresence();
  const tell = useOkSnackbar();
  const change = useMembershipChange();
  const {send} = useSend();
  const {openSnackbar} = useSnackbar();
  const {openModal, closeModal} = useCustomModal();
  const isFirstSheetOpen = useRef(false);
  const keepLabel = text('keep_my_benefits', 'Keep My benefits');
  const tellError = (message: string) => tell({title: text('pro_error', 'Error'), message});
  const onFailed = (message: string) =>
    tellError(
      wordsOr(message, text('pro_unsubscribe_failed', 'Failed to unsubscribe. Please try again.')),
    );

  const cancel = ({label}: ActionData) =>
    change({
      request: () => dispatch(unSubscribeAction()).unwrap(),
      isMade: ({pro_data, extra}) => !pro_data?.pro_type || extra?.action === 'resubscribe',
      onDone({message_en}) {
        openSnackbar({
          title: label || text('pro_unsubscribed', 'Unsubscribed'),
          message:
            message_en ||
            text('pro_unsubscribed_text', 'You have successfully unsubscribed from your Pro plan.'),
        });
        closeModal();
      },
      onFailed,
    });

  const askFinally = (terms: CancelTerms, data: ActionData) =>
    openModal({
      nonDismissible: true,
      title: terms.popupTitle,
      children: (
        <CancelMembership
          step={terms.isRefundable ? CancelStep.REFUND : CancelStep.FINAL}
          note={terms.popupDescription}
          refund={{title: terms.refundAmount, description: terms.refundDescription}}
        />
      ),
      primaryButton: {label: keepLabel, variant: 'pro', onPress: closeModal},
      secondaryButton: {
        label: text('cancel_membership', 'Cancel Membership'),
        onPress: () => cancel(data),
      },
    });

  function proceed(data: ActionData) {
    recordOnDetails('pro_unsubscribe_confirm');
    return send({
      request: verifyUnSubscribe,
      onDone(terms) {
        // Who has kept their benefits meanwhile is not asked again.
        if (isFirstSheetOpen.current) {
          closeModal();
          setTimeout(() => isPresent() && askFinally(terms, data), SHEET_CHANGE_MS);
        }
      },
      onFailed,
    });
  }

  function handleUnsubscribe(data: ActionData = {}) {
    recordOnDetails('pro_unsubscribe_click');
    isFirstSheetOpen.current = true;
    openModal({
      title: data.title || text('pro_cancel_title', 'Canceling Membership'),
      children: <CancelMembership step={CancelStep.SAVINGS} note={data.description} />,
      onDismiss: () => (isFirstSheetOpen.current = false),
      primaryButton: {
        label: keepLabel,
        variant: 'pro',
        onPress() {
          recordOnDetails('pro_unsubscribe_close');
          closeModal();
        },
      },
      secondaryButton: {
        label: text('proceed_to_cancel', 'Proceed To Cancel'),
        onPress: () => proceed(data),
      },
    });
  }

  const resubscribe = () =>
    change({
      request: resubscribeAction,
      onDone: ({message_en}) =>
        tell({variant: 'success', title: text('movaro_pro', 'Movaro Pro'), message: message_en}),
      onFailed: tellError,
    });

  return {handleUnsubscribe, resubscribe};
}
