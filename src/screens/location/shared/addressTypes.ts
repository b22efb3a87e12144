/*
 * Maps the type number of a saved address to an icon and a translatable name. Both lookups share
 * one table and fall back to the same "Other" entry.
 */
import {AddressListImages} from '@/components/icons/AddressListImages';
import type {Drawing} from '@/components/Icon';
import type {useText} from '@/hooks/useText';

type Kind = {key: string; english: string; icon: Drawing};

/**
 * Serves number 6 and also every number without an entry.
 */
const OTHER: Kind = {
  key: 'address_type_other',
  english: 'Other',
  icon: AddressListImages.OtherIconComponent,
};

/** By the number that the back end gives a saved address. The form offers 1, 2 and 4. */
const KINDS: Partial<Record<number, Kind>> = {
  1: {key: 'addressListHome', english: 'Home', icon: AddressListImages.HomeIconComponent},
  2: {key: 'addressListOffice', english: 'Office', icon: AddressListImages.OfficeIconComponent},
  3: {
    key: 'address_type_apartment',
    english: 'Apartment',
    icon: AddressListImages.ApartmentIconComponent,
  },
  4: {key: 'Outdoor_address', english: 'Outdoor', icon: AddressListImages.OtherIconComponent},
  5: {key: 'address_type_hotel', english: 'Hotel', icon: AddressListImages.HotelIconComponent},
  6: OTHER,
};

/**
 * Zero has no entry, so a missing type ends at "Other".
 */
export const typeIcon = (type?: number): Drawing => (KINDS[type ?? 0] ?? OTHER).icon;

/** What the customer reads; `text` is that of `useText()`. */
export function getAddressTypeName(
  text: ReturnType<typeof useText>,
  type?: number,
  secondType?: number,
): string {
  // The second type counts only if the first has no entry: undefined and 3 give "Apartment", but 6
  // and 3 give "Other".
  const {key, english} = KINDS[type ?? 0] ?? KINDS[secondType ?? 0] ?? OTHER;
  return text(key, english);
}
