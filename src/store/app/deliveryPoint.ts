import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import type {Address} from '@/records/address';
import type {Point} from '@/records/common';
import type {DeliveryDetails, ResolvedIds} from '@/records/deliveryDetails';
import {isCertainRefusal} from '@/services/api/errors';
import {isGcc} from '@/store/country/market';
import {GetReordersList} from '@/store/home/orderAgainRequests';
import {forgetBasketEtas} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch, RootState} from '@/store/store';
import {metres, nearestPoint} from '@/utils/geo';

import {getLocationNearestAction, resolveLocationAction} from './appRequests';
import {setDeliveryDeatilsAction, setResolvedIds} from './appSlice';

type Step<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;

/** Stands for one choice of a place, and aborts once a choice that began later has been written. */
export type PlaceChoice = AbortSignal;

/** Oldest first. */
const openChoices: AbortController[] = [];

/**
 * Choices count in the order in which they began, so that a slow one never replaces a newer one. The
 * writers below begin their own. Call this first when the place is known only after a wait, such as a
 * position read, and hand it to `changeDeliveryAddress`.
 */
export function beginPlaceChoice(): PlaceChoice {
  const choice = new AbortController();
  openChoices.push(choice);
  return choice.signal;
}

function dropChoicesBefore(choice: PlaceChoice) {
  const count = openChoices.findIndex(({signal}) => signal === choice);
  openChoices.splice(0, count).forEach(older => older.abort());
}

/** Whether the delivery place is at another point than these details. */
export const hasMoved = ({latitude, longitude}: Partial<DeliveryDetails>, {app}: RootState) =>
  latitude !== app.deliveryDetails?.latitude || longitude !== app.deliveryDetails?.longitude;

async function persistDeliveryAddress(
  dispatch: AppDispatch,
  choice: PlaceChoice,
  address: DeliveryDetails,
  ids: ResolvedIds | null,
): Promise<DeliveryDetails | undefined> {
  if (choice.aborted) {
    return undefined;
  }
  dropChoicesBefore(choice);
  const record = {
    ...address,
    cell_id: ids?.cell_id ?? address.cell_id ?? null,
    location_id: ids?.location_id ?? address.location_id ?? null,
    zone_id: ids?.zone_id ?? address.zone_id ?? null,
  };
  await storage.keepItem(STORAGE_KEYS.deliveryDetails, JSON.stringify(record));
  if (choice.aborted) {
    return undefined;
  }
  dispatch((_, getState) => {
    const {app, home} = getState();
    if (hasMoved(record, getState())) {
      dispatch(forgetBasketEtas());
    }
    if (home.isOrAgainListCalled && record.location_id !== app.locationId) {
      // Other shops deliver here. A start has asked for the last place.
      void dispatch(GetReordersList({useOld: false}));
    }
  });
  dispatch(setResolvedIds(record));
  dispatch(setDeliveryDeatilsAction(record));
  return record;
}

/**
 * The back end's ids of a point; null where it has none. Never rejects: when the answer is lost, a place
 * that has not moved keeps its ids, or home would ask for the shops of nowhere.
 */
async function resolveLocationFromCoords(
  dispatch: AppDispatch,
  latitude: number | null | undefined,
  longitude: number | null | undefined,
  signal?: AbortSignal,
): Promise<ResolvedIds | null> {
  if (!latitude || !longitude) {
    return null;
  }
  const answer = await dispatch(resolveLocationAction({latitude, longitude}, {signal}));
  if (resolveLocationAction.fulfilled.match(answer)) {
    return answer.payload.data ?? null;
  }
  if (isCertainRefusal(answer.error)) {
    return null;
  }
  return dispatch((_, getState) => {
    const {deliveryDetails: held} = getState().app;
    return held?.location_id && !hasMoved({latitude, longitude}, getState()) ? held : null;
  });
}

const underWay = new Set<Promise<unknown>>();

/**
 * Until it resolves, an order would still go to the place before the one that was chosen. Nothing when no
 * chosen address waits for its ids.
 */
export const placeUnderWay = () => (underWay.size > 0 ? Promise.allSettled(underWay) : undefined);

function follow<Result>(writing: Promise<Result>) {
  underWay.add(writing);
  return writing.finally(() => underWay.delete(writing));
}

