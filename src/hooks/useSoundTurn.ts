import {useEffect, useId, useSyncExternalStore} from 'react';

/** Who wants to be heard, the latest last. */
let queue: string[] = [];
const listeners = new Set<() => void>();

function setQueue(next: string[]) {
  queue = next;
  listeners.forEach(listener => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** One sound at a time: true for whoever asked last, and for the one before when that has ended. */
export function useSoundTurn(wantsSound: boolean): boolean {
  const id = useId();
  useEffect(() => {
    if (!wantsSound) {
      return undefined;
    }
    setQueue([...queue, id]);
    return () => setQueue(queue.filter(other => other !== id));
  }, [id, wantsSound]);
  return useSyncExternalStore(subscribe, () => queue.at(-1) === id);
}
