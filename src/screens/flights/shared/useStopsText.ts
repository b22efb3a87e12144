import {useText} from '@/hooks/useText';
import {counted} from '@/i18n/timeUnits';
import type {Leg} from '@/records/flight';

/** Where nobody has counted them: the changes of plane, or the one stop. */
const stopsIn = ({sub_segments = [], layover}: Partial<Leg>) =>
  sub_segments.length > 1 ? sub_segments.length - 1 : layover?.is_stop ? 1 : 0;

/** Gives the function that tells how often a leg stops. */
export function useStopsText() {
  const text = useText();
  return (leg: Partial<Leg>, stopsOfOffer?: number) => {
    const stops = leg.stops_count ?? leg.stop_count ?? leg.stops ?? stopsOfOffer ?? stopsIn(leg);
    return stops === 0
      ? text('flights_direct', 'Direct')
      : counted(stops, {
          one: text('flights_stop', 'stop'),
          two: text('flights_two_stops', ''),
          many: text('flights_stops', 'stops'),
        });
  };
}
