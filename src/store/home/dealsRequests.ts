import {dealsGet} from '@/records/routes/deals';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

export const getDealsProductsAction = createRouteAction('home/products_deals', dealsGet);
export const getMoreDealsProductsAction = createRouteAction(
  'home/more_products_deals',
  dealsGet,
  REPEATABLE,
);
