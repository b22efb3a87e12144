import {STORAGE_KEYS} from '@/constants/storageKeys';
import {backgroundRecord} from '@/device/backgroundRecord';
import {signOutOfDocuments} from '@/device/documents';
import {storage} from '@/device/storage';
import {jsonText, opaque} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';
import InAppStoryService from '@/services/stories/InAppStoryService';
import {
  beginPlaceChoice,
  changeDeliveryAddress,
  changeDeliveryAddressFromCoords,
  type PlaceChoice,
} from '@/store/app/deliveryPoint';
import {tellPhoneOwner} from '@/store/splash/phoneOwner';
import type {RootState} from '@/store/store';
import {putStartAside} from '@/store/treasure/storedStart';

import {signedOut} from './signedOut';

const GUEST = 'Guest User';

/** What a customer has left in the phone's storage. */
const PERSONAL = [
  STORAGE_KEYS.token,
  STORAGE_KEYS.profileSent,
  STORAGE_KEYS.recentSearches,
  STORAGE_KEYS.hotelSearches,
  STORAGE_KEYS.recentStickerNames,
  STORAGE_KEYS.hasBookedBoat,
  STORAGE_KEYS.ticketReservation,
  STORAGE_KEYS.ratingAsked,
];

/** Who the phone's work without screens is done for; the push token beside it stays. */
export async function changeBackgroundUser(user_id: number | typeof GUEST): Promise<void> {
  try {
    const record = jsonText(opaque).read(await backgroundRecord.getData());
    await backgroundRecord.setData(JSON.stringify({...record, user_id}));
  } catch (error) {
    console.log('Error in BackgroundService:', error);
  }
}

type Leaver = {customerId?: number; addressId?: number | null};

/** The place that a customer has signed out with, who it was, and which of their addresses, if any. */
let left: (Leaver & {place: PlaceChoice}) | undefined;

/** Nobody, once another place has been chosen. */
const whoLeftPlace = (): Leaver | undefined => (left?.place.aborted ? undefined : left);

/** The saved address that this customer has signed out with, if nobody has chosen another place since. */
export function addressLeftBy({auth}: RootState) {
  const former = whoLeftPlace();
  return former?.customerId === auth.userData.id ? former?.addressId : undefined;
}

/** The delivery place is still that of somebody who has signed out, and somebody else has signed in. */
export function isPlaceOfAnother({auth}: RootState): boolean {
  const former = whoLeftPlace()?.customerId;
  return former !== undefined && ![former, undefined].includes(auth.userData.id);
}

/**
 * A start delivers to where the phone is. Any other place has been chosen, or kept by a start that did not
 * find the phone, and a basket may have been filled for it.
 */
export function hasChosenPlace(state: RootState): boolean {
  const {
    deliveryDetails: shown,
    current_latitude_only_for_first_load: latitude,
    current_longitude_only_for_first_load: longitude,
  } = state.app;
  return (
    Boolean(shown?.latitude) &&
    !isPlaceOfAnother(state) &&
    (shown?.latitude !== latitude || shown?.longitude !== longitude)
  );
}

/**
 * The same place on the map, but no longer the customer's address. A page that refuses a guest signs out
 * as well, and then the place is still the former customer's.
 */
async function forgetAddress(leaver = whoLeftPlace()) {
  const store = getStore();
  const {deliveryDetails, cellId, locationId, zoneId} = store.getState().app;
  const {latitude = null, longitude = null} = deliveryDetails ?? {};
  const place = beginPlaceChoice();
  left = {...leaver, place};
  // Home asks for the guest's rows at once, and only with its ids do they belong to this place.
  const ids = {cell_id: cellId, location_id: locationId, zone_id: zoneId};
  await store.dispatch(changeDeliveryAddress({latitude, longitude}, ids, place));
  if (latitude && longitude) {
    // The point's name needs the back end, and a sign-out does not wait for that.
    void store.dispatch(changeDeliveryAddressFromCoords({latitude, longitude}, place));
  }
}

/**
 * Leaves nothing of the customer on the phone but the baskets, the start of a treasure's clock and
 * payments in doubt. The caller moves to a screen that guests may see. Needs no connection and never rejects.
 */
export async function signOut(): Promise<void> {
  const {auth, app} = getStore().getState();
  const customerId = auth.userData.id;
  const addressId = app.deliveryDetails?.address_id;
  getStore().dispatch(signedOut());
  getStore().dispatch(tellPhoneOwner());
  InAppStoryService.clearUserId();
  AnalyticService.recordEvent('Logout');
  AnalyticService.profileSet({isLoggedIn: false});
  AnalyticService.clearUserId();
  await Promise.allSettled([
    ...PERSONAL.map(storage.removeItem),
    putStartAside(customerId),
    forgetAddress(customerId === undefined ? undefined : {customerId, addressId}),
    signOutOfDocuments('chatApp'),
    changeBackgroundUser(GUEST),
  ]);
}
