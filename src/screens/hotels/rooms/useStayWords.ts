import {useText} from '@/hooks/useText';
import {formatDateTime} from '@/i18n/dates';
import {nightsBetween, readDay} from '@/i18n/days';
import {takesPlural} from '@/i18n/timeUnits';
import type {Occupancy} from '@/records/hotel';
import {guestsIn} from '@/screens/hotels/search/stayDays';

export type Stay = {checkInDate: string; checkOutDate: string; occupancies: Occupancy[]};

/** English has one night and more; Arabic has words of their own for two, and for three to ten. */
const formOf = (count: number) =>
  count === 1 ? 'one' : count === 2 ? 'two' : takesPlural(count) ? 'few' : 'many';

/** What a stay is called in cards, footers and bars. */
export function useStayWords() {
  const text = useText();
  const counted = (thing: 'night' | 'room' | 'guest', count: number) =>
    text(`hotel_${thing}_${formOf(count)}`, `[COUNT] ${thing}${count === 1 ? '' : 's'}`).replace(
      '[COUNT]',
      String(count),
    );
  const joined = (...parts: string[]) => parts.join(text('hotel_comma', ', '));

  return {
    counted,
    /** "2 nights, 1 room": what a price is for. */
    noteOf: ({checkInDate, checkOutDate, occupancies}: Stay) => {
      const [arrival, departure] = [readDay(checkInDate), readDay(checkOutDate)];
      const nights = arrival && departure ? nightsBetween(arrival, departure) : 0;
      return joined(counted('night', nights), counted('room', occupancies.length));
    },
    /** "Mon, 4 Mar – Wed, 6 Mar" */
    daysOf: ({checkInDate, checkOutDate}: Stay) =>
      [checkInDate, checkOutDate]
        .map(date => {
          const day = readDay(date);
          return day ? formatDateTime(day, 'ddd, D MMM') : date;
        })
        .join(' – '),
    guestsOf: ({occupancies}: Stay) =>
      joined(counted('room', occupancies.length), counted('guest', guestsIn(occupancies))),
  };
}
