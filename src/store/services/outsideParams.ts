// What a screen gets when a link or notice names its route, or null when it may not open. The values
// were checked when the request came in; a field that is not named here reaches no screen.

import {ServiceType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';

import {canOpen} from './serviceGates';

type Given = Record<string, unknown>;

/** The screen opens without params. */
export const bare = () => undefined;

export const listing = ({platform_id}: Given) =>
  typeof platform_id === 'number' ? {platform_id} : undefined;

export const search = ({value}: Given) => (typeof value === 'string' ? {value} : null);

export const takeawayMap = ({is_stamp}: Given) => ({is_stamp: is_stamp === true});

export const hotels = () => (canOpen(ServiceType.HOTELS) ? undefined : null);

export const travel = ({service_type}: Given) => {
  const serviceType =
    service_type === ServiceType.FLIGHTS ? ServiceType.FLIGHTS : ServiceType.HOSPITALITY;
  return canOpen(serviceType) ? ({serviceType, entrySource: 'push_notification'} as const) : null;
};

/** The same, for a link that names the stack alone. */
export const travelStack = (given: Given) => {
  const params = travel(given);
  return params && ({screen: 'HospitalitySearchScreen', params} as const);
};

export const prime = () => (AnalyticService.isFeatureEnabled('prime') ? undefined : null);

export const wallet = ({from_push}: Given) =>
  from_push === true ? {from_push} : {from_deeplink: true};
