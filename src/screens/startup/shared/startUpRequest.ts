import {deviceInfo} from '@/device/deviceInfo';
import {readInitialInfo} from '@/services/api/initialInfo';
import {type SplashData, splashScreenAction} from '@/store/splash/splashRequests';
import type {AppStore} from '@/store/store';

import type {StartPosition} from '../findPosition';

/** A back end that has not answered by then counts as down. */
const PATIENCE_MS = 20_000;

/** Asks the back end for everything this run goes by. Rejects when it refuses or stays silent. */
export async function askForStartUp(store: AppStore, position: StartPosition): Promise<SplashData> {
  const {auth, app, services} = store.getState();
  const request = store.dispatch(
    splashScreenAction({
      ...(await readInitialInfo()),
      ...position,
      userData: {id: auth.userData.id},
      fcmToken: app.fcmToken,
      Device_id: await deviceInfo.getUniqueId(),
      ishuawei: app.isHuawei,
      ...(app.isHuawei && {device_os: 'huawei'}),
      device_type: deviceInfo.systemName,
      utmParams: services.utmParams,
    }),
  );
  const limit = setTimeout(() => request.abort(), PATIENCE_MS);
  return request.unwrap().finally(() => clearTimeout(limit));
}
