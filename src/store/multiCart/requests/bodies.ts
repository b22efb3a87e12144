// Only for the requests of this folder, which no screen uses.
import {PlatformType} from '@/constants/enumerations';
import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import type {CartBasket, CartProduct} from '@/records/cart';
import {sumOf} from '@/store/cart/lines';
import {marketFields} from '@/store/country/market';
import {isRidir, joinLines} from '@/store/multiCart/baskets';
import type {RootState} from '@/store/store';

export async function getCommonApiData(state: RootState) {
  const {deliveryDetails, isHuawei} = state.app;
  const {country_code, currency_code} = marketFields(state, 'record');
  return {
    address_id: String(deliveryDetails?.address_id ?? 0),
    latitude: String(deliveryDetails?.latitude ?? 0),
    longitude: String(deliveryDetails?.longitude ?? 0),
    country_code,
    currency_code,
    language_id: isRTL() ? 1 : 0,
    device_os: isHuawei ? 'huawei' : deviceInfo.systemName,
    AppVersion: deviceInfo.appVersion,
    Device_id: await deviceInfo.getUniqueId(),
    ishuawei: isHuawei,
  };
}
type Common = Awaited<ReturnType<typeof getCommonApiData>>;

const formatProductForApi = (line: CartProduct) => ({
  id: line.product_id,
  product_id: line.product_id,
  vendor_id: line.vendor_id,
  name_english: line.name,
  product_name: line.name,
  Quantity: line.quantity,
  product_price: line.product_price,
  adonsList: line.adonsList,
  removeList: line.removeList,
  optionList: line.optionList,
  comments: line.comments,
  ...(line.custom_sticker && {custom_sticker: line.custom_sticker}),
  ...(line.is_redeemed_by_stamps && {is_redeemed_by_stamps: true}),
});

const orderInfo = (basket: CartBasket, {currency_code, country_code, address_id}: Common) => ({
  tip_amount: 0,
  CartComments: basket.comments,
  token_id: 0,
  address_type: 0,
  is_pre_order: basket.is_scheduled ? 1 : 0,
  ProductList: basket.items.map(formatProductForApi),
  preorder_date_time: basket.scheduled_time ?? '',
  order_payment_mode: null,
  master_card: false,
  shipment_mode: false,
  contactless: 0,
  currency_code,
  country_code,
  address_id,
});

export const formatBasketForVerify = (basket: CartBasket, common: Common) => ({
  order_info: orderInfo(basket, common),
  vendor_id: basket.vendor_id,
  voucher_code: '',
});

export const formatBasketForPlaceOrder = (basket: CartBasket, common: Common, mode: number) => ({
  ...orderInfo(basket, common),
  order_payment_mode: mode,
  vendor_id: basket.vendor_id,
});

/** Ridir baskets travel as one order, which comes last. */
export function mergeStarsBaskets(baskets: CartBasket[]): CartBasket[] {
  const ridir = baskets.filter(isRidir);
  const [first] = ridir;
  if (!first || ridir.length === 1) {
    return baskets;
  }
  const merged = {
    ...first,
    items: joinLines(ridir),
    subtotal: sumOf(ridir, basket => basket.subtotal),
    total: sumOf(ridir, basket => basket.total),
    item_count: sumOf(ridir, basket => basket.item_count),
  };
  return [...baskets.filter(basket => !isRidir(basket)), merged];
}

/** The baskets that an order of the merged list stands for. */
export const basketsOfOrder = (order: CartBasket, sent: CartBasket[]) =>
  isRidir(order) ? sent.filter(isRidir) : [order];

/** What verifying and placing both say of the baskets as a whole. */
export function bodyFields(state: RootState, baskets: CartBasket[], common: Common) {
  const {address_id: _, latitude: __, longitude: ___, ...phoneAndMarket} = common;
  return {
    ...phoneAndMarket,
    multi_basket: mergeStarsBaskets(baskets).length < baskets.length ? 1 : 0,
    voucher_code: '',
    platform_id: baskets[0]?.platform_id ?? PlatformType.GROCERY,
    is_odz: state.app.deliveryDetails?.is_odz ?? false,
  };
}
