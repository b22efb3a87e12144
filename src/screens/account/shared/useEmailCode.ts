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

type Outcome = {payload?: unknown; error?: SerializedError};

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
    openSnackbar({variant: 'error', title: text('error', 'Error!'), message});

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
    send: async (email: string) => read(await dispatch(sendVerificationOtp({email}))),
    verify: async (email: string, otp: string) => read(await dispatch(emailVerify({email, otp}))),
  };
}
