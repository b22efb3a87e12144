import type {AssistantFlight} from '@/records/assistantTravel';
import type {Leg} from '@/records/flight';

/** One way of a trip, as its card tells it. */
export type ShownLeg = {
  depTime: string;
  depCode: string;
  arrTime: string;
  arrCode: string;
  duration: string;
  stops: number;
};

const stopsOf = (leg?: Leg) => leg?.stops_count ?? leg?.stop_count ?? leg?.stops;

type Said = Pick<
  AssistantFlight,
  'origin' | 'destination' | 'duration' | 'stops' | 'departure_time' | 'arrival_time'
>;

/** What the assistant has said stands before what the leg tells. */
const shownLeg = (said: Said, leg?: Leg): ShownLeg => ({
  depTime: said.departure_time || leg?.departure.time || '',
  depCode: said.origin || leg?.departure.airport || '',
  arrTime: said.arrival_time || leg?.arrival.time || '',
  arrCode: said.destination || leg?.arrival.airport || '',
  duration: said.duration || leg?.flight_duration || '',
  stops: said.stops ?? stopsOf(leg) ?? 0,
});

/** What the card of an offer shows, from whichever place the assistant has put it in. */
export function offerFacts(offer: AssistantFlight) {
  const {itinerary, summary, airline, price, return_leg} = offer;
  const [first, second] = itinerary.segments;
  const carrier = summary?.primary_carrier ?? airline;
  const out = shownLeg(
    {
      ...offer,
      origin: offer.origin || first?.departure.airport || summary?.origin,
      destination: offer.destination || first?.arrival.airport || summary?.destination,
      duration: offer.duration || first?.flight_duration || summary?.total_duration?.text,
      stops: offer.stops ?? stopsOf(first) ?? summary?.stop_count,
    },
    first,
  );
  const back = return_leg ? shownLeg(return_leg) : second && shownLeg({}, second);
  return {
    carrier: {
      name: carrier?.name || carrier?.code || '',
      code: carrier?.code,
      logoUrl: carrier?.logo_url || first?.airline.logo_url || airline?.logo_url,
    },
    amount: price?.amount ?? summary?.price?.amount,
    currency: price?.currency || summary?.price?.currency,
    out,
    back: back && {
      ...back,
      depCode: back.depCode || out.arrCode,
      arrCode: back.arrCode || out.depCode,
    },
  };
}
