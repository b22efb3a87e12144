import {useEffect, useEffectEvent, useState} from 'react';

import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {reportIfOwnFault} from '@/services/reportError';

type Outcome<Reply> = {of: string; reply?: Reply; failure?: string};

/**
 * Runs a page's request when the page opens, when `subject` changes (a record is compared by its
 * content) and when the customer asks for another try. The request must reject when the page has
 * nothing to show, and hand `signal` on, which cancels it when its answer is no longer wanted:
 * `useLoad(signal => dispatch(getMenu(id, {signal})).unwrap(), id)`.
 */
export function useLoad<Reply>(
  request: (signal: AbortSignal) => Promise<Reply>,
  subject: unknown = null,
) {
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<Outcome<Reply>>();
  const current = `${attempt} ${JSON.stringify(subject)}`;
  const retry = () => setAttempt(count => count + 1);

  const load = useEffectEvent((signal: AbortSignal) => {
    const settle = (end: Omit<Outcome<Reply>, 'of'>) =>
      !signal.aborted && setOutcome({of: current, ...end});
    request(signal).then(
      reply => settle({reply}),
      (error: unknown) => {
        reportIfOwnFault('Loading', error);
        if (isCancelled(error) && !signal.aborted) {
          // A sign-out cancelled it, and the page is still open: it asks again, for the guest.
          retry();
        } else {
          settle({failure: replyText(error, '')});
        }
      },
    );
  });
  useEffect(() => {
    const wanted = new AbortController();
    load(wanted.signal);
    return () => wanted.abort();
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
    retry,
  } as const;
}
