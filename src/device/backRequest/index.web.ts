import {useEffect, useEffectEvent} from 'react';

import type {BackRequest} from './types';

/** Whoever came last answers. */
const answers: (() => void)[] = [];

const SPARE = {isSpare: true};
const isOnSpareEntry = () => Boolean((history.state as typeof SPARE | null)?.isSpare);

/**
 * A browser's back button only moves through its history: one spare entry there takes the step, so
 * that the app can answer. Browsers skip entries that a page adds without a touch or key, so after
 * each step the app returns to this entry instead of adding another.
 */
function addSpareEntry() {
  if (!isOnSpareEntry()) {
    history.pushState(SPARE, '');
  }
}

/** The Escape key asks too, but only what lies above the screens answers it. */
function answerEscape(event: KeyboardEvent) {
  const answer = answers.at(-1);
  if (event.key === 'Escape' && answer) {
    event.preventDefault();
    answer();
  }
}

document.addEventListener('keydown', answerEscape);

/** For what React does not draw. Gives the function that ends it. */
export function answerBack(answer: () => void): () => void {
  answers.push(answer);
  return () => void answers.splice(answers.indexOf(answer), 1);
}

export const useBackRequest: BackRequest['useBackRequest'] = (isActive, onBack) => {
  const answer = useEffectEvent(onBack);

  useEffect(() => (isActive ? answerBack(() => answer()) : undefined), [isActive]);
};

export const useBackButton: BackRequest['useBackButton'] = goBack => {
  const onBack = useEffectEvent(() => {
    const answer = answers.at(-1);
    answer?.();
    history.go(answer || goBack() ? 1 : -1);
  });

  useEffect(() => {
    const listener = () => isOnSpareEntry() || onBack();
    window.addEventListener('popstate', listener);
    document.addEventListener('click', addSpareEntry, true);
    document.addEventListener('keyup', addSpareEntry, true);
    return () => {
      window.removeEventListener('popstate', listener);
      document.removeEventListener('click', addSpareEntry, true);
      document.removeEventListener('keyup', addSpareEntry, true);
    };
  }, []);
};
