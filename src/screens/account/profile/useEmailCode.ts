import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useAppDispatch} from '@/store/hooks';
import {emailVerify, sendVerificationOtp} from '@/store/profile/profileRequests';

/** Both run only while the customer looks at the page. */
type Ends = {
  onDone: (reply: {message_en?: string}) => void;
  /** The customer has been told why. */
  onFailed?: () => void;
};

/** Sends a one-time code to an e-mail address, and checks it. */
export function useEmailCode() {
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const sending = useSend();
  const checking = useSend();

  const showError = (message: string) => openSnackbar({variant: 'error', message});
  const withErrorShown = ({onDone, onFailed}: Ends) => ({
    onDone,
    onFailed: (message: string) => {
      showError(message);
      onFailed?.();
    },
  });

  return {
    isSending: sending.isBusy,
    isVerifying: checking.isBusy,
    showError,
    showSuccess: (title: string, message: string) =>
      openSnackbar({variant: 'success', title, message, duration: 3000}),
    send: (email: string, ends: Ends) =>
      sending.send({
        request: () => dispatch(sendVerificationOtp({email})).unwrap(),
        ...withErrorShown(ends),
      }),
    verify: (email: string, otp: string, ends: Ends) =>
      checking.send({
        keepsSession: true,
        request: () => dispatch(emailVerify({email, otp})).unwrap(),
        ...withErrorShown(ends),
      }),
  };
}
