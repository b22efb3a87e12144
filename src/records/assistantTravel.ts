import {shownText} from './common';
import {airline, flightOffer, type FlightLocation, leg} from './flight';
import {destination, hotel, type Occupancy} from './hotel';
import {
  boolean,
  converted,
  either,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
  wholeList,
} from './shape';

const day = converted(text, value => /^\d{4}-\d{2}-\d{2}/.exec(value)?.[0]);
const filled = converted(text, value => value.trim() || undefined);

/** Without its id no hotel can be asked for there; its name may be missing. */
const placed = converted(record({...destination.fields, title: shownText}), found =>
  String(found.place_id ?? '').trim() ? found : undefined,
);

const named = record({name: needed(text)});

/** A hotel as the assistant tells of it. */
export const assistantHotel = record({
  ...hotel.fields,
  correlation_id: filled,
  suggestion: placed,
  rating: number,
  reviews_count: number,
  amenities: orElse(
    list(
      either(
        named,
        converted(text, name => ({name})),
      ),
    ),
    [],
  ),
});
export type AssistantHotelOffer = Read<typeof assistantHotel>;

const guests = record({numOfAdults: needed(number), childAges: orElse(list(number), [])});

/** Hotels, with the search that the assistant has made. */
export const hotelsFound = record({
  hotels: orElse(list(assistantHotel), []),
  correlation_id: filled,
  session_id: filled,
  suggestion: placed,
  checkInDate: day,
  checkOutDate: day,
  occupancies: converted(list(guests), rooms =>
    rooms.length > 0
      ? rooms.map(({numOfAdults, childAges}): Occupancy => ({
          numOfRoom: 1,
          numOfAdults,
          numOfChildren: childAges.length,
          childAges,
        }))
      : undefined,
  ),
  see_all_enabled: orElse(boolean, false),
});
export type HotelsFound = Read<typeof hotelsFound>;

/** One way in few words, in place of a leg. */
const shortLeg = {
  origin: text,
  destination: text,
  duration: text,
  stops: number,
  departure_time: text,
  arrival_time: text,
};

/** An offer of the flight search. What the assistant says in its own words stands before the legs. */
export const assistantFlight = record({
  ...flightOffer.fields,
  id: orElse(text, ''),
  // Without one of its legs the way back would stand for the way there.
  itinerary: orElse(record({segments: orElse(wholeList(leg), [])}), {segments: []}),
  ...shortLeg,
  airline,
  price: record({amount: money, currency: text}),
  return_leg: record(shortLeg),
});
export type AssistantFlight = Read<typeof assistantFlight>;

const location = converted(
  record({
    code: text,
    iata: text,
    name: text,
    cityName: text,
    city: text,
    country: text,
    flag: text,
    icon: text,
  }),
  ({iata, ...place}): FlightLocation | undefined => {
    const code = place.code || iata;
    return code ? {...place, code} : undefined;
  },
);

export const flightsFound = record({
  flights: orElse(list(assistantFlight), []),
  search_params: record({
    from: location,
    to: location,
    startDate: day,
    endDate: day,
    passengers: record({
      adults: orElse(number, 1),
      children: orElse(number, 0),
      infants: orElse(number, 0),
    }),
    /** "oneway" and "return", also written "one_way" and "round_trip". */
    tripType: text,
    /** "Economy" or "Business". */
    flightClass: text,
  }),
  see_all_enabled: orElse(boolean, false),
});
export type FlightsFound = Read<typeof flightsFound>;
