import {useState} from 'react';

import {isRTL} from '@/device/direction';
import {hasPermission, readPosition} from '@/device/position';
import {useLoad} from '@/hooks/useLoad';
import {useTyping} from '@/hooks/useTyping';
import type {AirportGroup} from '@/records/flight';
import {
  getFlightsAutocompleteAction,
  getFlightsNearestAirportAction,
  getFlightsSuggestionsAction,
} from '@/store/flights/flightRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {within} from '@/utils/within';

/** The cities wait no longer for the nearest one. */
const NEAREST_MS = 5000;

type Airports = {cities: AirportGroup[]; nearest: AirportGroup[]};

/** The cities that match what is typed; before that the nearest one, and those that many fly to. */
export function useAirports() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {settled, ...typing} = useTyping();
  /** Known also when the cities do not come. */
  const [near, setNear] = useState<AirportGroup[]>([]);

  async function findPoint() {
    const {latitude, longitude} = readState().app.deliveryDetails ?? {};
    if (latitude && longitude) {
      return {latitude, longitude};
    }
    return (await hasPermission()) ? readPosition('start') : undefined;
  }

  /** A help, and no more: without a position the list does without. */
  async function findNearest(signal: AbortSignal): Promise<AirportGroup[]> {
    try {
      const point = await findPoint();
      const found =
        point && (await dispatch(getFlightsNearestAirportAction(point, {signal})).unwrap());
      return found?.suggestions ?? [];
    } catch {
      return [];
    }
  }

  async function proposeNearest(signal: AbortSignal) {
    const found = (await within(findNearest(signal), NEAREST_MS)) ?? [];
    setNear(found);
    return found;
  }

  async function loadUsual(signal: AbortSignal): Promise<Airports> {
    const language_id = isRTL() ? 1 : 0;
    const [nearest, {suggestions}] = await Promise.all([
      proposeNearest(signal),
      dispatch(getFlightsSuggestionsAction({language_id}, {signal})).unwrap(),
    ]);
    const isNear = ({title}: AirportGroup) => nearest.some(near => near.title === title);
    return {nearest, cities: suggestions.filter(city => !isNear(city))};
  }

  const {status, ...load} = useLoad<Airports>(async signal => {
    if (!settled) {
      return loadUsual(signal);
    }
    const found = await dispatch(getFlightsAutocompleteAction({text: settled}, {signal})).unwrap();
    return {nearest: [], cities: found.suggestions};
  }, settled);

  return {
    ...load,
    ...typing,
    near,
    status: typing.wanted === settled ? status : ('loading' as const),
  };
}
