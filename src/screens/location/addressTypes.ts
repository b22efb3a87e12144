import type {Drawing} from '@/components/Icon';
import {AddressListImages} from '@/components/icons/AddressListImages';
import type {useText} from '@/hooks/useText';
import {AddressType} from '@/records/address';

type Kind = {key: string; english: string; icon: Drawing};

const OTHER: Kind = {
  key: 'address_type_other',
  english: 'Other',
  icon: AddressListImages.OtherIconComponent,
};

const KINDS: Partial<Record<number, Kind>> = {
  [AddressType.HOME]: {
    key: 'addressListHome',
    english: 'Home',
    icon: AddressListImages.HomeIconComponent,
  },
  [AddressType.OFFICE]: {
    key: 'addressListOffice',
    english: 'Office',
    icon: AddressListImages.OfficeIconComponent,
  },
  [AddressType.APARTMENT]: {
    key: 'address_type_apartment',
    english: 'Apartment',
    icon: AddressListImages.ApartmentIconComponent,
  },
  [AddressType.OUTDOOR]: {
    key: 'Outdoor_address',
    english: 'Outdoor',
    icon: AddressListImages.OtherIconComponent,
  },
  [AddressType.HOTEL]: {
    key: 'address_type_hotel',
    english: 'Hotel',
    icon: AddressListImages.HotelIconComponent,
  },
  [AddressType.OTHER]: OTHER,
};

export const typeIcon = (type?: number): Drawing => (KINDS[type ?? 0] ?? OTHER).icon;

/** What the customer reads; `text` is that of `useText()`. */
export function getAddressTypeName(
  text: ReturnType<typeof useText>,
  type?: number,
  secondType?: number,
): string {
  const {key, english} = KINDS[type ?? 0] ?? KINDS[secondType ?? 0] ?? OTHER;
  return text(key, english);
}
