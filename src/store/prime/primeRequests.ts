import {chefRoute, primeVendorsRoute} from '@/records/routes/prime';
import {createRouteAction} from '@/store/createRequestAction';

export const getPrimeVendors = createRouteAction('prime/vendorLists', primeVendorsRoute);
export const getPrimeChefDetailsAction = createRouteAction('prime/chefDetails', chefRoute);
