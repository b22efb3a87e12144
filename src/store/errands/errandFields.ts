import {deviceInfo} from '@/device/deviceInfo';
import type {ErrandFields} from '@/records/routes/errands';
import {marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';

/** What every request of a buy-and-deliver errand names, with the delivery place crosswise. */
export function errandFields(state: RootState): ErrandFields {
  const {latitude = null, longitude = null} = state.app.deliveryDetails ?? {};
  return {
    ...marketFields(state, 'configured'),
    AppVersion: deviceInfo.appVersion,
    latitude: longitude,
    longitude: latitude,
  };
}
