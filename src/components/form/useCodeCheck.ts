import {useRef, useState} from 'react';

import {isOffline} from '@/device/network';
import {useNetworkReturn} from '@/hooks/useNetworkReturn';
import {type Sending, useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {checkInternetError} from '@/services/api/errors';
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
  const [isUnsent, setUnsent] = useState(false);
  const isUnheard = error === checkInternetError();
  const latest = useRef('');
  const hasPassed = useRef(false);

  async function verify(given: string): Promise<void> {
    if (hasPassed.current) {
      return;
    }
    const check = checkOf(given);
    const wasOffline = isOffline();
    let isReplaced = false;
    await send({
      ...check,
      keep: reply => {
        hasPassed.current = true;
        return check.keep?.(reply);
      },
      onFailed: async (_, failure) => {
        const hasNotLeft = await wasOffline;
        isReplaced = latest.current !== given;
        if (!isReplaced) {
          setError(replyText(failure, text('invalid_otp', 'Invalid OTP. Please try again.')));
          setUnsent(hasNotLeft);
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
    setUnsent(false);
  };
  const sendAgain = () => {
    const given = latest.current;
    // Whoever comes back to the page finds it empty.
    if (given.length === length) {
      enter(given);
      void verify(given);
    }
  };
  // A code that has left the device may have been checked: wrong ones are counted, right ones are used up.
  useNetworkReturn(isUnheard && isUnsent, sendAgain);

  return {
    code,
    error,
    isChecking: isBusy,
    enter,
    verify,
    /** After a check without an answer. */
    sendAgain: isUnheard ? sendAgain : undefined,
    /** For a customer who comes back to the page. */
    startAgain: () => {
      hasPassed.current = false;
      enter('');
    },
  };
}
