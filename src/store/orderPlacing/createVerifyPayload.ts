import {PlatformType} from '@/constants/enumerations';
import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import type {Country} from '@/records/startup';
import type {UnifiedBasket, UnifiedCartItem} from '@/store/cart/unifiedCart';
import type {RootState} from '@/store/store';

export const isRidirBasket = ({platformId}: UnifiedBasket) => platformId === PlatformType.STARS;

/** Ridir baskets travel as one order, which comes last. Replies answer this list, by position. */
export function mergeStarsVendors(baskets: readonly UnifiedBasket[]): readonly UnifiedBasket[] {
  const ridir = baskets.filter(isRidirBasket);
  const [first] = ridir;
  if (!first || ridir.length === 1) {
    return baskets;
  }
  const others = baskets.filter(basket => !isRidirBasket(basket));
  return [...others, {...first, items: ridir.flatMap(({items}) => items)}];
}

export const orderLine = (line: UnifiedCartItem) => ({
  vendor_id: line.vendorId,
  name_english: line.name || line.vendorName,
  product_name: line.name,
  product_id: line.productId,
  id: line.id,
  Quantity: line.quantity,
  removeList: line.removeList,
  adonsList: line.adonsList,
  product_price: line.price,
  optionList: line.optionList,
  comments: line.comments,
  ...(line.custom_sticker && {custom_sticker: line.custom_sticker}),
  ...(line.is_redeemed_by_stamps && {is_redeemed_by_stamps: true}),
});

type Given = {
  baskets: readonly UnifiedBasket[];
  addressId?: number | null;
  latitude?: number | null;
  longitude?: number | null;
  Device_id?: string;
  /** Of each order. */
  tip_amount?: number;
  countryData?: Partial<Country> | null;
  isHuawei?: boolean;
};

/** The delivery place, market and phone, as `createVerifyPayload` takes them. */
export const verifySetting = ({app, country}: RootState): Omit<Given, 'baskets'> => ({
  addressId: app.deliveryDetails?.address_id,
  latitude: app.deliveryDetails?.latitude,
  longitude: app.deliveryDetails?.longitude,
  countryData: country.country_data,
  isHuawei: app.isHuawei,
});

/** The body that verifies several baskets at once. */
export function createVerifyPayload(given: Given) {
  const {baskets, countryData, isHuawei = false, tip_amount = 0, Device_id = ''} = given;
  const isShipping = countryData?.GCC === true;
  const currency_code = countryData?.currency_en || 'QAR';
  const country_code = (isShipping && countryData.code) || 1;
  const merged = mergeStarsVendors(baskets);
  return {
    orders: merged.map(basket => ({
      vendor_id: basket.vendorId,
      voucher_code: '',
      order_info: {
        tip_amount,
        CartComments: basket.comments,
        token_id: 0,
        address_type: 0,
        is_pre_order: 0,
        ProductList: basket.items.map(orderLine),
        preorder_date_time: '',
        order_payment_mode: null,
        master_card: false,
        shipment_mode: isShipping,
        contactless: 0,
        currency_code,
        country_code,
        address_id: given.addressId,
      },
    })),
    multi_basket: merged.length < baskets.length ? 1 : 0,
    voucher_code: '',
    AppVersion: deviceInfo.appVersion,
    platform_id: 1,
    language_id: isRTL() ? 1 : 0,
    device_os: isHuawei ? 'huawei' : deviceInfo.systemName,
    ishuawei: isHuawei,
    country_code,
    currency_code,
    longitude: isShipping ? 0 : given.longitude,
    latitude: isShipping ? 0 : given.latitude,
    is_odz: false,
    cpc_id: null,
    Device_id,
    utmParams: {},
  };
}
export type VerifyPayload = ReturnType<typeof createVerifyPayload>;
