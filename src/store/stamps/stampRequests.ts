import {customerStamps} from '@/records/routes/stamps';
import {createRouteAction} from '@/store/createRequestAction';

export const getCustomerStampsAction = createRouteAction('stamps/list', customerStamps);
