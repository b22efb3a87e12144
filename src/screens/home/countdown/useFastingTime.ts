import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useIsSeen} from '@/hooks/useIsSeen';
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
 * parts from the calendar's, `onDrift` has to fetch the back end's time anew. Unseen it does
 * not tick, and catches up at the return.
 */
function useRemaining({server_time, expiry}: Countdown, isSeen: boolean, onDrift: () => void) {
  const times = `${server_time} ${expiry}`;
  const [passed, setPassed] = useState({times, ms: 0});
  const remaining = getRemainingSeconds(
    server_time,
    expiry,
    passed.times === times ? passed.ms : 0,
  );
  const isRunning = Boolean(remaining);

  const clocks = useRef({receivedAt: 0, lead: 0});
  useEffect(() => {
    clocks.current = {receivedAt: performance.now(), lead: Date.now() - performance.now()};
  }, [times]);

  const tellDrift = useEffectEvent(onDrift);
  useEffect(() => {
    if (!isRunning || !isSeen) {
      return undefined;
    }
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const {receivedAt, lead} = clocks.current;
      const now = performance.now();
      const intoSecond = (now - receivedAt) % TICK_MS;
      setPassed({times, ms: Math.round(now - receivedAt - intoSecond)});
      timer = setTimeout(tick, TICK_MS - intoSecond);
      if (Math.abs(Date.now() - now - lead) > TOLERATED_DRIFT_MS) {
        clocks.current = {receivedAt, lead: Date.now() - now};
        tellDrift();
      }
    };
    tick();
    return () => clearTimeout(timer);
  }, [times, isRunning, isSeen]);

  return {remaining, times};
}

/**
 * Counts down, holds at zero, folds, and asks until a countdown of another kind unfolds it. One without
 * a picture is not drawn: it never folds, and asks for no other.
 */
export function useFastingTime(record: Countdown) {
  const dispatch = useAppDispatch();
  const askForNext = () => void dispatch(getRamadanCountdownConfigAction());
  const isSeen = useIsSeen();
  const {remaining, times} = useRemaining(record, isSeen, askForNext);
  const {type, image} = record;
  const [folded, setFolded] = useState<{kind: string; isAwaiting: boolean} | null>(null);
  if (folded?.isAwaiting && type && type !== folded.kind) {
    setFolded(null);
  }

  const ask = useEffectEvent(askForNext);
  useEffect(() => {
    if (folded || !image || type === undefined || remaining !== 0) {
      return undefined;
    }
    return after(PAUSE_MS, () => setFolded({kind: type, isAwaiting: false}));
  }, [folded, image, type, remaining]);

  useEffect(() => {
    if (!folded || folded.isAwaiting) {
      return undefined;
    }
    return after(FOLD_MS + PAUSE_MS, () => {
      setFolded({...folded, isAwaiting: true});
      ask();
    });
  }, [folded]);

  // Only an answer that changed something, or the customer's return, leads to the next question.
  const askAgain = useEffectEvent(() =>
    folded?.isAwaiting && type ? after(PAUSE_MS, askForNext) : undefined,
  );
  useEffect(() => (isSeen ? askAgain() : undefined), [type, times, isSeen]);

  return {remaining: remaining ?? 0, isOpen: folded === null};
}
