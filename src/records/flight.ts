import {shownText} from './common';
import {paymentOptions} from './payment';
import {
  boolean,
  converted,
  either,
  type Id,
  id,
  list,
  money,
  needed,
  nullable,
  number,
  opaque,
  orElse,
  type Read,
  record,
  text,
  untouched,
  wholeList,
} from './shape';

const price = record({amount: needed(money), currency: shownText});

/** An airport, or a city with its airports. Writers fill what they have. */
export type FlightLocation = {
  /** Three letters. */
  code: string;
  name?: string;
  cityName?: string;
  city?: string;
  country?: string;
  countryName?: string;
  airportName?: string;
  /** An address or an emoji; both names mean the same. */
  flag?: string;
  icon?: string;
};

export const airportOption = record({code: needed(text), name: shownText});
export const airportGroup = record({
  title: shownText,
  sub_title: shownText,
  icon: text,
  img: text,
  options: orElse(list(airportOption), []),
});
export type AirportGroup = Read<typeof airportGroup>;

export const airline = record({
  name: shownText,
  code: shownText,
  logo_url: text,
  flight_number: text,
  flightNumber: text,
});
export type Airline = Read<typeof airline>;

const stop = converted(
  record({
    /** Shown as it comes. */
    time: shownText,
    date: text,
    airport: text,
    /** The airport's, as bookings may name it. */
    code: text,
    airport_name: shownText,
    city: shownText,
  }),
  ({code, airport, ...place}) => ({...place, airport: airport || code || ''}),
);
export type FlightStop = Read<typeof stop>;

const duration = record({text: shownText, minutes: number});

const flown = {
  flight_number: text,
  flightNumber: text,
  airline: orElse(airline, {name: '', code: ''}),
  flight_duration: shownText,
  aircraft_type: text,
};

type Flown = {airline: Airline; flight_number?: string; flightNumber?: string};

/** The number stands with the airline, or beside it; the app reads it from the airline. */
const withNumber = <Flight extends Flown>(flight: Flight): Flight => {
  const {airline: told} = flight;
  const flight_number =
    told.flight_number || told.flightNumber || flight.flight_number || flight.flightNumber;
  return {...flight, airline: {...told, ...(flight_number && {flight_number})}};
};

/** The first one leaves where its leg does, and the last one arrives there: some do not repeat it. */
export const subSegment = converted(record({...flown, departure: stop, arrival: stop}), withNumber);
export type SubSegment = Read<typeof subSegment>;

/** Some name the stops, others count them. */
const stopCount = converted(either(number, list(untouched)), stops =>
  typeof stops === 'number' ? stops : stops.length,
);

/** A leg that says too little is shown as such: without it, a return trip would look like one way. */
const untold: FlightStop = {time: '', airport: '', airport_name: '', city: ''};

const toldLeg = record({
  ...flown,
  departure: stop,
  arrival: stop,
  dep: stop,
  arr: stop,
  duration: text,
  duration_text: text,
  /** "outbound" or "inbound". */
  direction: text,
  departure_date: text,
  stops_count: stopCount,
  stop_count: stopCount,
  stops: stopCount,
  sub_segments: wholeList(subSegment),
  /** Between two sub-segments each. Null keeps the place of one that is not told. */
  connections: list(nullable(record({city: shownText, duration}))),
  layover: record({
    is_stop: boolean,
    airport: text,
    airport_name: text,
    city: shownText,
    duration,
  }),
});

/** Offers and bookings come from several systems, which name the same things differently. */
export const leg = converted(toldLeg, ({dep, arr, duration: length, duration_text, ...told}) =>
  withNumber({
    ...told,
    departure: told.departure ?? dep ?? untold,
    arrival: told.arrival ?? arr ?? untold,
    flight_duration: told.flight_duration || length || duration_text || '',
  }),
);
export type Leg = Read<typeof leg>;

export const fare = record({
  id,
  /** Names the fare in its check; without one, the id does. */
  token: id,
  title: shownText,
  cabin: text,
  class: text,
  fareId: id,
  fare_id: id,
  price,
  info: orElse(list(record({icon: text, type: text, text: needed(text)})), []),
});
export type Fare = Read<typeof fare>;

export const flightOffer = record({
  id: needed(id),
  correlation_id: id,
  /** "oneway" or "return". */
  trip_type: text,
  summary: record({
    price,
    total_duration: duration,
    stop_count: number,
    primary_carrier: airline,
    origin: text,
    destination: text,
  }),
  itinerary: needed(record({segments: needed(wholeList(leg))})),
  cabins: orElse(list(fare), []),
});
export type FlightOffer = Read<typeof flightOffer>;

export const flightFilter = record({
  /** "sorting", "stops", "departure_time", "airlines" or "baggage". */
  key: needed(text),
  /** Null for a button with nothing but its icon. */
  label: text,
  icon: text,
  config: needed(
    record({
      /** "single_select" or "radio" allows one choice, any other several. */
      type: text,
      label: shownText,
      show_image: orElse(boolean, false),
      show_secondary_text: orElse(boolean, false),
      values: orElse(
        list(record({value: needed(text), label: shownText, logo: text, secondary_text: text})),
        [],
      ),
    }),
  ),
});
export type FlightFilter = Read<typeof flightFilter>;

