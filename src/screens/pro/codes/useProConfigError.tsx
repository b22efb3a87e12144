import {useCustomModal} from '@/components/feedback';
import {showSystemAlert} from '@/device/systemAlert';
import {customerContactPress} from '@/hooks/useContact';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {SHEET_CHANGE_MS, useOkSnackbar} from '@/screens/pro/feedback';
import {isNotThisWay, wordsOr} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useReadState} from '@/store/hooks';
import {isProFailure} from '@/store/proSubscription/refusal';

import {ProVoucherConfigMessage} from './ProVoucherConfigMessage';

const CONTACT_PAUSE_MS = 150;

/**
 * Gives the function that tells a refused voucher or configuration. With `navigateBack` the page
 * closes too: at once, or after a voucher's error has been read.
 */
export function useProConfigError() {
  const text = useText();
  const goBack = useGoBack();
  const tell = useOkSnackbar();
  const readState = useReadState();
  const {openModal, closeModal, openContactSheet} = useCustomModal();

  function contact() {
    closeModal();
    setTimeout(() => {
      const {splash, auth} = readState();
      void customerContactPress({
        splashData: splash.splashData,
        userData: auth.userData,
        openContactModal: openContactSheet,
      });
    }, SHEET_CHANGE_MS + CONTACT_PAUSE_MS);
  }

  return function showProConfigError(error: unknown, {navigateBack = false} = {}) {
    const refusal = isProFailure(error) ? error : undefined;
    const staysUntilRead = refusal?.proConfigError === 'voucher_error';
    if (navigateBack && !staysUntilRead) {
      goBack();
    }
    if (refusal) {
      const confirm = () => {
        closeModal();
        if (navigateBack && staysUntilRead) {
          goBack();
        }
      };
      const {details, proConfigError} = refusal;
      openModal({
        fullFlow: true,
        children: (
          <ProVoucherConfigMessage
            {...details}
            variant={proConfigError}
            onConfirm={confirm}
            onContact={contact}
          />
        ),
      });
    } else if (isNotThisWay(error)) {
      showSystemAlert({
        title: text('title_for_302', 'Please, try again'),
        message: text('something_went_wrong', 'Something went wrong'),
        buttons: [{text: text('OK_lable_for_301', text('ok', 'OK'))}],
        cancellable: false,
      });
    } else {
      tell({
        message: wordsOr(
          replyText(error, ''),
          text('something_went_wrong', 'Something went wrong.'),
        ),
      });
    }
  };
}
