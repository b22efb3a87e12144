import type {PayloadAction} from '@reduxjs/toolkit';

import type {Id} from '@/navigation/paramTypes';
import {isLocalAddress} from '@/records/address';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {setPickAndDropDropOffAddress, setPickAndDropPickUpAddress} from '@/store/app/appSlice';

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

/** For an errand's two purposes, the action that stores the address as its pick-up or drop-off. */
export const ERRAND_ENDS: Partial<
  Record<AddressPurpose, (address: DeliveryDetails) => PayloadAction<object | null>>
> = {
  pickUp: setPickAndDropPickUpAddress,
  dropOff: setPickAndDropDropOffAddress,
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

/** A reward is sent to the address; the next orders go where they went before. */
export const isForReward = (pick: AddressPick): boolean =>
  ['reward', 'redemption'].includes(purposeOf(pick, {}));

/** A saved address as the place of the next orders. A shipping market has no points on the map. */
export function pointOf(address: ListedAddress, isShipping: boolean): DeliveryDetails {
  const place = isLocalAddress(address) && !isShipping ? address : {latitude: 0, longitude: 0};
  return {
    latitude: place.latitude,
    longitude: place.longitude,
    address_id: address.id,
    address_type: 0,
    delivery_address_shortname: address.delivery_address_shortname,
    address: address.custumer_address,
    location_id: null,
    AddressDetailsForEdit: address,
  };
}
