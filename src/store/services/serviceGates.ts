import {ServiceType} from '@/constants/enumerations';
import type {StartUp} from '@/records/startup';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';

/** Services that the operator switches on by a flag and by the start-up data. */
export const GATES: Partial<Record<number, {flag: string; switch: keyof StartUp}>> = {
  [ServiceType.HOTELS]: {flag: 'hotels', switch: 'hotels_enabled'},
  [ServiceType.HOSPITALITY]: {flag: 'hospitality', switch: 'hospitality_enabled'},
  [ServiceType.FLIGHTS]: {flag: 'flights', switch: 'flights_enabled'},
};

/** Whether a service may be offered at all. */
export function canOpen(serviceType: number): boolean {
  const gate = GATES[serviceType];
  return (
    !gate ||
    (Boolean(getStore().getState().splash.splashData[gate.switch]) &&
      AnalyticService.isFeatureEnabled(gate.flag))
  );
}
