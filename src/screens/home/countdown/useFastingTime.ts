import {useEffect, useEffectEvent, useState} from 'react';

import type {Countdown} from '@/records/home';
import {getRamadanCountdownConfigAction} from '@/store/home/landingRequests';
import {useAppDispatch} from '@/store/hooks';

import {getRemainingSeconds} from './countdown';

export const FOLD_MS = 300;
const PAUSE_MS = 2000;
const TICK_MS = 1000;
const TOLERATED_DRIFT_MS = 5000;

function after(ms: number, step: () => void) {
  const timer = setTimeout(step, ms);
  return () => clearTimeout(timer);
}

/**
 * Counts by the clock that nobody can set. That clock may rest while the phone sleeps, so when it
 * parts from the calendar's, `onDrift` has to fetch the back end's time anew.
 */
function useRemaining({server_time, expiry}: Countdown, onDrift: () => void) {
  const times = `${server_time} ${expiry}`;
  const [passed, setPassed] = useState({times, ms: 0});
  const remaining = getRemainingSeconds(
    server_time,
    expiry,
    passed.times === times ? passed.ms : 0,
  );
  const isRunning = Boolean(remaining);

  const tellDrift = useEffectEvent(onDrift);
  useEffect(() => {
    if (!isRunning) {
      return undefined;
    }
    const receivedAt = performance.now();
    let lead = Date.now() - receivedAt;
    const timer = setInterval(() => {
      const now = performance.now();
      // A tick comes a moment late, and would skip a second.
      setPassed({times, ms: Math.round((now - receivedAt) / TICK_MS) * TICK_MS});
      if (Math.abs(Date.now() - now - lead) > TOLERATED_DRIFT_MS) {
        lead = Date.now() - now;
        tellDrift();
      }
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [times, isRunning]);

  return {remaining, times};
}

/** Counts down, holds at zero, folds, and asks until a countdown of another kind unfolds it. */
export function useFastingTime(record: Countdown) {
  const dispatch = useAppDispatch();
  const askForNext = () => void dispatch(getRamadanCountdownConfigAction());
  const {remaining, times} = useRemaining(record, askForNext);
  const {type} = record;
  const [folded, setFolded] = useState<{kind: string; isAwaiting: boolean} | null>(null);
  if (folded?.isAwaiting && type && type !== folded.kind) {
    setFolded(null);
  }

  const ask = useEffectEvent(askForNext);
  useEffect(() => {
    if (!folded) {
      const hasRunOut = type !== undefined && remaining === 0;
      return hasRunOut
        ? after(PAUSE_MS, () => setFolded({kind: type, isAwaiting: false}))
        : undefined;
    }
    return undefined;
  }, [folded, type, remaining]);

  useEffect(() => {
    if (!folded || folded.isAwaiting) {
      return undefined;
    }
    return after(FOLD_MS + PAUSE_MS, () => {
      setFolded({...folded, isAwaiting: true});
      ask();
    });
  }, [folded]);

  // Only an answer that changed something leads to the next question.
  const askAgain = useEffectEvent(() =>
    folded?.isAwaiting && type ? after(PAUSE_MS, askForNext) : undefined,
  );
  useEffect(() => askAgain(), [type, times]);

  return {remaining: remaining ?? 0, isOpen: folded === null};
}
