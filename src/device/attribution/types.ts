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
  /** A link that was tapped before the app was installed. Answers that the app has taken it. */
  onDeferredDeeplink: (link: DeferredLink) => boolean;
};

/** The answer of a customer who lets the app follow them across other apps. */
export const TRACKING_AUTHORISED = 3;
export const TRACKING_DENIED = 2;
export const TRACKING_NOT_ASKED = 0;

/** Which campaign brings customers. */
export type AttributionDevice = {
  start: (settings: AttributionSettings) => void;
  trackEvent: (token: string, parameters: Record<string, string>) => void;
  setPushToken: (token: string) => void;
  /** A link that opened the app may belong to a campaign. */
  evaluateUrl: (url: string) => void;
  /** The tracking question of iOS; gives one of the statuses above. */
  requestTrackingAuthorization: () => Promise<number>;
  /** Absent where the service notices a new status by itself. */
  checkForNewTrackingStatus?: () => void;
  getAdvertisingId: () => Promise<string | null>;
};
