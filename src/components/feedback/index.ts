// The app's feedback from one place: what the root mounts, and what screens call.
export {AlertProvider, usePopUpAlert} from './AlertProvider';
export {CustomModalProvider, useCustomModal} from './CustomModalProvider';
export {ModalizeAlertProvider, useModalizeAlert} from './ModalizeAlertProvider';
export {SnackbarProvider, useSnackbar} from './SnackbarProvider';
