import {useEffect, useEffectEvent} from 'react';

import type {UseBackRequest} from './types';

const answers: (() => void)[] = [];

document.addEventListener('keydown', event => {
  const answer = answers.at(-1);
  if (event.key === 'Escape' && answer) {
    event.preventDefault();
    answer();
  }
});

/** A browser asks with the Escape key. */
export const useBackRequest: UseBackRequest = (isActive, onBack) => {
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
