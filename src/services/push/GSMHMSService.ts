import {mobileServices} from '@/device/mobileServices';

/** Which maker's services the phone has. */
const GSMHMSService = {
  hasGoogleMobileServices: () => mobileServices.hasGoogle(),
  hasHuaweiMobileServices: () => mobileServices.hasHuawei(),
};
export default GSMHMSService;
