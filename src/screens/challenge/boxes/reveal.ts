import {useEffect, useEffectEvent, useState} from 'react';

import type {Prize} from '@/records/challenge';

export const BOXES = 9;

export const STANDARD_TIMINGS = {
  revealWaitMs: 3000,
  isRevealWaitFromTap: false,
  pulseScale: 1.1,
  pulseHalfCycleMs: 1000,
  selectedOpenMs: 500,
  selectedPopScale: null as number | null,
  otherFlipStartMs: 0,
  otherFlipStaggerMs: 100,
  otherFlipMs: 1500,
  popupDelayMs: 500,
  confettiDelayMs: 1500,
  headerInteractiveDelayMs: 3000,
};
export type Timings = typeof STANDARD_TIMINGS;

export const AUDIO_TIMINGS: Timings = {
  revealWaitMs: 3000,
  isRevealWaitFromTap: true,
  pulseScale: 1.04,
  pulseHalfCycleMs: 375,
  selectedOpenMs: 200,
  selectedPopScale: 1.07,
  otherFlipStartMs: 150,
  otherFlipStaggerMs: 50,
  otherFlipMs: 500,
  popupDelayMs: 0,
  confettiDelayMs: 500,
  headerInteractiveDelayMs: 2000,
};

export const getRotation = (index: number) => ['-4.88deg', '0deg', '6.13deg'][index % 3] ?? '0deg';

/** From the opening of the chosen box to the turning of another. */
export const flipDelay = (index: number, chosen: number, timings: Timings) =>
  timings.otherFlipStartMs + (index > chosen ? index - 1 : index) * timings.otherFlipStaggerMs;

/** From the opening of the chosen box until the last box has turned and the win view shows. */
export const winDelay = (timings: Timings) =>
  flipDelay(BOXES - 1, 0, timings) + timings.otherFlipMs + timings.popupDelayMs;

/** Always nine, with the prize in the chosen one, however many entries the back end has sent. */
export function fillBoxes(prizes: Prize[], chosen: number): (Prize | undefined)[] {
  const won = prizes.find(({isSelected}) => isSelected);
  const others = prizes.filter(prize => prize !== won);
  return Array.from({length: BOXES}, (_, index) =>
    index === chosen ? won : others[index > chosen ? index - 1 : index],
  );
}

/** Turns true `ms` after they were first given, and calls `then`. Redrawing does not restart it. */
export function useAfter(ms: number | undefined, then?: () => void): boolean {
  const [isOver, setOver] = useState(false);
  const end = useEffectEvent(() => {
    setOver(true);
    then?.();
  });
  useEffect(() => {
    const timer = ms === undefined ? undefined : setTimeout(() => end(), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isOver;
}
