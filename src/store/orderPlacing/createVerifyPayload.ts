import {deviceInfo} from '@/device/deviceInfo';
import type {CartBasket} from '@/records/cart';
import {isGcc, marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';

/** The body that verifies several baskets at once, for the present delivery place and market. */
export function createVerifyPayload(
  state: RootState,
  {baskets, Device_id}: {baskets: readonly CartBasket[]; Device_id: string},
) {
  const {deliveryDetails, isHuawei} = state.app;
  const {country_code, currency_code, language_id} = marketFields(state);
  const isShipping = isGcc(state);
  const orders = baskets.map(({vendor_id}) => {
    const order_info = {
      vendor_id,
      order_payment_mode: 1,
      address_id: deliveryDetails?.address_id ?? null,
      address_type: 0,
      shipment_mode: isShipping,
      currency_code,
      country_code,
    };
    return {vendor_id, voucher_code: '', order_info};
  });
  return {
    orders,
    multi_basket: 0,
    voucher_code: '',
    AppVersion: deviceInfo.appVersion,
    platform_id: 1,
    language_id,
    device_os: isHuawei ? 'huawei' : deviceInfo.systemName,
    ishuawei: isHuawei,
    country_code,
    currency_code,
    latitude: isShipping ? 0 : deliveryDetails?.latitude,
    longitude: isShipping ? 0 : deliveryDetails?.longitude,
    is_odz: false,
    cpc_id: null,
    Device_id,
    utmParams: {},
  };
}
