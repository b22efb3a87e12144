import {useText} from '@/hooks/useText';
import type {Leg} from '@/records/flight';

/** Gives the function that tells how often a leg stops. */
export function useStopsText() {
  const text = useText();
  return (leg: Leg, stopsOfOffer?: number) => {
    const stops = leg.stops_count ?? leg.stop_count ?? leg.stops ?? stopsOfOffer ?? 0;
    return stops === 0
      ? text('flights_direct', 'Direct')
      : `${stops} ${stops > 1 ? text('flights_stops', 'stops') : text('flights_stop', 'stop')}`;
  };
}
