import {vendorLanding, vendorsDetail, vendorShare} from '@/records/routes/vendorPage';
import {createRouteAction} from '@/store/createRequestAction';

/** The cart partition keeps the vendor and its labels; the treasure partition its levels. */
export const getVendorDetailsAction = createRouteAction('vendor/details', vendorsDetail);

export const getVendorLandingPublicSectionsAction = createRouteAction(
  'vendor/landingPublicSections',
  vendorLanding,
);

export const ShareVendorAction = createRouteAction('vendor/shares', vendorShare);
