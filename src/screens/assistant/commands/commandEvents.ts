import type {CartProduct} from '@/records/cart';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {getMultiCartCommonProps} from '@/store/multiCart/cartEvents';
import type {RootState} from '@/store/store';

import {type ChatProduct, getProductPlatformId} from './looseProduct';

/** What a command of the assistant has done to the customer's app. */
export const recordCommand = (name: string, properties: EventProperties) =>
  AnalyticService.recordEvent(name, null, {Screen: 'MovaroAI', ...properties});

/** A change of the carts. Ask for `state` after it: the event tells what they hold now. */
export function recordCartCommand(
  name: string,
  item: ChatProduct | CartProduct,
  state: RootState,
  properties: EventProperties,
) {
  const usual = {
    'Screen Name': 'Movaro AI',
    'Vendor Name': item.vendor_name ?? '',
    'Vendor ID': item.vendor_id,
    Name: item.name_english || item.name || '',
    'Product id': item.product_id ?? item.id,
    Price: item.product_price ?? '',
    platform_id: getProductPlatformId(item),
  };
  AnalyticService.recordEvent(
    name,
    null,
    {...usual, ...properties, ...getMultiCartCommonProps(state)},
    {sendToFirebase: false},
  );
}
