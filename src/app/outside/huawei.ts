import {startHuaweiKits} from '@/device/huawei/kits';
import {getStore} from '@/services/storeAccess';
import {updateIsHuawei} from '@/store/app/appSlice';

/** Starts Huawei's kits on a phone without Google's services, and tells the store. */
export async function initAndroidLocationServiceSDK() {
  if (await startHuaweiKits()) {
    getStore().dispatch(updateIsHuawei(true));
  }
}