/** One field of a form that the back end draws up. */
export const formField = record({
  key: needed(text),
  label: shownText,
  /** An unknown type is a line of text. */
  type: orElse(text, 'text'),
  validation: text,
  order: orElse(number, 0),
  required: orElse(boolean, false),
  shown: orElse(boolean, true),
  options: list(
    either(
      record({value: needed(text), label: shownText}),
      converted(text, value => ({value, label: value})),
    ),
  ),
  placeholder: text,
  defaultValue: text,
  /** Other letters are dropped while typing. */
  englishOnly: orElse(boolean, false),
});
export type FormField = Read<typeof formField>;

/** Some cost nothing, and need not say so. One whose price cannot be read is not offered. */
const extraOffer = converted(
  record({id: needed(id), title: shownText, amount: untouched}),
  offer => {
    const amount = money.read(offer.amount || 0);
    return amount === undefined ? undefined : {...offer, amount};
  },
);
export type ExtraOffer = Read<typeof extraOffer>;

/** By leg: "departure" and "return". */
const legOffers = record({
  departure: orElse(list(extraOffer), []),
  return: orElse(list(extraOffer), []),
});

export const extraServices = record({
  is_baggage_available: orElse(boolean, false),
  is_meal_available: orElse(boolean, false),
  baggage: orElse(legOffers, {departure: [], return: []}),
  meals: orElse(legOffers, {departure: [], return: []}),
  included: orElse(
    list(
      record({
        title: shownText,
        items: orElse(list(record({icon: text, text: shownText})), []),
      }),
    ),
    [],
  ),
});
export type ExtraServices = Read<typeof extraServices>;

const extraLine = record({description: shownText, passenger_name: shownText, amount: money});

/** Prices of a booking, before it is paid and afterwards. */
const priced = {
  price_lines: orElse(list(record({title: shownText, amount: money})), []),
  extras_lines: record({
    departure: orElse(list(extraLine), []),
    return: orElse(list(extraLine), []),
  }),
  /** Tables by leg, plain rows, or text alone. */
  fare_rules: opaque,
  /** The same, as some name it. */
  fareRules: opaque,
};

const unlessForbidden = orElse(boolean, true);

export const flightPayment = record({
  ...paymentOptions.fields,
  isOnOnlinePayment: unlessForbidden,
  isOnWalletPlusOnlinePayment: unlessForbidden,
  isOnWalletPlusAppPayPayment: unlessForbidden,
  isOnWalletPlusGooglePayPayment: unlessForbidden,
  ...priced,
  total_amount: needed(money),
  flight: flightOffer,
  trip_type: text,
});
export type FlightPayment = Read<typeof flightPayment>;

const bookedEnd = record({time: text, airport: text, code: text});
export type BookedEnd = Read<typeof bookedEnd>;

const bookedAirline = record({
  name: text,
  code: text,
  logo_url: text,
  flight_number: text,
  flightNumber: text,
});

/** A return trip without legs. */
const flatReturn = {
  outbound_departure: bookedEnd,
  outbound_arrival: bookedEnd,
  inbound_departure: bookedEnd,
  inbound_arrival: bookedEnd,
  outbound_departure_time: text,
  outbound_departure_code: text,
  outbound_arrival_time: text,
  outbound_arrival_code: text,
  inbound_departure_time: text,
  inbound_departure_code: text,
  inbound_arrival_time: text,
  inbound_arrival_code: text,
  outbound_duration: text,
  inbound_duration: text,
  outbound_flight_type: text,
  inbound_flight_type: text,
  outbound_flight_number: text,
  inbound_flight_number: text,
};

export const flightBooking = record({
  ...priced,
  ...flatReturn,
  segments: list(leg),
  legs: list(leg),
  flight: record({itinerary: record({segments: list(leg)})}),
  airline: bookedAirline,
  departure: bookedEnd,
  arrival: bookedEnd,
  duration: text,
  flight_type: text,
  flight_number: text,
  flightNumber: text,
  flight_numbers: list(text),
  flightNumbers: list(text),
  id,
  booking_id: id,
  booking_reference: text,
  /** "confirmed", "completed" or "cancelled". */
  status: text,
  status_label: text,
  /** A day; shown as it was sent. */
  date: text,
  ticket_url: text,
  support_phone: text,
  support_chat_url: text,
  trip_type: text,
  itinerary: record({segments: list(leg)}),
  summary: record({
    price,
    total_duration: duration,
    stop_count: number,
    primary_carrier: airline,
    origin: text,
    destination: text,
    outbound_flight_number: text,
    inbound_flight_number: text,
  }),
});
export type FlightBooking = Read<typeof flightBooking>;

/** What a traveller's form held when it was saved. Days are "YYYY-MM-DD". */
export type SavedPassenger = {
  data: Record<string, string>;
  countryCode?: string;
  mobile?: string;
  /** A JPEG in base64, without a prefix. */
  passportImage?: string;
};

export type PassengerType = 'adult' | 'child' | 'infant';

export type PassengerEntry = {
  /** Such as "adult_1". */
  id: string;
  type: PassengerType;
  label: string;
  /** The ages, and then the traveller's name. */
  subtitle: string;
  isCompleted: boolean;
  data: SavedPassenger | null;
};

/** By passenger and leg. */
export type ExtrasSelection = Record<
  string,
  Partial<Record<'departure' | 'return', {optionId: Id; quantity?: number} | null>>
>;

export type FlightContact = {
  contactName: string;
  email: string;
  country: '';
  regionCode: '';
  countryCode: string;
  phoneNumber: string;
  phone: string;
  fullPhone: string;
  address: string;
};
