import {huaweiKitsStarted} from '@/device/huawei/kits';
import {readHuaweiPosition, refreshHuaweiPosition} from '@/device/huawei/position';
import {askPermission, readPosition} from '@/device/position';
import type {Point} from '@/records/common';
import {setCurrentLocationOnlyForFirstLoad, setLocationPermission} from '@/store/app/appSlice';
import {hasPlace} from '@/store/app/deliveryPoint';
import {launchMark} from '@/store/splash/launchMark';
import type {AppStore} from '@/store/store';
import {wait} from '@/utils/wait';

const ATTEMPTS = 3;
const FIRST_TIMEOUT_MS = 1000;
/** The time that Huawei's kit gets to find the phone. */
const HUAWEI_PAUSE_MS = 2000;
/** For a browser's question, which leaves the page in sight. The map asks again, if it comes to that. */
const ANSWER_MS = 5000;

/** Where the start-up request says the phone is, and the place it was read from. */
export type StartPosition = {
  latitude: number | null;
  longitude: number | null;
  location_id?: number | null;
};

const readStandard = (attempt: number) => readPosition('start', attempt * FIRST_TIMEOUT_MS);

async function readHuawei(attempt: number): Promise<Point> {
  if (attempt > 1) {
    await refreshHuaweiPosition();
    await wait(HUAWEI_PAUSE_MS);
  }
  return readHuaweiPosition();
}

async function readWithPatience(isHuawei: boolean): Promise<Point | undefined> {
  const read = isHuawei ? readHuawei : readStandard;
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    try {
      return await read(attempt);
    } catch {
      // Each attempt has more time than the last one.
    }
  }
  return undefined;
}

/**
 * The position this start goes by: the phone's own, else the stored delivery point. Nothing when the
 * app knows neither.
 */
export async function GetLoadingDetails(
  store: Pick<AppStore, 'dispatch' | 'getState'>,
): Promise<StartPosition | undefined> {
  const granted = await askPermission({patienceMs: ANSWER_MS});
  launchMark(`permission resolved (granted=${granted})`);
  store.dispatch(setLocationPermission(granted));

  const isHuawei = await huaweiKitsStarted();
  const point = granted ? await readWithPatience(isHuawei) : undefined;
  if (point) {
    launchMark('GPS resolved');
    store.dispatch(setCurrentLocationOnlyForFirstLoad(point));
    return point;
  }
  const stored = store.getState().app.deliveryDetails;
  if (!stored || !hasPlace(store.getState())) {
    return undefined;
  }
  const {latitude, longitude, location_id} = stored;
  return {latitude, longitude, location_id};
}
