import type {DeliveryDetails} from '@/records/deliveryDetails';

type Place = {
  details: DeliveryDetails | null;
  isSignedIn: boolean;
  isFromBuyAndDeliver: boolean;
  isCentered: boolean;
};

const LONGEST = 15;

/** Where the order goes, as the header has room for it. */
export function locationName({details, isSignedIn, isFromBuyAndDeliver, isCentered}: Place) {
  const area = details?.AddressDetailsForEdit?.location_name ?? '';
  let name = details?.delivery_address_shortname || area;
  if (isSignedIn && name.length <= LONGEST && area !== '' && area !== name && details?.address) {
    name += ` - ${area}`;
  }
  if (isFromBuyAndDeliver || name.length <= LONGEST) {
    return name;
  }
  return `${name.slice(0, isCentered ? 20 : 25)}...`;
}
