import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';
import {useClosedVendorAlert} from '@/shop/useClosedVendorAlert';
import {vendorStateOf} from '@/shop/vendorState';
import {useAppDispatch} from '@/store/hooks';
import {setTakeAwayId} from '@/store/vendor/vendorProductlistSlice';

type Entry = Vendor | Product;

const openEvent = (entry: Partial<Vendor & Product>) => ({
  'Screen Name': 'Favourite',
  'Vendor Name': entry.name_english ?? '',
  'Vendor ID': entry.vendor_id ?? '',
  product_id: entry.product_id ?? '',
  'product name': entry.product_name ?? '',
  Zone: entry.zone_id ?? '',
  Zone_name: entry.zone_name ?? '',
  'Vendor Location': entry.location_name ?? '',
  From: 'Favourites',
});

/** Gives the function that opens a favourite's vendor, after a warning if it is busy or closed. */
export function useOpenFavourite() {
  const warnIfClosed = useClosedVendorAlert();
  const dispatch = useAppDispatch();
  const openVendor = useOpenVendor();

  return (entry: Entry, isVendor: boolean) => {
    const {vendor_id, DesignType, category_id, treasureId} = entry;
    if (vendor_id === undefined) {
      return;
    }
    const open = () => {
      if (!hasLandingPage(entry) && vendorStateOf(entry) !== 'closed') {
        dispatch(setTakeAwayId(vendor_id));
      }
      openVendor({...entry, vendor_id}, openEvent(entry), {
        DesignType,
        isVendor,
        item: entry,
        category_id,
        treasureId,
        infinite_scroll_disabled: entry.infinite_scroll_disabled ?? false,
      });
    };

    haptic('impactLight');
    const name_english = entry.vendor_name ?? (isVendor ? entry.name_english : undefined);
    warnIfClosed({...entry, name_english}, open);
  };
}
