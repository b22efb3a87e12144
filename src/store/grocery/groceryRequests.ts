import type {BodyOf} from '@/records/route';
import {customList, groceryLanding, topProducts} from '@/records/routes/grocery';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

export const getGroceryLandingListRebrandingAction = createRouteAction('grocery', groceryLanding);

export const GetGroceryTopProducts = createRouteAction('grocery/top', topProducts);

/** One of the top lists in full. */
export const getFilterProductForPaginationAction = createRouteAction(
  'grocery/topProducts',
  topProducts,
);

export const getSuggestedProductsForTrackingScreen = createRequestAction(
  'tracking/topProducts',
  async (body: BodyOf<typeof topProducts>, {signal}) =>
    (await ask(topProducts, body, {signal})).data,
);

export const getBrandsProducts = createRouteAction('grocery/custom', customList);
