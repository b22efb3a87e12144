import {deviceInfo} from '@/device/deviceInfo';
import {splashBootstrap} from '@/records/routes/startUp';
import {ask} from '@/services/api/ask';
import {createRequestAction, REPEATABLE} from '@/store/createRequestAction';
import type {AppThunk, RootState} from '@/store/store';

/** What a start-up request says of the phone, and whose notices it gets. */
export const phoneOf = async ({auth, app}: RootState) => ({
  userData: {id: auth.userData.id},
  fcmToken: app.fcmToken,
  Device_id: await deviceInfo.getUniqueId(),
  ishuawei: app.isHuawei,
  ...(app.isHuawei && {device_os: 'huawei'}),
  device_type: deviceInfo.systemName,
});

const phoneOwnerAction = createRequestAction(
  'splash/phoneOwner',
  async (_: void, {getState, signal}) =>
    ask(splashBootstrap, await phoneOf(getState()), {...REPEATABLE, signal}),
);

let latest: {abort: () => void} | undefined;

/**
 * After a sign-in or a sign-out, or the phone would go on getting the former customer's notices. Nobody waits
 * for it: without a network the next start tells it.
 */
export const tellPhoneOwner = (): AppThunk => (dispatch, getState) => {
  const {app, splash} = getState();
  latest?.abort();
  // A start that is under way tells it by itself.
  if (app.fcmToken && splash.splashData.splachscreen) {
    latest = dispatch(phoneOwnerAction());
  }
};
