import {createStartGate} from '@/utils/startGate';

import {makers} from '../makers';
import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';
import {report} from '../outside/report';
import {type AttributionDevice, TRACKING_NOT_ASKED} from './types';

const tell = (type: string, name?: string, properties?: Record<string, unknown>) =>
  report('attribution', {type, name, properties});

const standIn: AttributionDevice = {
  start({appToken, environment, onDeferredDeeplink}) {
    tell('start', appToken, {environment});
    onOutside('link', ({is_deferred, url}) => is_deferred && onDeferredDeeplink(url));
    void launchEvent().then(
      event => event?.kind === 'link' && event.is_deferred && onDeferredDeeplink(event.url),
    );
  },
  trackEvent: (token, parameters) => tell('event', token, parameters),
  setPushToken: () => tell('push-token'),
  evaluateUrl: url => tell('link', url),
  requestTrackingAuthorization: async () => TRACKING_NOT_ASKED,
  getAdvertisingId: async () => null,
};

const service = makers.adjust?.attribution ?? standIn;
const gate = createStartGate();

/** The launch link and the push token are known before the service starts; they wait for it. */
export const attribution: AttributionDevice = {
  ...service,
  start(settings) {
    if (settings.appToken && !gate.isOpen()) {
      service.start(settings);
      gate.open();
    }
  },
  trackEvent: gate.behind(service.trackEvent),
  setPushToken: gate.behind(service.setPushToken),
  evaluateUrl: gate.behind(service.evaluateUrl),
};
