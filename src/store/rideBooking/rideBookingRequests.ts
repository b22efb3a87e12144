import type {RideContact} from '@/records/ride';
import type {BodyOf} from '@/records/route';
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
import {unlessIt} from '@/services/api/errors';
import {
  createRequestAction,
  createRouteAction,
  POLL,
  REPEATABLE,
} from '@/store/createRequestAction';

export const myAddressesAPI = createRouteAction('rides_address', savedPlacesGet, POLL);
export const saveAddress = createRouteAction('save_address', savedPlaceAdd, REPEATABLE);
export const updateAddress = createRouteAction('update_address', savedPlaceUpdate, REPEATABLE);
export const deleteAddress = createRouteAction('delete_address', savedPlaceDelete, REPEATABLE);

/** The prices are shown only once the line has come, or has failed. */
export const estimatedRouteAPI = createRouteAction('estimated_routes', rideRouteGet, POLL);

/** The language travels in the query, not in the body. */
export const estimatedQuotesAPI = createRequestAction(
  'estimated_cost',
  ({lang, ...body}: EstimateBody & {lang: 'ar' | 'en'}, {signal}) =>
    ask(rideEstimateAsk, body, {...REPEATABLE, signal, params: {lang}}),
);

export const initializeTripAPI = createRouteAction('initialize_trip', rideConfirm, REPEATABLE);

export const bookingAPI = createRequestAction(
  'booking_trip',
  ({timeout, ...body}: BookRideBody & {timeout?: number}) => ask(rideBook, body, {timeout}),
);

export const getContactsAPI = createRouteAction('get_contacts', rideContactsGet);

type Person = Pick<RideContact, 'display_name' | 'phone_e164'>;

/** For contacts whose id is not known. */
export const isSamePerson = (one: Person, other: Person) =>
  one.display_name === other.display_name && one.phone_e164 === other.phone_e164;

/** Without a reply, only the list of contacts tells that they have been added. */
export const createContactAPI = createRequestAction(
  'create_contact',
  async (contact: BodyOf<typeof rideContactAdd>, {signal}): Promise<RideContact> => {
    const isAdded = async () => {
      const {contacts} = await ask(rideContactsGet, undefined, {...POLL, signal});
      return contacts.some(one => isSamePerson(one, contact));
    };
    const {display_name, phone_e164} = contact;
    const added = await ask(rideContactAdd, contact, {...REPEATABLE, signal}).catch(
      unlessIt(isAdded),
    );
    return {
      id: added?.id,
      display_name: added?.display_name || display_name,
      phone_e164: added?.phone_e164 || phone_e164,
    };
  },
);

export const movaroGoConfigAction = createRequestAction(
  'movaroGo/config',
  async (_: void, {signal}) => (await ask(rideConfigGet, {c: 'go'}, {signal})).data,
);

export const goInviteInfoApi = createRouteAction('go/invite', rideInviteGet);

/** A finished trip, for its two places. */
export const getRideToRepeat = createRouteAction('ride_to_repeat', tripGet, POLL);
