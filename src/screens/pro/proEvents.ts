import AnalyticService from '@/services/analytics/AnalyticService';

const recorderOf =
  (screen: string) =>
  (name: string, properties: Record<string, unknown> = {}) =>
    AnalyticService.recordEvent(name, undefined, {'Screen Name': screen, ...properties});

export const recordOnLanding = recorderOf('movaro pro');
export const recordOnCheckout = recorderOf('subscription-checkout');
export const recordOnDetails = recorderOf('pro subscription details');
export const recordOnInvitation = recorderOf('pro invitation modal');
export const recordOnAccount = recorderOf('account');
