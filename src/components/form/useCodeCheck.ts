import {useRef, useState} from 'react';

import {type Sending, useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {replyText} from '@/services/api/replyText';

/** The request that checks a code, and what follows when the code is right. */
export type CodeCheck<Reply> = Omit<Sending<Reply>, 'onFailed'>;

/**
 * A one-time code between typing and proof. However codes come in, by hand or by message, only one
 * check runs at a time, and none after a code was right.
 */
export function useCodeCheck<Reply>(checkOf: (code: string) => CodeCheck<Reply>, length = 6) {
  const text = useText();
  const {send, isBusy} = useSend();
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const latest = useRef('');
  const hasPassed = useRef(false);

  async function verify(given: string): Promise<void> {
    if (hasPassed.current) {
      return;
    }
    const check = checkOf(given);
    let isReplaced = false;
    await send({
      ...check,
      keep: reply => {
        hasPassed.current = true;
        return check.keep?.(reply);
      },
      onFailed: (_, failure) => {
        isReplaced = latest.current !== given;
        if (!isReplaced) {
          setError(replyText(failure, text('invalid_otp', 'Invalid OTP. Please try again.')));
        }
      },
    });
    // A code that came during the check has not been sent yet.
    if (isReplaced && latest.current.length === length) {
      await verify(latest.current);
    }
  }

  const enter = (next: string) => {
    latest.current = next;
    setCode(next);
    setError('');
  };

  return {
    code,
    error,
    isChecking: isBusy,
    enter,
    verify,
    /** For a customer who comes back to the page. */
    startAgain: () => {
      hasPassed.current = false;
      enter('');
    },
  };
}
