import {useText} from '@/hooks/useText';
import {nightsBetween, readDay} from '@/i18n/days';
import {takesPlural} from '@/i18n/timeUnits';
import type {Occupancy} from '@/records/hotel';
import {guestsIn, stayText} from '@/screens/hotels/search/stayDays';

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
    /** "4-6 Mar, 2 nights"; nothing while a day is missing. */
    daysOf: (stay: Pick<Stay, 'checkInDate' | 'checkOutDate'>) => {
      const [arrival, departure] = [readDay(stay.checkInDate), readDay(stay.checkOutDate)];
      return arrival && departure
        ? joined(stayText(stay), counted('night', nightsBetween(arrival, departure)))
        : '';
    },
    guestsOf: ({occupancies}: Stay) =>
      joined(counted('room', occupancies.length), counted('guest', guestsIn(occupancies))),
  };
}
