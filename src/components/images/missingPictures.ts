import {tryLater} from '@/device/network/tryLater';

type Missing = {tries: number; rows: Set<() => void>; giveUp?: () => void};

/** By address, for as long as the app runs: after some tries only a returning network leads to another. */
const missing = new Map<string, Missing>();

/**
 * Calls `again` when a picture that failed is worth another try, for all who show it at once. Gives the
 * function that calls it off.
 */
export function awaitPicture(address: string, again: () => void): () => void {
  const picture = missing.get(address) ?? {tries: 0, rows: new Set()};
  missing.set(address, picture);
  if (picture.rows.size === 0) {
    picture.giveUp = tryLater(() => {
      const rows = [...picture.rows];
      picture.rows.clear();
      picture.tries += 1;
      rows.forEach(row => row());
    }, picture.tries);
  }
  picture.rows.add(again);
  return () => {
    picture.rows.delete(again);
    if (picture.rows.size === 0) {
      picture.giveUp?.();
    }
  };
}
