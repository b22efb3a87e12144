import {useEffect, useEffectEvent, useState} from 'react';

import {isCancelled, isUnauthorised, longWaitText, sessionEndedText} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {reportIfOwnFault} from '@/services/reportError';
import {useReadState} from '@/store/hooks';

import {LONG_WAIT_MS} from './useIsLate';

type Outcome<Reply> = {of: string; reply?: Reply; failure?: string; isLate?: true};

/**
 * Runs a page's request when the page opens, when `subject` changes (a record is compared by its
 * content) and when the customer asks for another try. The request must reject when the page has
 * nothing to show, and hand `signal` on, which cancels it when its answer is no longer wanted:
 * `useLoad(signal => dispatch(getMenu(id, {signal})).unwrap(), id)`.
 *
 * An answer that takes long counts as a failure, so that the page offers another try, until it comes
 * after all. A page that does more about a failure than showing it looks at `isLate`.
 */
export function useLoad<Reply>(
  request: (signal: AbortSignal) => Promise<Reply>,
  subject: unknown = null,
) {
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<Outcome<Reply>>();
  const current = `${attempt} ${JSON.stringify(subject)}`;
  const retry = () => setAttempt(count => count + 1);

  const readState = useReadState();
  const failureText = (error: unknown) =>
    isUnauthorised(error) && readState().auth.isLogin ? sessionEndedText() : replyText(error, '');

  const load = useEffectEvent((signal: AbortSignal) => {
    const settle = (end: Omit<Outcome<Reply>, 'of'>) => {
      clearTimeout(patience);
      return !signal.aborted && setOutcome({of: current, ...end});
    };
    const patience = setTimeout(
      () => settle({failure: longWaitText(), isLate: true}),
      LONG_WAIT_MS,
    );
    request(signal).then(
      reply => settle({reply}),
      (error: unknown) => {
        reportIfOwnFault('Loading', error);
        if (isCancelled(error) && !signal.aborted) {
          // A sign-out cancelled it, and the page is still open: it asks again, for the guest.
          retry();
        } else {
          settle({failure: failureText(error)});
        }
      },
    );
    return patience;
  });
  useEffect(() => {
    const wanted = new AbortController();
    const patience = load(wanted.signal);
    return () => {
      clearTimeout(patience);
      wanted.abort();
    };
  }, [current]);

  const settled = outcome?.of === current ? outcome : undefined;
  if (outcome && !settled) {
    // The earlier subject may come back, and is then asked for anew.
    setOutcome(undefined);
  }
  return {
    status: !settled ? 'loading' : settled.failure === undefined ? 'ready' : 'failed',
    /** For what only this page shows; the rest belongs to a slice. */
    reply: settled?.reply,
    failure: settled?.failure ?? '',
    isLate: settled?.isLate ?? false,
    retry,
  } as const;
}
