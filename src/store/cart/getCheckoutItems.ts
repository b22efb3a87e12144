import {deviceInfo} from '@/device/deviceInfo';
import type {CartProduct} from '@/records/cart';
import {isGcc, marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';

/** The back end reads some fields of a line from the entry and some from its `Product`. */
const orderEntry = (line: CartProduct) => ({
  ...line,
  Product: {...line, product_category: line.category_id, name: line.name_english, exclusive: 0},
  product_message: line.share_product_message,
  address_validation: 1,
  product_id: line.id,
  Quantity: line.quantity,
});

/**
 * The body that verifies the legacy cart; null while it is empty. It makes a new record each time:
 * read it when the customer goes to checkout, not while drawing.
 */
export function getCheckoutItems(state: RootState) {
  const lines = state.cart.items;
  const [first] = lines;
  if (!first) {
    return null;
  }
  const {deliveryDetails, isHuawei} = state.app;
  const {country_code, currency_code, language_id} = marketFields(state);
  const isShipping = isGcc(state);
  return {
    order_info: {
      vendor_id: first.vendor_id,
      ProductList: lines.map(orderEntry),
      order_payment_mode: 1,
      address_id: deliveryDetails?.address_id ?? null,
      address_type: 0,
      is_pre_order: 0,
      preorder_date_time: '',
      shipment_mode: isShipping,
      master_card: false,
      contactless: 0,
      delivery_type: 0,
      currency_code,
      country_code,
    },
    multi_basket: lines.some(({vendor_id}) => vendor_id !== first.vendor_id) ? 1 : 0,
    voucher_code: '',
    AppVersion: deviceInfo.appVersion,
    platform_id: first.platform_id || 1,
    vendor_id: first.vendor_id,
    language_id,
    device_os: isHuawei ? 'huawei' : deviceInfo.systemName,
    ishuawei: isHuawei,
    country_code,
    currency_code,
    latitude: isShipping ? 0 : deliveryDetails?.latitude,
    longitude: isShipping ? 0 : deliveryDetails?.longitude,
    is_odz: first.is_odz,
    reorder_vendor_id: first.vendor_id,
    cpc_id: null,
    treasure_id: first.treasureId,
  };
}
