import {customList, groceryLanding, topProducts} from '@/records/routes/grocery';
import {createRouteAction} from '@/store/createRequestAction';

export const getGroceryLandingListRebrandingAction = createRouteAction('grocery', groceryLanding);

export const GetGroceryTopProducts = createRouteAction('grocery/top', topProducts);

/** One of the top lists in full. */
export const getFilterProductForPaginationAction = createRouteAction(
  'grocery/topProducts',
  topProducts,
);

export const getSuggestedProductsForTrackingScreen = createRouteAction(
  'tracking/topProducts',
  topProducts,
);

export const getBrandsProducts = createRouteAction('grocery/custom', customList);
