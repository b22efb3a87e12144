import {useEffect, useRef, useState} from 'react';

import {playNegativeHaptic, playPositiveHaptic} from './haptics';

const REQUEST_MS = 1200;
const FAILURE_SHOWN_MS = 3000;
const SUCCESS_SHOWN_MS = 1100;

/**
 * Plays a request for a code, without sending anything: every other one fails, the first included.
 * Once `opened` is false nothing more happens, so that a closed flow stays silent.
 */
export function useCodeRequest(opened: boolean, onSuccessShown: () => void) {
  const [submitting, setSubmitting] = useState(false);
  const [result, setResult] = useState<'error' | 'success'>();
  const attempts = useRef(0);
  const requestTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const resultTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      clearTimeout(requestTimer.current);
      clearTimeout(resultTimer.current);
      setSubmitting(false);
    },
    [opened],
  );

  const finish = () => {
    setSubmitting(false);
    attempts.current += 1;
    if (attempts.current % 2 === 1) {
      setResult('error');
      playNegativeHaptic();
      resultTimer.current = setTimeout(() => setResult(undefined), FAILURE_SHOWN_MS);
    } else {
      setResult('success');
      playPositiveHaptic();
      resultTimer.current = setTimeout(onSuccessShown, SUCCESS_SHOWN_MS);
    }
  };

  const send = () => {
    clearTimeout(resultTimer.current);
    setSubmitting(true);
    requestTimer.current = setTimeout(finish, REQUEST_MS);
  };

  return {submitting, result, send};
}
