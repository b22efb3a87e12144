import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';
import {report} from '../outside/report';

/** Where an installation came from. */
export type Attribution = Partial<
  Record<
    | 'network'
    | 'campaign'
    | 'adgroup'
    | 'creative'
    | 'clickLabel'
    | 'trackerToken'
    | 'trackerName'
    | 'adid'
    | 'costType'
    | 'costCurrency',
    string | null
  >
> & {costAmount?: number | string | null};

export type DeferredLink = string | {uri?: string; url?: string} | null;

export type AttributionSettings = {
  appToken: string;
  environment: 'production';
  logLevel: 'verbose';
  readsAdServices: boolean;
  readsIAd: boolean;
  needsCost: boolean;
  /** Seconds that the first report waits for the customer's answer about tracking. */
  consentWaitingInterval: number;
  onAttribution: (attribution?: Attribution | null) => void;
  /** A link that was tapped before the app was installed. Answers whether to open it at once. */
  onDeferredDeeplink: (link: DeferredLink) => boolean;
};

/** The answer of a customer who lets the app follow them across other apps. */
export const TRACKING_AUTHORISED = 3;
const NOT_ASKED = 0;

let isOn = false;

function tell(type: string, name?: string, properties?: Record<string, unknown>) {
  if (isOn) {
    report('attribution', {type, name, properties});
  }
}

/** Which campaign brings customers. The vendor's package belongs here. */
export const attribution = {
  start({appToken, environment, onDeferredDeeplink}: AttributionSettings) {
    if (isOn || !appToken) {
      return;
    }
    isOn = true;
    tell('start', appToken, {environment});
    onOutside('link', ({is_deferred, url}) => is_deferred && onDeferredDeeplink(url));
    void launchEvent().then(
      event => event?.kind === 'link' && event.is_deferred && onDeferredDeeplink(event.url),
    );
  },
  trackEvent: (token: string, parameters: Record<string, string>) =>
    tell('event', token, parameters),
  setPushToken: (_token: string) => tell('push-token'),
  /** A link that opened the app may belong to a campaign. */
  evaluateUrl: (url: string) => tell('link', url),
  requestTrackingAuthorization: async () => NOT_ASKED,
  checkForNewTrackingStatus: () => tell('tracking-status'),
  getAdvertisingId: async (): Promise<string | null> => null,
};
