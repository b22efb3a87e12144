import {orderAgainList} from '@/records/routes/home';
import {createRouteAction} from '@/store/createRequestAction';

/** Fills the "Order again" rows, and says whether the last order waits for its rating. */
export const getOrderAgainAction = createRouteAction('home/getReorderAction', orderAgainList);

/** The same orders anew, without asking for the last one's rating. */
export const GetReordersList = createRouteAction('home/reorderList', orderAgainList);
