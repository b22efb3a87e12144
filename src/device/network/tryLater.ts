import {isOffline, onNetworkReturn} from '.';

/** The least seconds before each further try of something that did not come. */
const PAUSES = [3, 8, 20, 60, 180];

/** Phones that have lost the same network at the same moment must not ask in step. */
const SPREAD_MS = 3000;

/** After so many tries no more follows by itself, unless the network returns. */
const MOST_TRIES = PAUSES.length;

/**
 * Calls `again` once: soon after the network returns, or after a pause that grows with the `tries`
 * before, because a bad network does not say when it is good again. Without `tries` there is no pause.
 * Gives the function that calls it off.
 */
export function tryLater(again: () => void, tries = MOST_TRIES): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const end = () => {
    isOver = true;
    clearTimeout(timer);
    stopWatching();
  };
  const go = () => {
    if (!isOver) {
      end();
      again();
    }
  };
  const stopWatching = onNetworkReturn(() => {
    clearTimeout(timer);
    timer = setTimeout(go, SPREAD_MS * Math.random());
  });
  const pause = PAUSES[tries];
  if (pause) {
    const goUnlessOffline = () => void isOffline().then(isAway => isAway || go());
    timer = setTimeout(goUnlessOffline, pause * 1000 * (1 + Math.random() / 2));
  }
  return end;
}
