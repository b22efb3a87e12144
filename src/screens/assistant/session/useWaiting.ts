import {useEffect, useEffectEvent, useState} from 'react';

/** The last resort, for an answer that neither comes nor fails. */
const PATIENCE_MS = 20_000;

/** Whether an answer is awaited. `progress` is anything that changes while it comes. */
export function useWaiting(progress: unknown, isOver: boolean, onGiveUp: () => void) {
  const [isAsked, setAsked] = useState(false);
  const isWaiting = isAsked && !isOver;
  if (isAsked && isOver) {
    // What comes later belongs to no question.
    setAsked(false);
  }
  const giveUp = useEffectEvent(() => {
    setAsked(false);
    onGiveUp();
  });
  useEffect(() => {
    const timer = isWaiting ? setTimeout(() => giveUp(), PATIENCE_MS) : undefined;
    return () => clearTimeout(timer);
  }, [isWaiting, progress]);
  return {isWaiting, begin: () => setAsked(true), end: () => setAsked(false)};
}
