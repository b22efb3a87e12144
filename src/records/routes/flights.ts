import {
  airportGroup,
  extraServices,
  flightBooking,
  flightFilter,
  flightOffer,
  flightPayment,
  formField,
} from '@/records/flight';
import {type PaymentFields, payReply} from '@/records/payment';
import {type Route, route, sends} from '@/records/route';
import {
  type AnyShape,
  boolean,
  converted,
  either,
  type Id,
  id,
  list,
  needed,
  number,
  opaque,
  orElse,
  record,
  text,
} from '@/records/shape';

/** These answers say in fields of their own whether they are refusals: see `flightAnswer.ts`. */
const flights = <Reply extends AnyShape, Body>(
  path: string,
  reply: Reply,
  _body?: (body: Body) => void,
): Route<Body, Reply> =>
  route<Reply, Body>({
    method: 'POST',
    path: `bookings/flights/${path}`,
    keepsRefusals: true,
    reply,
  });

const airports = record({success: boolean, suggestions: orElse(list(airportGroup), [])});

export const flightSuggestions = flights('suggestions', airports, sends<{language_id?: number}>());
export const nearestAirport = flights(
  'nearest-airport',
  airports,
  sends<{latitude: number; longitude: number}>(),
);
export const airportAutocomplete = flights('autocomplete', airports, sends<{text: string}>());

export type FlightSearchBody = {
  flight_info: {departure_date: string; origin: string; destination: string}[];
  cabin_type: string;
  /** "oneway" or "return". */
  route_type: string;
  adults: number;
  children: number;
  infants: number;
  currency: 'QAR';
  language_id: number;
  pagination: {page: number};
};

export const flightSearch = flights(
  'search',
  record({
    success: boolean,
    flights: orElse(list(flightOffer), []),
    total: orElse(number, 0),
    page: orElse(number, 1),
    total_pages: orElse(number, 1),
    filters: orElse(list(flightFilter), []),
  }),
  sends<FlightSearchBody>(),
);

export type FareCheckBody = {token: Id; correlation_id: Id};

const checkedFare = record({
  success: boolean,
  token: id,
  data: record({flight: flightOffer}),
  passenger_form: orElse(list(formField), []),
  extra_services: extraServices,
});

export const fareCheck = flights(
  'verify',
  // The form, without which nobody can be booked, may also lie in `data`, beside the flight.
  converted(checkedFare, fare => {
    const inner = checkedFare.read(fare.data);
    if (fare.passenger_form.length > 0 || !inner?.passenger_form.length) {
      return fare;
    }
    // No more than these: a `code` or `errors` in `data` would read as a refusal.
    const {token, passenger_form, extra_services} = inner;
    return {token, extra_services, ...fare, passenger_form};
  }),
  sends<FareCheckBody>(),
);

export type PaymentCheckBody = {
  token: Id;
  type: 'payment';
  passengers: Record<string, unknown>[];
  contact_details: {
    contact_name?: string;
    name?: string;
    email: string;
    country: string;
    region_code: string;
    address: string;
    phone: string;
    country_code: string;
  };
  flight_details: {flight_id: Id; cabin_id: Id; cabin_class: string; fare_id: Id};
  extra_services: {
    passenger_id: string;
    type: 'baggage' | 'meal';
    option_id: Id;
    quantity: number;
    behaviour: 'outbound' | 'inbound';
  }[];
  order_id?: Id;
};

/** Some answers hold their record in `data`, others are the record. */
const inData = <Shape extends AnyShape>(shape: Shape, whole = shape) =>
  either(
    record({success: boolean, token: id, data: needed(shape)}),
    converted(whole, found => ({...(found as object), data: found})),
  );

export const paymentCheck = flights('verify', inData(flightPayment), sends<PaymentCheckBody>());

export type FlightBookBody = Partial<PaymentFields> & {
  token: Id;
  passengers: {id: string; full_name: string; type: string; type_label: string}[];
  ai_assistant_used: boolean;
} & Record<string, unknown>;

const booked = {booking_id: text, ticket_url: text, pnr: text, transaction_id: text};

export const flightBook = flights(
  'booking',
  record({
    ...payReply.fields,
    ...booked,
    /** Also with an answer that still asks for the payment page. */
    success: boolean,
    booking_reference: text,
    /** Words, a record with them, or a mere yes. An empty record is none. */
    error: converted(either(boolean, text, opaque), error =>
      typeof error === 'object' && Object.keys(error).length === 0 ? undefined : error,
    ),
    message: text,
    data: record({...booked, html: payReply.fields.html, payment_successful: boolean}),
  }),
  sends<FlightBookBody>(),
);

export const flightBookings = flights(
  'list',
  record({success: boolean, data: needed(record({bookings: needed(list(flightBooking))}))}),
  sends<{page: number}>(),
);

/** An answer that names none has nothing but words. */
const namedBooking = converted(flightBooking, found =>
  (found.id ?? found.booking_id ?? found.booking_reference) ? found : undefined,
);

export const flightBookingDetail = flights(
  'detail',
  inData(flightBooking, namedBooking),
  sends<{booking_id: Id}>(),
);
