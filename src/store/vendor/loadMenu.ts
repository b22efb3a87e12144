import type {Params} from '@/records/common';
import type {Menu, MenuTab} from '@/records/menu';
import type {MenuRequest} from '@/records/routes/menu';
import type {AppDispatch, AppThunk} from '@/store/store';
import {withVendor} from '@/utils/withVendor';

import {
  getVendorProductListForGroceryOneAction,
  getVendorProductlistForGroceryPublicProducts,
  getVendorProductListOneAction,
  getVendorProductlistPublicProducts,
} from './menuRequests';
import {type OpenMenu, setMenu} from './vendorProductlistSlice';

export type WantedMenu = MenuRequest & {
  menuParams?: Params | null;
  /** For a landing page's category, and for a menu that shows one category at a time. */
  byCategory?: {category_id?: number; num_of_cols: number};
  /** The category to show first. */
  selectedCategory?: number;
};

async function requestMenu(dispatch: AppDispatch, wanted: WantedMenu, signal?: AbortSignal) {
  const {menuParams, byCategory, selectedCategory: _, ...request} = wanted;
  if (menuParams) {
    // The stamp mark speaks to the app, not to the back end.
    const {stamps_vendor: __, ...more} = menuParams;
    const {vendor_id, platform_id} = request;
    // Caches serve many customers with one answer, so neither place nor version is sent. What else a
    // menu depends on is in the params.
    const query = {vendor_id, platform_id, ...more};
    return byCategory
      ? dispatch(
          getVendorProductlistForGroceryPublicProducts({...query, ...byCategory}, {signal}),
        ).unwrap()
      : dispatch(getVendorProductlistPublicProducts(query, {signal})).unwrap();
  }
  const {data} = await (
    byCategory
      ? dispatch(getVendorProductListForGroceryOneAction({...request, ...byCategory}, {signal}))
      : dispatch(getVendorProductListOneAction(request, {signal}))
  ).unwrap();
  return data;
}

/** Asks for a vendor's menu with the one request that suits it. */
export const fetchMenu =
  (wanted: WantedMenu, signal?: AbortSignal): AppThunk<Promise<OpenMenu>> =>
  async dispatch => {
    const answer: Menu = await requestMenu(dispatch, wanted, signal);
    const categories = answer.product_list.map(category => ({
      ...category,
      products: withVendor(category.products, wanted),
    }));
    const filled = categories.filter(({products}) => products.length > 0);
    const leads = (tab: MenuTab) => filled.some(({id}) => id === tab.id);
    return {
      product_list: categories,
      // The public menu may come without tabs, or with none that leads to products. A tab without a
      // number leads to the top, and one without products may open its sheet.
      tab_list: answer.tab_list.some(leads)
        ? answer.tab_list.filter(tab => !tab.id || tab.has_info_modal || leads(tab))
        : filled.map(({id, name_english}) => ({id, name_english})),
      filters: answer.filters,
      stamps_redeemable_products: withVendor(answer.stamps_redeemable_products, wanted),
      selectedCategory: filled.find(({id}) => id === wanted.selectedCategory)?.id,
    };
  };

/** What the customer has chosen in the held menu, as far as the new one still has it. */
const choicesOf = (held: OpenMenu, {product_list, filters}: OpenMenu) => ({
  selectedCategory: product_list.find(
    ({id, products}) => id === held.selectedCategory && products.length > 0,
  )?.id,
  selectedFilter: filters.find(({category_id}) => category_id === held.selectedFilter)?.category_id,
  selectedSortType: held.selectedSortType,
});

/** Keeps the menu under its vendor, for his page. Loaded `again`, it stays as the customer has narrowed it. */
export const loadMenu =
  (wanted: WantedMenu, signal?: AbortSignal, again = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const menu = await dispatch(fetchMenu(wanted, signal));
    const held = again ? getState().vendorProductlist.menus[wanted.vendor_id] : undefined;
    // Frozen here, the store does not walk through hundreds of products to freeze each.
    Object.freeze(menu.product_list);
    const choices = held && choicesOf(held, menu);
    dispatch(setMenu({vendor_id: wanted.vendor_id, menu: {...menu, ...choices}}));
  };
