import {topProducts} from '@/records/routes/grocery';
import {createRouteAction} from '@/store/createRequestAction';

export const GetGroceryTopProducts = createRouteAction('grocery/top', topProducts);
