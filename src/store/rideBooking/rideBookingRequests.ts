import {
  type BookRideBody,
  type EstimateBody,
  rideBook,
  rideConfigGet,
  rideConfirm,
  rideContactAdd,
  rideContactsGet,
  rideEstimateAsk,
  rideInviteGet,
  rideRouteGet,
  savedPlaceAdd,
  savedPlaceDelete,
  savedPlacesGet,
  savedPlaceUpdate,
  tripGet,
} from '@/records/routes/rides';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

export const myAddressesAPI = createRouteAction('rides_address', savedPlacesGet);
export const saveAddress = createRouteAction('save_address', savedPlaceAdd);
export const updateAddress = createRouteAction('update_address', savedPlaceUpdate);
export const deleteAddress = createRouteAction('delete_address', savedPlaceDelete);

export const estimatedRouteAPI = createRouteAction('estimated_routes', rideRouteGet);

/** Whoever has waited so long for a price had better ask again. */
const PRICE_MS = 30_000;

/** The language travels in the query, not in the body. */
export const estimatedQuotesAPI = createRequestAction(
  'estimated_cost',
  ({lang, ...body}: EstimateBody & {lang: 'ar' | 'en'}, {signal}) =>
    ask(rideEstimateAsk, body, {signal, params: {lang}, timeout: PRICE_MS}),
);

export const initializeTripAPI = createRouteAction('initialize_trip', rideConfirm, {
  timeout: PRICE_MS,
});

export const bookingAPI = createRequestAction(
  'booking_trip',
  ({timeout, ...body}: BookRideBody & {timeout?: number}) => ask(rideBook, body, {timeout}),
);

export const getContactsAPI = createRouteAction('get_contacts', rideContactsGet);
export const createContactAPI = createRouteAction('create_contact', rideContactAdd);

export const movaroGoConfigAction = createRequestAction(
  'movaroGo/config',
  async (_: void, {signal}) => (await ask(rideConfigGet, {c: 'go'}, {signal})).data,
);

export const goInviteInfoApi = createRouteAction('go/invite', rideInviteGet);

/** A finished trip, for its two places. */
export const getRideToRepeat = createRouteAction('ride_to_repeat', tripGet);
