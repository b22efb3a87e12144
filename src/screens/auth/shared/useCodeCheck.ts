import {useRef, useState} from 'react';

/** Sends the code; the result says why it was refused, or null when it was right. */
type Check = (code: string) => Promise<string | null>;

/**
 * A one-time code between typing and proof. However codes come in, by hand or by message, only one
 * check runs at a time, and none after a code was right.
 */
export function useCodeCheck(check: Check, length = 6) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isChecking, setChecking] = useState(false);
  const phase = useRef<'open' | 'checking' | 'passed'>('open');
  const latest = useRef('');

  const verify = async (given: string): Promise<void> => {
    if (phase.current !== 'open') {
      return;
    }
    phase.current = 'checking';
    setChecking(true);
    const refusal = await check(given);
    setChecking(false);
    if (refusal === null) {
      phase.current = 'passed';
      return;
    }
    phase.current = 'open';
    if (latest.current === given) {
      setError(refusal);
    } else if (latest.current.length === length) {
      // Another code came while this one was on its way.
      await verify(latest.current);
    }
  };

  const enter = (next: string) => {
    latest.current = next;
    setCode(next);
    setError('');
  };

  return {
    code,
    error,
    isChecking,
    enter,
    verify,
    /** For a customer who comes back to the page. */
    startAgain: () => {
      phase.current = 'open';
      enter('');
    },
  };
}
