import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {wordsOr} from '@/services/api/errors';

/** Tells why the ride goes on; `step` stands in for a reason without words. */
export function useCancelFailure() {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  return (message: string, step: string) =>
    openSnackbar({
      title: text('cancellation', 'Cancellation'),
      message: wordsOr(message, step),
      variant: 'error',
      // At the bottom it would lie over the button that tries again.
      position: 'top',
      button: {label: text('ok', 'Ok'), variant: 'grey'},
    });
}
