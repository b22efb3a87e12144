import type {SerializedError} from '@reduxjs/toolkit';
import {useEffect, useEffectEvent, useState} from 'react';

/**
 * Runs a page's request when the page opens, and again when the customer asks for another try or
 * when `subject` changes. It must reject when the page has nothing to show.
 */
export function useLoad(request: () => Promise<unknown>, subject: unknown = null) {
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<{of: string; failure?: string}>();
  const current = `${attempt} ${String(subject)}`;

  const load = useEffectEvent(request);
  useEffect(() => {
    let isAwaited = true;
    const settle = (failure?: string) => isAwaited && setOutcome({of: current, failure});
    load().then(
      () => settle(),
      ({message = ''}: SerializedError) => settle(message),
    );
    return () => {
      isAwaited = false;
    };
  }, [current]);

  const isSettled = outcome?.of === current;
  const hasFailed = outcome?.failure !== undefined;
  return {
    status: !isSettled ? 'loading' : hasFailed ? 'failed' : 'ready',
    failure: outcome?.failure ?? '',
    retry: () => setAttempt(attempt + 1),
  } as const;
}
