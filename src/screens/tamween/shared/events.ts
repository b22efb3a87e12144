import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';

/** Records what a customer does with the ration card. Its number and PIN are in no event. */
export const recordTamween = (
  name: string,
  screen_name:
    | 'TAMWEEN_LOGIN'
    | 'TAMWEEN_PRODUCTS_SCREEN'
    | 'TAMWEEN_CART_SCREEN'
    | 'ProductSearch',
  properties: EventProperties = {},
) => AnalyticService.recordEvent(name, null, {screen_name, ...properties});
