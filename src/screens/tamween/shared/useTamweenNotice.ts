import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {defaultErrorText} from '@/services/api/errors';

/** Notices of the ration card's pages, all under its name. */
export function useTamweenNotice() {
  const text = useText();
  const {openSnackbar, closeSnackbar} = useSnackbar();
  const title = text('tamween', 'Tamween');
  return {
    closeNotice: closeSnackbar,
    tellFailure: (message: string, position?: 'top') =>
      openSnackbar({
        title,
        message: message || defaultErrorText(),
        variant: 'error',
        position,
        button: {label: text('ok', 'OK'), variant: 'grey', onPress: closeSnackbar},
      }),
    tellSuccess: (message: string) => openSnackbar({title, message, variant: 'success'}),
  };
}
