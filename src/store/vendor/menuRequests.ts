import type {Params} from '@/records/common';
import type {Menu} from '@/records/menu';
import type {BodyOf} from '@/records/route';
import {
  type MenuRequest,
  productCategory,
  productList,
  publicProducts,
  vendorHistory,
} from '@/records/routes/menu';
import {cartSuggestions} from '@/records/routes/productDetails';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

export const getVendorProductListOneAction = createRequestAction(
  'vendor/productlist',
  ({vendor_id, platform_id, treasure_id, is_odz}: MenuRequest, {signal}) =>
    ask(productList, {vendor_id, platform_id, treasure_id, is_odz}, {signal}),
);

export const getVendorProductlistPublicProducts = createRequestAction(
  'vendor/productlistPublicProducts',
  async (query: Params, {signal}): Promise<Menu> =>
    (await ask(publicProducts, query, {signal})).data,
);

export const getVendorProductListForGroceryOneAction = createRequestAction(
  'vendor/productlistGrocery',
  async (body: BodyOf<typeof productCategory>, {signal}) => ({
    ...(await ask(productCategory, body, {signal})),
    num_of_cols: body.num_of_cols,
  }),
);

export const getVendorProductlistForGroceryPublicProducts = createRequestAction(
  'vendor/productlistGroceryPublicProducts',
  async ({num_of_cols, ...query}: Params & {num_of_cols?: number}, {signal}) => ({
    ...(await ask(publicProducts, query, {signal})).data,
    num_of_cols,
  }),
);

export const getPastOrderDetailsAction = createRouteAction(
  'vendor/pastOrderDetails',
  vendorHistory,
);

/** No screen uses it. */
export const getSuggestionsAction = createRouteAction('cart/suggestionlist', cartSuggestions);

/** False until the experiments have loaded. Screens follow the flag with `useExperiment`. No screen uses it. */
export const checkTakeawayFeatureFlagAction = createRequestAction(
  'vendor/checkTakeawayFeatureFlag',
  () => AnalyticService.isFeatureEnabled('takeaway'),
);
