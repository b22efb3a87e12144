import {useLoad} from '@/hooks/useLoad';
import {within} from '@/utils/within';

const CLUE_MS = 5000;

/** What a list of bookings holds before a payment; if that can't be read now, what it held when the page opened. */
export function useRowsBefore<Row>(load: (signal: AbortSignal) => Promise<Row[]>) {
  const atOpening = useLoad(load).reply;
  return async () => {
    const asked = new AbortController();
    const now = await within(
      load(asked.signal).catch(() => undefined),
      CLUE_MS,
    );
    // A later answer would take the new booking out of the list again.
    asked.abort();
    return now ?? atOpening;
  };
}
