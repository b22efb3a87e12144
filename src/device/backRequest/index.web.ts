import {useEffect, useEffectEvent} from 'react';

import type {BackRequest} from './types';

/** Whoever came last answers. */
const answers: (() => void)[] = [];

/** So many Backs may follow each other without a touch or key, however fast. */
const SPARE_ENTRIES = 5;

/** A browser drops its oldest entries beyond so many, and their number then tells nothing. */
const MOST_ENTRIES = 50;

/** Which spare entry the history stands on; 0 is the page's own. */
const currentEntry = () => (history.state as {spare?: number} | null)?.spare ?? 0;

let lastEntry = currentEntry();
let isLeaving = false;

/**
 * A browser's back button only moves through its history: spare entries there take the steps, so
 * that the app can answer. Browsers skip entries that a page adds without a touch or key, so only
 * these add new ones.
 */
function addSpareEntries() {
  isLeaving = false;
  addEntriesAbove(currentEntry());
}
function addEntriesAbove(entry: number) {
  for (lastEntry = entry; lastEntry < SPARE_ENTRIES; lastEntry += 1) {
    history.pushState({spare: lastEntry + 1}, '');
  }
}

/**
 * What was opened inside a frame has entries too, and a Back to them does nothing once the frame has gone.
 * To go back over them could load the app anew, so they are left below new spare ones.
 */
export function watchFrame(): () => void {
  const {length} = history;
  const entry = currentEntry();
  return () => {
    const mayHaveMore = history.length !== length || length >= MOST_ENTRIES;
    // Whoever has closed it by Back stands below them.
    if (mayHaveMore && currentEntry() >= entry) {
      addEntriesAbove(0);
    }
  };
}

/** The Escape key asks too, but only what lies above the screens answers it. */
function answerEscape(event: KeyboardEvent) {
  const answer = answers.at(-1);
  if (event.key === 'Escape' && !event.isComposing && answer) {
    event.preventDefault();
    answer();
  }
}

// On its way down, because a text field keeps its keys to itself.
document.addEventListener('keydown', answerEscape, true);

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
  const stepBack = useEffectEvent(() => {
    const answer = answers.at(-1);
    answer?.();
    return answer !== undefined || goBack();
  });

  useEffect(() => {
    let nextTry: ReturnType<typeof setTimeout> | undefined;
    // First to the page's own entry, then beyond: a browser ignores a move past its first entry.
    // Where the app is that first one, the next Back is then the browser's, and closes the tab.
    function leave() {
      clearTimeout(nextTry);
      isLeaving = currentEntry() > 0;
      history.go(-currentEntry() || -1);
      // No event tells of a move that ends among the entries of a closed frame.
      nextTry = setTimeout(() => isLeaving && leave(), 500);
    }
    function takeSteps(count: number) {
      if (!stepBack()) {
        leave();
      } else if (count > 1) {
        // What has just closed has to be gone before the next one is asked.
        setTimeout(() => takeSteps(count - 1));
      } else if (currentEntry() === 0) {
        // The spare entries are used up, and the next Back would leave the app.
        history.forward();
      }
    }
    // A browser tells two quick Backs as one move over two entries.
    function onMove() {
      const count = lastEntry - currentEntry();
      lastEntry = currentEntry();
      if (isLeaving) {
        leave();
      } else if (count > 0) {
        takeSteps(count);
      }
    }
    window.addEventListener('popstate', onMove);
    document.addEventListener('click', addSpareEntries, true);
    document.addEventListener('keyup', addSpareEntries, true);
    return () => {
      window.removeEventListener('popstate', onMove);
      document.removeEventListener('click', addSpareEntries, true);
      document.removeEventListener('keyup', addSpareEntries, true);
    };
  }, []);
};
