import {useSnackbar} from '@/components/feedback';
import type {SnackbarOptions} from '@/components/feedback/Snackbar';
import {useText} from '@/hooks/useText';

/** A sheet that follows another one waits until that has slid away. */
export const SHEET_CHANGE_MS = 300;

/** Gives the function that shows a snackbar with an "OK": an error, unless it names another variant. */
export function useOkSnackbar() {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  return (options: SnackbarOptions) =>
    openSnackbar({
      variant: 'error',
      // Nearly all of them are told over a sheet, whose buttons stand at the bottom.
      position: 'top',
      button: {label: text('ok', 'OK'), variant: 'grey'},
      ...options,
    });
}
