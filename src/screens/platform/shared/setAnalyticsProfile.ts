import {deviceInfo} from '@/device/deviceInfo';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {AppThunk} from '@/store/store';

/** What home and the landings tell of the customer's phone when they load. */
export const setAnalyticsProfile: AppThunk = (_, getState) => {
  const {app, auth} = getState();
  const {country_mobile_code, mobile_number = ''} = auth.userData;
  AnalyticService.profileSet({
    AppVersion: deviceInfo.appVersion,
    DeviceOS: deviceInfo.systemName,
    Ishuawei: app.isHuawei ? 'Yes' : 'No',
    Mobile: country_mobile_code ? `${country_mobile_code}${mobile_number}` : '',
  });
};
