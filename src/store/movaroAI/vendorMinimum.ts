import {vendorsDetail} from '@/records/routes/vendorPage';
import {createRouteAction} from '@/store/createRequestAction';

/** Asks for a vendor without touching the vendor page that may be open beneath the chat. */
export const getVendorMinimumAction = createRouteAction('movaroAI/vendorMinimum', vendorsDetail);
