import {useEffect, useEffectEvent} from 'react';

import type {BackRequest} from './types';

/** Whoever came last answers. */
const answers: (() => void)[] = [];

const SPARE = {isSpare: true};

/**
 * A browser's back button only moves through its history: one spare entry there takes the step, so
 * that the app can answer. Browsers skip entries that a page adds before it has been touched.
 */
function addSpareEntry() {
  if (!history.state?.isSpare) {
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

export const useBackRequest: BackRequest['useBackRequest'] = (isActive, onBack) => {
  const answer = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive) {
      return undefined;
    }
    const own = () => answer();
    answers.push(own);
    return () => void answers.splice(answers.indexOf(own), 1);
  }, [isActive]);
};

export const useBackButton: BackRequest['useBackButton'] = goBack => {
  const answerBack = useEffectEvent(() => {
    const answer = answers.at(-1);
    if (answer) {
      answer();
    } else if (!goBack()) {
      history.back();
    }
  });

  useEffect(() => {
    const listener = () => answerBack();
    window.addEventListener('popstate', listener);
    document.addEventListener('click', addSpareEntry, true);
    return () => {
      window.removeEventListener('popstate', listener);
      document.removeEventListener('click', addSpareEntry, true);
    };
  }, []);
};
