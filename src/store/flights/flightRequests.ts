import type {Route} from '@/records/route';
import {
  airportAutocomplete,
  fareCheck,
  flightBook,
  type FlightBookBody,
  flightBookingDetail,
  flightBookings,
  flightSearch,
  flightSuggestions,
  nearestAirport,
  paymentCheck,
} from '@/records/routes/flights';
import type {AnyShape, Read} from '@/records/shape';
import {createRequestAction, VERIFY_LIMIT} from '@/store/createRequestAction';

import {handleFlightRequest} from './flightAnswer';

const createFlightAction = <Name extends string, Body, Reply extends AnyShape>(
  name: Name,
  route: Route<Body, Reply>,
  options?: typeof VERIFY_LIMIT,
) =>
  createRequestAction<Read<Reply>, Body, Name>(name, (body, {signal, rejectWithValue}) =>
    handleFlightRequest(route, body, {...options, signal}, rejectWithValue),
  );

export const getFlightsNearestAirportAction = createFlightAction(
  'flights/nearest-airport',
  nearestAirport,
);
export const getFlightsAutocompleteAction = createFlightAction(
  'flights/autocomplete',
  airportAutocomplete,
);
export const getFlightsSuggestionsAction = createFlightAction(
  'flights/suggestions',
  flightSuggestions,
);
export const getFlightsSearchAction = createFlightAction('flights/search', flightSearch);
export const getFlightsLoadMoreAction = createFlightAction('flights/loadMore', flightSearch);

/** The fare that a customer has chosen. */
export const verifyFlightAction = createFlightAction('flights/verify', fareCheck, VERIFY_LIMIT);
/** The same request before the payment, with everybody who flies. */
export const verifyFlightPaymentAction = createFlightAction(
  'flights/verify/payment',
  paymentCheck,
  VERIFY_LIMIT,
);

export const bookFlightAction = createRequestAction(
  'flights/book',
  ({timeout, ...body}: FlightBookBody & {timeout?: number}, {rejectWithValue}) =>
    handleFlightRequest(flightBook, body as FlightBookBody, {timeout}, rejectWithValue),
);

export const getFlightBookingsAction = createFlightAction('flights/bookings/list', flightBookings);
export const getFlightBookingDetailAction = createFlightAction(
  'flights/bookings/detail',
  flightBookingDetail,
);
