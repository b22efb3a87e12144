import {myAddressGet} from '@/records/routes/addresses';
import {createRouteAction} from '@/store/createRequestAction';

export const getMyaddressAction = createRouteAction('home/myAddress', myAddressGet);
