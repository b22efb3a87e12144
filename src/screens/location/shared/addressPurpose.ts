import type {Id} from '@/navigation/paramTypes';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {ListedAddress} from '@/store/addresses/addressesSlice';

/** What an address is looked for. The address screens hand it on among their params. */
export type AddressPick = {
  isMyAddressModalChallengeOpen?: boolean;
  isMyAddressModalPearlRedeemOpen?: boolean;
  reward_id?: Id | null;
  isFromLaundry?: boolean;
  /** The cart goes to checkout with the address. */
  goCheckout?: boolean;
};

export type AddressPurpose =
  | 'delivery'
  | 'pickUp'
  | 'dropOff'
  | 'laundry'
  | 'reward'
  | 'redemption'
  | 'checkout';

type Rule = {
  /** The next orders go to a saved address that was picked. */
  movesDeliveryPoint: boolean;
  /** And so to a new one; "asked" only if a basket or the saved addresses had asked for it. */
  movesForNew: boolean | 'asked';
  /** The errand end that the address becomes. */
  errand?: 'pickUp' | 'dropOff';
  /** Where the customer is afterwards. "opener": the page that wanted an address. */
  endsAt: 'opener' | 'laundry' | 'checkout';
};

export const PURPOSES: Record<AddressPurpose, Rule> = {
  delivery: {movesDeliveryPoint: true, movesForNew: true, endsAt: 'opener'},
  pickUp: {movesDeliveryPoint: true, movesForNew: 'asked', errand: 'pickUp', endsAt: 'opener'},
  dropOff: {movesDeliveryPoint: true, movesForNew: 'asked', errand: 'dropOff', endsAt: 'opener'},
  laundry: {movesDeliveryPoint: false, movesForNew: false, endsAt: 'laundry'},
  reward: {movesDeliveryPoint: false, movesForNew: false, endsAt: 'opener'},
  redemption: {movesDeliveryPoint: false, movesForNew: false, endsAt: 'opener'},
  checkout: {movesDeliveryPoint: true, movesForNew: true, endsAt: 'checkout'},
};

type Errand = {isPickUpAddress?: boolean; isDropOffAddress?: boolean};

export function purposeOf(pick: AddressPick, errand: Errand): AddressPurpose {
  if (pick.isMyAddressModalPearlRedeemOpen) {
    return 'redemption';
  }
  if (pick.isMyAddressModalChallengeOpen && pick.reward_id) {
    return 'reward';
  }
  if (pick.isFromLaundry) {
    return 'laundry';
  }
  if (pick.goCheckout) {
    return 'checkout';
  }
  if (errand.isPickUpAddress) {
    return 'pickUp';
  }
  return errand.isDropOffAddress ? 'dropOff' : 'delivery';
}

/** A saved address as the place of the next orders. A shipping market has no points on the map. */
export function pointOf(address: ListedAddress, isShipping: boolean): DeliveryDetails {
  const place = 'latitude' in address && !isShipping ? address : {latitude: 0, longitude: 0};
  return {
    // Older addresses carry them as texts.
    latitude: Number(place.latitude),
    longitude: Number(place.longitude),
    address_id: address.id,
    address_type: 0,
    delivery_address_shortname: address.delivery_address_shortname,
    address: address.custumer_address,
    location_id: null,
    AddressDetailsForEdit: address,
  };
}
