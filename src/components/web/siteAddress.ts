import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {isRTL} from '@/device/direction';

/** A page of the operator's public web site, in the customer's language. */
export const siteAddress = (page: string) =>
  `${SERVICE_HOSTS.site}${isRTL() ? 'ar' : 'en'}/${page}`;
