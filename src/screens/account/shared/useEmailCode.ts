import type {SerializedError} from '@reduxjs/toolkit';

import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch} from '@/store/hooks';
import {
  type EmailCodeReply,
  emailVerify,
  sendVerificationOtp,
} from '@/store/profile/profileRequests';
import {hp} from '@/utils/sizing';

type Outcome = {payload?: unknown; error?: SerializedError};

/** The pages that send and take codes have a button at the bottom, which stays free. */
const BUTTON_ROOM = hp(64);

/** One-time codes that go to an e-mail address. The customer learns of a refusal here. */
export function useEmailCode() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();

  /** Refusals come with a success status too, and some hold their text inside another record. */
  const refusalOf = ({payload, error}: Outcome): string => {
    const {message_en} = (payload ?? {}) as {message_en?: unknown};
    const answer = typeof message_en === 'object' ? message_en : payload;
    const fallback = text('something_went_wrong', 'Something went wrong.');
    return replyText(answer, (payload ? undefined : error?.message) ?? fallback);
  };
  const showError = (message: string) =>
    openSnackbar({
      variant: 'error',
      title: text('error', 'Error!'),
      message,
      offset: BUTTON_ROOM,
    });

  const read = (outcome: Outcome): EmailCodeReply | null => {
    const reply = outcome.payload as EmailCodeReply | undefined;
    if (!outcome.error && reply?.success) {
      return reply;
    }
    showError(refusalOf(outcome));
    return null;
  };
  return {
    showError,
    showSuccess: (title: string, message: string) =>
      openSnackbar({variant: 'success', title, message, offset: BUTTON_ROOM, duration: 3000}),
    send: async (email: string) => read(await dispatch(sendVerificationOtp({email}))),
    verify: async (email: string, otp: string) => read(await dispatch(emailVerify({email, otp}))),
  };
}
