import {HUAWEI_API_KEY} from '@/constants/buildSettings';
import {huawei} from '@/device/huawei';
import {replyText} from '@/services/api/replyText';
import {services} from '@/services/push';
import {getStore} from '@/services/storeAccess';
import {updateIsHuawei} from '@/store/app/appSlice';

const REGION = 'CN';

/** Huawei's services stand in only where Google's are missing. */
export async function hasOnlyHuawei(): Promise<boolean> {
  const {GSMHMSService} = services;
  return (
    (await GSMHMSService.hasHuaweiMobileServices()) &&
    !(await GSMHMSService.hasGoogleMobileServices())
  );
}

async function startKit(start: Promise<void>, started: string, failed: string) {
  try {
    await start;
    console.log(started);
  } catch (error) {
    console.log(failed, replyText(error, ''));
  }
}

/** Starts Huawei's map, location and places. The phone counts as Huawei even when one fails. */
export async function initAndroidLocationServiceSDK() {
  if (!(await hasOnlyHuawei())) {
    return;
  }
  if (HUAWEI_API_KEY) {
    await startKit(
      huawei.startMap(HUAWEI_API_KEY, REGION),
      'MapKit initialized',
      'MapKit initialization error:',
    );
    await startKit(
      huawei.startLocation(),
      'LocationKit initialized',
      'LocationKit initialization error:',
    );
    await startKit(
      huawei.startSites({apiKey: HUAWEI_API_KEY}),
      'Site service initialized',
      'Error initializing site service:',
    );
  }
  getStore().dispatch(updateIsHuawei(true));
}
