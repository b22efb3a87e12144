import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {openVendor} from '@/screens/vendorPage/shared/openVendor';
import {getStore} from '@/services/storeAccess';
import {marketFields} from '@/store/country/market';
import {
  getFavouritesAction,
  updateFavoiritesOfProductAction,
  updateFavoiritesOfVendorAction,
} from '@/store/favourites/favouritesRequests';
import {selectFavourites} from '@/store/favourites/favouritesSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {useFavourite} from './shared/useFavourite';
import {useLoad} from '@/hooks/useLoad';

/** Old accounts have many. */
const ALL = {start: 0, end: 1000};
/** Removals name the first vertical, whatever the favourite belongs to. */
const REMOVAL_PLATFORM = 1;

type Entry = Vendor | (Product & {busy_by_min?: string});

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

export function useFavourites() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const toggle = useFavourite();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {favourites, products} = useAppSelector(selectFavourites);
  const loading = useLoad(async () => {
    const state = getStore().getState();
    // This list goes by the market that is named here, not by the one the clients add.
    const {country_code, currency_code} = marketFields(state);
    const {platform_id} = state.platform;
    const request = {...ALL, platform_id, country_code, currency_code};
    return isLogin && dispatch(getFavouritesAction(request)).unwrap();
  }, isLogin);

  const removal = () => ({
    ...marketFields(getStore().getState()),
    platform_id: REMOVAL_PLATFORM,
    status: 0 as const,
  });

  const open = (entry: Entry, product?: Product) => {
    const vendor = {...entry, vendor_id: entry.vendor_id ?? entry.id};
    openVendor(go, vendor, openEvent(entry), {
      category_id: entry.category_id,
      treasureId: entry.treasureId,
      infinite_scroll_disabled: entry.infinite_scroll_disabled ?? false,
      // The menu opens on it.
      ...(product && {item: product}),
    });
  };

  /** Whoever orders from a busy or closed vendor should know. */
  const handlePress = (entry: Entry, product?: Product) => {
    haptic('impactLight');
    const isBusy = entry.busy_by_min !== '0';
    if (!isBusy && entry.open === 1) {
      open(entry, product);
      return;
    }
    const reason = isBusy
      ? text('busy_alert_message', ' is busy at the moment.')
      : text('closed_alert_message', ' is closed at the moment.');
    showSystemAlert({
      title: text('busy_and_closed_alert_title', 'Just so you know'),
      message: `${entry.vendor_name}${reason}`,
      buttons: [
        {text: text('CANCEL', 'Cancel'), style: 'cancel'},
        {
          text: text('busy_and_closed_CONTINUE_alert_button_title', 'Continue'),
          onPress: () => open(entry, product),
        },
      ],
      cancellable: true,
    });
  };

  return {
    ...loading,
    // The latest first.
    vendors: [...favourites].reverse(),
    products: [...products].reverse(),
    openVendor: (vendor: Vendor) => handlePress(vendor),
    openProduct: (product: Product) => handlePress(product, product),
    removeVendor: ({id}: Vendor) =>
      toggle({
        key: `vendor ${id}`,
        isFavourite: true,
        send: () =>
          dispatch(updateFavoiritesOfVendorAction({...removal(), vendor_id: id})).unwrap(),
      }),
    removeProduct: ({id}: Product) =>
      toggle({
        key: `product ${id}`,
        isFavourite: true,
        send: () =>
          dispatch(updateFavoiritesOfProductAction({...removal(), product_id: id})).unwrap(),
      }),
  };
}
