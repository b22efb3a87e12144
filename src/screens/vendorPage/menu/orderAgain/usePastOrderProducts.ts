import {VendorDesign} from '@/constants/enumerations';
import {useLoad} from '@/hooks/useLoad';
import type {MenuCategory} from '@/records/menu';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {getPastOrderDetailsAction} from '@/store/vendor/menuRequests';
import {getPastOrderProductIds, getProductList} from '@/store/vendor/menuSelectors';

/** In the order of the history, each once, and only those that the menu still has. */
function pastOrderProducts(entries: {id: number}[], categories: MenuCategory[]) {
  const menu = entries.length > 0 ? categories.flatMap(({products}) => products) : [];
  const ids = [...new Set(entries.map(({id}) => id))];
  return ids.flatMap(id => menu.find(product => product.id === id) ?? []);
}

/** What the customer has ordered here before. When the request fails, nothing is offered. */
export function usePastOrderProducts() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const vendor_id = useRouteVendorId();
  const params = useVendorParams();
  const {hasIDFilterEnabled} = useAnimatedList();
  const vendor = useAppSelector(state => selectVendorDetailsOf(state, vendor_id));
  const isLogin = useAppSelector(state => state.auth.isLogin);
  // Links and banners leave the design out of the route.
  const hasMenuDesign = (params.DesignType ?? vendor?.DesignType) === VendorDesign.MENU;
  const isDue = vendor !== undefined && hasMenuDesign && isLogin && !hasIDFilterEnabled;

  useLoad(
    async signal => {
      if (isDue) {
        const {platform_id} = readState().platform;
        const asked = {vendor_id, platform_id, treasureId: vendor.treasureId ?? null};
        await dispatch(getPastOrderDetailsAction(asked, {signal})).unwrap();
      }
    },
    [vendor_id, isDue],
  );

  const entries = useAppSelector(state => getPastOrderProductIds(state, vendor_id));
  const categories = useAppSelector(state => getProductList(state, vendor_id));
  return hasIDFilterEnabled ? [] : pastOrderProducts(entries, categories);
}
