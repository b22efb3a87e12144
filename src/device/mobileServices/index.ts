import {deviceInfo} from '../deviceInfo';

const hasFeatureOf = (maker: string) => async () =>
  (await deviceInfo.getFeatures()).some(feature => feature.startsWith(maker));

/** Whose services an Android phone has, as its system lists them. */
export const mobileServices = {
  hasGoogle: hasFeatureOf('com.google.android.feature.'),
  hasHuawei: hasFeatureOf('com.huawei.'),
};
