import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {hasLandingPage, useOpenVendor} from '@/screens/vendorPage/shared/openVendor';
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
  const text = useText();
  const dispatch = useAppDispatch();
  const openVendor = useOpenVendor();

  return (entry: Entry, isVendor: boolean) => {
    const {vendor_id, DesignType, category_id, treasureId} = entry;
    if (vendor_id === undefined) {
      return;
    }
    const isBusy = entry.busy_by_min !== '0';
    const open = () => {
      if (!hasLandingPage(entry) && (isBusy || entry.open)) {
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
    if (!isBusy && entry.open) {
      open();
      return;
    }
    const vendorName = entry.vendor_name ?? (isVendor ? entry.name_english : undefined) ?? '';
    const reason = isBusy
      ? text('busy_alert_message', ' is busy at the moment.')
      : text('closed_alert_message', ' is closed at the moment.');
    showSystemAlert({
      title: text('busy_and_closed_alert_title', 'Just so you know'),
      message: `${vendorName}${reason}`,
      buttons: [
        {text: text('CANCEL', 'Cancel'), style: 'cancel'},
        {text: text('busy_and_closed_CONTINUE_alert_button_title', 'Continue'), onPress: open},
      ],
      cancellable: true,
    });
  };
}
