import {useLoad} from '@/hooks/useLoad';
import type {Id} from '@/records/shape';
import {within} from '@/utils/within';

const CLUE_MS = 5000;

/** The ids that a list of bookings has from before a payment. */
export type IdsBefore = {
  /** As the page opened. */
  atOpening: Id[] | undefined;
  /** Just before the request leaves; if that can't be read, as the page opened. */
  now: Promise<Id[] | undefined>;
  stop: () => void;
};

/** `rows` are the list's from the page's opening. `ask` reads it anew. */
export function useRowsBefore<Row>(
  load: (signal: AbortSignal) => Promise<Row[]>,
  idsOf: (rows: Row[]) => Id[],
) {
  const rows = useLoad(load).reply;
  function ask(): IdsBefore {
    const atOpening = rows && idsOf(rows);
    const asked = new AbortController();
    const stop = () => asked.abort();
    const answer = load(asked.signal).then(idsOf, () => undefined);
    const now = within(answer, CLUE_MS).then(ids => ids ?? atOpening);
    void now.then(stop);
    return {atOpening, now, stop};
  }
  return {rows, ask};
}
