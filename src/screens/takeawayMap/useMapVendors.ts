import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {Flag, Params} from '@/records/common';
import type {Vendor} from '@/records/vendor';
import {useFavourite} from '@/shop/useFavourite';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {useAppDispatch} from '@/store/hooks';
import {markOpened} from '@/store/multiCart/markOpened';
import {setTakeAwayId} from '@/store/vendor/vendorProductlistSlice';

/** Opens the menu for collecting. Unlike `openVendor`, never a landing page, and the vertical stays. */
export function useOpenForTakeaway() {
  const go = useGo();
  const dispatch = useAppDispatch();
  return (vendor: Vendor, is_stamp: boolean | undefined, event: Params) => {
    dispatch(markOpened(vendor.id, is_stamp ? 'new pick-up' : 'pick-up'));
    dispatch(setTakeAwayId(vendor.id));
    go('Common', 'VendorDetails', {
      vendor_id: vendor.vendor_id,
      DesignType: vendor.DesignType,
      infinite_scroll_disabled: vendor.infinite_scroll_disabled,
      passedDetails: vendor,
      treasureId: vendor.treasureId,
      is_stamp,
      vendor_open_event_params: {
        'Vendor Name': vendor.name_english,
        'Vendor ID': vendor.id,
        Zone: vendor.zone_id ?? '',
        Zone_name: vendor.zone_name ?? '',
        From: 'Vendor List',
        Cluster: vendor.cluster ?? '',
        ...event,
      },
    });
  };
}

/** A heart that turns at once, through `show`, and back if the request fails. */
export function useMapFavourite(
  show: (vendorId: number, favourite: Flag) => void,
  onSent?: () => void,
) {
  const dispatch = useAppDispatch();
  const toggle = useFavourite();
  return ({id, favourite}: Vendor) =>
    void toggle({
      key: `vendor ${id}`,
      isFavourite: favourite,
      send(status) {
        const change = {vendor_id: id, platform_id: PlatformType.RESTAURANT, status};
        const sent = dispatch(addFavoriteVendorAction(change));
        show(id, status);
        onSent?.();
        return sent.unwrap().catch((error: unknown) => {
          show(id, status ? 0 : 1);
          throw error;
        });
      },
    });
}
