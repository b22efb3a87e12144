import {clearInterval, setImmediate, setInterval} from 'node:timers';

import {now, type World} from '@dev-backend/world';

const LOOK_EVERY_MS = 200;

/**
 * Tells what `read` gives at the world's time: at once, unless `changesOnly`, and then whenever it
 * differs. Nothing is told for undefined. Since it looks for itself, no route or clock has to announce a
 * change.
 */
export function watch<Value>(
  world: World,
  read: (time: number) => Value | undefined,
  tell: (value: Value) => void,
  {changesOnly = false} = {},
): () => void {
  let told: string | undefined;
  let isStopped = false;
  const stop = () => {
    isStopped = true;
    clearInterval(timer);
  };
  const readNow = () => {
    try {
      return read(now(world).getTime());
    } catch (error) {
      // Thrown from a timer, one world's broken record would end the process for all.
      console.error(`A channel of world "${world.name}" has stopped:`, error);
      stop();
      return undefined;
    }
  };
  const look = () => {
    const value = isStopped ? undefined : readNow();
    if (value !== undefined && JSON.stringify(value) !== told) {
      told = JSON.stringify(value);
      tell(value);
    }
  };
  const timer = setInterval(look, LOOK_EVERY_MS).unref();
  if (changesOnly) {
    told = JSON.stringify(readNow());
  } else {
    setImmediate(look);
  }
  return stop;
}

/**
 * The time in steps from `since` on, for a channel that speaks only every so many seconds. Counted from
 * a record's start, the steps fall on its timetable, so that no event tells of the status before.
 */
export const every = (seconds: number, time: number, since: number) =>
  time - ((time - since) % (seconds * 1000));