/**
 * Makes an address the place that orders go to. Resolves with the record as written, or with nothing
 * when a newer choice or a sign-out came first.
 */
export const changeDeliveryAddress =
  (
    address: DeliveryDetails | undefined,
    ids?: ResolvedIds | null,
    begun?: PlaceChoice,
  ): Step<DeliveryDetails | undefined> =>
  dispatch => {
    const write = async () => {
      if (!address || begun?.aborted) {
        return undefined;
      }
      const choice = begun ?? beginPlaceChoice();
      const {latitude, longitude} = address;
      const found = ids ?? (await resolveLocationFromCoords(dispatch, latitude, longitude, choice));
      return persistDeliveryAddress(dispatch, choice, address, found);
    };
    return follow(write());
  };

/** Makes a bare point on the map the place that orders go to, named after the nearest served area. */
export const changeDeliveryAddressFromCoords =
  ({latitude, longitude}: Point, choice = beginPlaceChoice()): Step<NearestAnswer> =>
  (dispatch, getState) => {
    const write = async (): Promise<NearestAnswer> => {
      const [nearest, ids] = await Promise.all([
        dispatch(getLocationNearestAction({latitude, longitude}, {signal: choice})),
        resolveLocationFromCoords(dispatch, latitude, longitude, choice),
      ]);
      if (!getLocationNearestAction.fulfilled.match(nearest)) {
        return nearest;
      }
      const {location, formatted_address} = nearest.payload;
      const address: DeliveryDetails = {
        ...getState().app.deliveryDetails,
        latitude,
        longitude,
        address_type: 0,
        delivery_address_shortname: location.location,
        address_id: null,
        address: formatted_address,
        AddressDetailsForEdit: {location_name: location.location},
        cell_id: null,
        zone_id: null,
        location_id: location.id ?? null,
      };
      await persistDeliveryAddress(dispatch, choice, address, ids);
      return {...nearest, ids};
    };
    return follow(write());
  };

/**
 * The customer goes by the place that is shown now: it stays, also when the phone finds itself only later. An
 * address that they have just chosen, and that waits for its ids, comes all the same.
 */
export function keepPlace() {
  if (underWay.size === 0) {
    dropChoicesBefore(beginPlaceChoice());
  }
}

/** What the caller learns of a point: the area's answer with its ids, or the refusal. */
export type NearestAnswer =
  | ReturnType<typeof getLocationNearestAction.rejected>
  | (ReturnType<typeof getLocationNearestAction.fulfilled> & {ids: ResolvedIds | null});

/** Only a shipping market has delivery points without a place on the map. */
const isShippingPoint = (details: DeliveryDetails | null): boolean =>
  details !== null && !details.latitude;

/** Whether there is a delivery place. A shipping address is none outside a shipping market. */
export const hasPlace = (state: RootState): boolean => {
  const {deliveryDetails} = state.app;
  return deliveryDetails !== null && (isGcc(state) || !isShippingPoint(deliveryDetails));
};

/** A saved address as the place that orders go to. */
export const savedPoint = (address: Address): DeliveryDetails => ({
  latitude: address.latitude,
  longitude: address.longitude,
  address_id: address.id,
  delivery_address_shortname: address.delivery_address_shortname,
  address_type: address.address_type ?? address.type ?? 0,
  address: address.custumer_address,
  location_id: null,
  AddressDetailsForEdit: {location_name: address.location_name},
});

type Saved = Point & {id: number; delivery_address_shortname: string; custumer_address: string};

/** Of two pins so near to each other, no phone can tell which one it is at. */
const ONE_HOUSE_METRES = 20;

/**
 * The nearest saved address, but only inside the radius that the back end gives, if it gives one. Of several
 * doors in one house it is the chosen one.
 */
export function nearestAddress<T extends Saved>(
  addresses: readonly T[],
  from: Point,
  radiusKm?: number | null,
  chosenId?: number | null,
): T | undefined {
  const nearest = nearestPoint(addresses, from);
  if (!nearest || (radiusKm != null && nearest.distance >= radiusKm)) {
    return undefined;
  }
  const chosen = addresses.find(({id}) => id === chosenId);
  return chosen && metres(chosen, nearest.point) <= ONE_HOUSE_METRES ? chosen : nearest.point;
}
