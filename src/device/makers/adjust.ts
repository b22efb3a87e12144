import {getAdvertisingId, requestTrackingPermissionsAsync} from 'expo-tracking-transparency';
import {Adjust, AdjustConfig, AdjustDeeplink, AdjustEvent} from 'react-native-adjust';

import {type AttributionDevice, TRACKING_AUTHORISED, TRACKING_DENIED} from '../attribution/types';
import {inTurn} from '../permissions/inTurn';
import {whenActive} from '../permissions/whenActive';

export const attribution: AttributionDevice = {
  start(settings) {
    const config = new AdjustConfig(settings.appToken, settings.environment);
    config.setLogLevel(AdjustConfig.LogLevelVerbose);
    if (!settings.readsAdServices) {
      config.disableAdServices();
    }
    if (settings.needsCost) {
      config.enableCostDataInAttribution();
    }
    config.setAttConsentWaitingInterval(settings.consentWaitingInterval);
    // The attribution itself no longer names the installation.
    config.setAttributionCallback(given =>
      Adjust.getAdid(adid => settings.onAttribution({...given, adid})),
    );
    // The app opens the link; opened by the package too, it would arrive twice.
    config.disableDeferredDeeplinkOpening();
    config.setDeferredDeeplinkCallback(({deeplink}) => settings.onDeferredDeeplink(deeplink));
    Adjust.initSdk(config);
  },
  trackEvent(token, parameters) {
    const event = new AdjustEvent(token);
    Object.entries(parameters).forEach(([name, value]) => event.addCallbackParameter(name, value));
    Adjust.trackEvent(event);
  },
  setPushToken: token => Adjust.setPushToken(token),
  evaluateUrl: url => Adjust.processDeeplink(new AdjustDeeplink(url)),
  requestTrackingAuthorization: () =>
    inTurn(async () => {
      await whenActive();
      const {granted} = await requestTrackingPermissionsAsync();
      return granted ? TRACKING_AUTHORISED : TRACKING_DENIED;
    }),
  getAdvertisingId: async () => getAdvertisingId(),
};
