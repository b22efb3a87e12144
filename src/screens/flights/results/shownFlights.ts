import type {Fare, FlightFilter, FlightOffer} from '@/records/flight';
import type {ActiveFilter, FlightsState} from '@/store/flights/flightsSlice';

const MINUTES = /^(\d{1,2}):(\d{2})/;

/** Minutes since midnight of "18:05"; undefined for any other text. */
function minutesOf(time = ''): number | undefined {
  const [, hours, minutes] = MINUTES.exec(time.trim()) ?? [];
  return hours === undefined ? undefined : Number(hours) * 60 + Number(minutes);
}

const outbound = ({itinerary}: FlightOffer) => itinerary.segments[0];
const departureOf = (offer: FlightOffer) => minutesOf(outbound(offer)?.departure.time);

const stopsOf = ({itinerary, summary}: FlightOffer) =>
  Math.max(
    0,
    ...itinerary.segments.map(
      leg => leg.stops_count ?? leg.stop_count ?? leg.stops ?? summary?.stop_count ?? 0,
    ),
  );

/** "06:00-12:00"; the later end belongs to the next span. */
function isWithin(span: string, time: number | undefined) {
  const [start, end] = span.split('-').map(minutesOf);
  return time !== undefined && time >= (start ?? 0) && time < (end ?? Infinity);
}

const includes = ({info}: Fare, kinds: string[]) =>
  kinds.every(kind => info.some(({type}) => type === kind));

/** Whether an offer has what was chosen; a kind of filter that we do not know hides nothing. */
const FILTERS: Partial<Record<string, (offer: FlightOffer, chosen: string[]) => boolean>> = {
  stops: (offer, chosen) =>
    chosen.some(value =>
      value.endsWith('+')
        ? stopsOf(offer) >= parseInt(value, 10)
        : stopsOf(offer) === Number(value),
    ),
  departure_time: (offer, chosen) => chosen.some(span => isWithin(span, departureOf(offer))),
  airlines: (offer, chosen) =>
    chosen.includes((offer.summary?.primary_carrier ?? outbound(offer)?.airline)?.code ?? ''),
  baggage: (offer, chosen) => offer.cabins.some(fare => includes(fare, chosen)),
};

export const priceOf = ({summary}: FlightOffer) => summary?.price?.amount ?? 0;
const durationOf = ({summary}: FlightOffer) => summary?.total_duration?.minutes ?? 0;

const ORDERS: Partial<Record<string, (offer: FlightOffer) => number | undefined>> = {
  price: offer => priceOf(offer) || undefined,
  duration: offer => durationOf(offer) || undefined,
  departure_time: departureOf,
};

export const SORTING = 'sorting';

/**
 * Those of the back end's filters that work here. Any other would look applied, and change nothing. An order that
 * is not known here is the back end's own.
 */
export const workingFilters = (filters: FlightFilter[]) =>
  filters.filter(({key}) => key === SORTING || FILTERS[key]);

/** The loaded offers that pass every filter, in the chosen order. What lacks the figure comes last. */
export function shownFlights({
  flightResults,
  activeFilters,
  sortBy,
}: Pick<FlightsState, 'flightResults' | 'activeFilters' | 'sortBy'>): FlightOffer[] {
  const chosen = activeFilters.flatMap((filter: ActiveFilter) => Object.entries(filter));
  const passing = flightResults.filter(offer =>
    chosen.every(([key, values]) => FILTERS[key]?.(offer, values) ?? true),
  );
  const figureOf = ORDERS[sortBy];
  return figureOf
    ? passing.sort((one, other) => (figureOf(one) ?? Infinity) - (figureOf(other) ?? Infinity) || 0)
    : passing;
}

export type BadgeType = 'cheapest' | 'fastest' | 'optimal';

/** The first offer with the lowest figure above 0: one without a price is not a cheap one. */
function leastBy(offers: FlightOffer[], figureOf: (offer: FlightOffer) => number) {
  const counted = offers.filter(offer => figureOf(offer) > 0);
  const least = Math.min(...counted.map(figureOf));
  return counted.find(offer => figureOf(offer) === least);
}

export const lowestPrice = (offers: FlightOffer[]) => {
  const cheapest = leastBy(offers, priceOf);
  return cheapest ? priceOf(cheapest) : 0;
};

/** Gives the function that tells the badge of an offer by its place in the shown list. */
export function badgesOf(loaded: FlightOffer[]) {
  const cheapest = leastBy(loaded, priceOf)?.id;
  const fastest = leastBy(loaded, durationOf)?.id;
  return function getBadgeType({id}: FlightOffer, index: number): BadgeType | null {
    if (id === cheapest) {
      return 'cheapest';
    }
    return id === fastest ? 'fastest' : index === 0 ? 'optimal' : null;
  };
}
