import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {replyText} from '@/services/api/replyText';

/** Tells why a step of joining has failed. */
export function useFailureToast() {
  const text = useText();
  const {openToast, closeToast} = useSnackbar();
  return (error: unknown) =>
    openToast({
      title: replyText(error, text('pearls_join_failed', 'Failed to join pearl club')),
      type: 'negative',
      showButton: true,
      buttonLabel: text('got_it', 'Got it'),
      onButtonPress: closeToast,
    });
}
