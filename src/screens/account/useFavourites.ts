import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {useFavourite} from '@/shop/useFavourite';
import {marketFields} from '@/store/country/market';
import {
  getFavouritesAction,
  updateFavoiritesOfProductAction,
  updateFavoiritesOfVendorAction,
} from '@/store/favourites/favouritesRequests';
import {selectFavourites, selectVendorsAdded} from '@/store/favourites/favouritesSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {useOpenFavourite} from './useOpenFavourite';

/** The page shows the whole list at once. */
const ALL = {start: 0, end: 1000};
/** Removals name the first vertical, whatever the favourite belongs to. */
const REMOVAL_PLATFORM = 1;

/** The customer's favourite vendors and products, the latest first, and what a tap does with them. */
export function useFavourites() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const toggle = useFavourite();
  const handlePress = useOpenFavourite();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {favourites, products} = useAppSelector(selectFavourites);
  const added = useAppSelector(selectVendorsAdded);

  async function load(signal: AbortSignal) {
    if (isLogin) {
      const state = readState();
      const {country_code, currency_code} = marketFields(state);
      const body = {...ALL, platform_id: state.platform.platform_id, country_code, currency_code};
      await dispatch(getFavouritesAction(body, {signal})).unwrap();
    }
  }
  const loading = useLoad(load, [isLogin, added]);
  useRefreshAfterAbsence(load, loading.status === 'ready');

  const removal = () =>
    ({...marketFields(readState()), platform_id: REMOVAL_PLATFORM, status: 0}) as const;

  return {
    ...loading,
    vendors: [...favourites].reverse(),
    products: [...products].reverse(),
    openVendor: (vendor: Vendor) => handlePress(vendor, true),
    openProduct: (product: Product) => handlePress(product, false),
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
