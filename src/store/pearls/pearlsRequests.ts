import {loyaltyLandingGet} from '@/records/routes/pearls';
import {createRouteAction} from '@/store/createRequestAction';

export const movaroPearlsLandingAction = createRouteAction('pearls/landing', loyaltyLandingGet);
