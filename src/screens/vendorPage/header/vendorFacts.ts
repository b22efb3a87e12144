import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatDistance, formatRating} from '@/i18n/measures';
import {deliveryTimeOf} from '@/shop/deliveryTimeOf';
import type {PageVendor} from '@/shop/useVendorOf';

export type VendorFact = {label: string; value?: string};

export const vendorEventProperties = ({name_english, id, location_name}: PageVendor) => ({
  'Vendor Name': name_english ?? '',
  'Vendor ID': id ?? '',
  'Vendor Location': location_name ?? '',
});

export const logoOf = (vendor: PageVendor) =>
  vendor.logo || vendor.vendor_logo || vendor.restaurant_icon;

/** What the header and the information sheet say of a vendor, in words. Unknown facts have no value. */
export function useVendorFacts(vendor: PageVendor, isTakeaway = false) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {delivery_charge: fee, minimum_order: minimum} = vendor;
  const rating = vendor.rate || vendor.rating;
  const feeText = fee ? currency(fee) : text('vendor_fee_free', 'Free');
  return {
    rating: {
      label: text('vendor_rating', 'Rating'),
      value: rating ? formatRating(rating) : undefined,
    },
    time: {
      label: text('vendor_delivery_time', 'Delivery time'),
      value: deliveryTimeOf(vendor, isTakeaway),
    },
    fee: {
      label: text('vendor_delivery_fee', 'Delivery fee'),
      value: isTakeaway || fee === undefined ? undefined : feeText,
    },
    minimum: {
      label: text('vendor_minimum_order', 'Minimum order'),
      value: minimum ? currency(minimum) : undefined,
    },
    distance: {
      label: text('vendor_distance', 'Distance'),
      value:
        vendor.distance_label ||
        vendor.distance_text ||
        (vendor.distance === undefined ? undefined : formatDistance(vendor.distance)),
    },
    area: {label: text('vendor_area', 'Area'), value: vendor.location_name},
  } satisfies Record<string, VendorFact>;
}
