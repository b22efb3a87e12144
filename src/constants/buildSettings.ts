/**
 * What a build is made with. A new setting is one line here, through `required` or `optional`, and one
 * in `.env.example`, in the section of the same name. Metro replaces only variables written out in full.
 */
const operatorHost = process.env.EXPO_PUBLIC_CUSTOMER_API;
export const IS_OPERATOR_BUILD = Boolean(operatorHost);

/** An operator's build does not start without it (`scripts/settings.js`); a developer build has `local`. */
const required = (value: string | undefined, local: string) => value || (operatorHost ? '' : local);

/** Empty switches its service off. Only a developer build that does not name it has `local`. */
const optional = (value: string | undefined, local = '') => value ?? (operatorHost ? '' : local);

const listOf = (text: string) => text.split(',').flatMap(entry => entry.trim() || []);

/* oxlint-disable no-restricted-globals -- asked for before they are used */
/** A browser remembers the endpoint that a tester has chosen, and with it a world of the local back end. */
const chosenWorld =
  operatorHost || typeof localStorage === 'undefined'
    ? undefined
    : /^.*\/w\/[^/]+\//.exec(localStorage.getItem('baseURL') ?? '')?.[0];

/** Without an operator's host the local back end answers for every service, from one address. */
const localBackEnd =
  chosenWorld ||
  process.env.EXPO_PUBLIC_BACK_END ||
  (typeof document === 'undefined'
    ? 'http://localhost:4010/w/default/'
    : `${document.location.origin}/w/default/`);
/* oxlint-enable no-restricted-globals */

/** Shows testers what the app sends, and reaches it from outside. An operator's build has none. */
export const BACK_END_PAGE = operatorHost ? '' : localBackEnd;

export const KeyConstants = {
  /** Testers may choose endpoints, and the developer ribbon shows. */
  IS_DEV_MODE: process.env.EXPO_PUBLIC_DEV_MODE
    ? process.env.EXPO_PUBLIC_DEV_MODE === '1'
    : !operatorHost,
};

export const CUSTOMER_API = operatorHost || `${localBackEnd}api/`;
export const PUBLIC_API = required(process.env.EXPO_PUBLIC_PUBLIC_API, CUSTOMER_API);
export const GO_API = required(process.env.EXPO_PUBLIC_GO_API, `${localBackEnd}go/`);
/** The rides address of developer builds until a tester chooses one. */
export const GO_STAGING_API = optional(process.env.EXPO_PUBLIC_GO_STAGING_API) || GO_API;
export const DEV_ENDPOINTS_URL = optional(
  process.env.EXPO_PUBLIC_DEV_ENDPOINTS,
  `${localBackEnd}api/customer/dev/endpoints`,
);

const supportChatApi = required(
  process.env.EXPO_PUBLIC_SUPPORT_CHAT_API,
  `${localBackEnd}support/api/`,
);
export const SUPPORT_CHAT_API = {
  production: supportChatApi,
  qa: optional(process.env.EXPO_PUBLIC_SUPPORT_CHAT_QA_API) || supportChatApi,
};
/** The options of the support chat's own cloud project, as JSON. */
export const CHAT_APP_OPTIONS = optional(process.env.EXPO_PUBLIC_CHAT_APP_OPTIONS);

const assistantApi = optional(process.env.EXPO_PUBLIC_CHAT_DOMAIN, `${localBackEnd}assistant/api`);
/** The assistant's conversations, ending in /api. */
export const ASSISTANT_API = {
  production: assistantApi,
  staging: optional(process.env.EXPO_PUBLIC_CHAT_DOMAIN_QA) || assistantApi,
};

/** The assistant's voice. Without it the assistant only writes, or reads its answers out. */
export const AI_AGENT_URL = optional(process.env.EXPO_PUBLIC_AI_AGENT_URL, `${localBackEnd}agent/`);
/** Public servers that tell a phone its own address, so that a call finds its way. */
export const STUN_SERVERS = listOf(
  optional(process.env.EXPO_PUBLIC_STUN_SERVERS) ||
    'stun:stun.l.google.com:19302,stun:stun1.l.google.com:19302,stun:stun.cloudflare.com:3478',
);
/** Checks the scripts in the assistant's answers: the modulus of an RSA key. Empty runs none. */
export const ASSISTANT_SCRIPT_KEY = optional(process.env.EXPO_PUBLIC_ASSISTANT_SCRIPT_KEY);

const graphQl = required(process.env.EXPO_PUBLIC_GRAPHQL, `${localBackEnd}live`);
export const GRAPHQL_ENDPOINTS = {
  production: graphQl,
  staging: optional(process.env.EXPO_PUBLIC_GRAPHQL_STAGING) || graphQl,
};

/** The GraphQL service takes one fixed token of four characters from everybody. */
export const LIVE_TOKEN = optional(process.env.EXPO_PUBLIC_LIVE_TOKEN) || 'live';

/** Addresses of the services that have no client of their own; each ends in a slash. */
export const SERVICE_HOSTS = {
  /** Countries file and other static content. */
  static: required(process.env.EXPO_PUBLIC_STATIC_HOST, `${localBackEnd}static/`),
  /** The operator's web pages, followed by "en" or "ar". */
  site: required(process.env.EXPO_PUBLIC_SITE_HOST, `${localBackEnd}site/`),
  /** Opens a chat in the messenger; a phone number follows. */
  whatsApp: optional(process.env.EXPO_PUBLIC_WHATSAPP_HOST) || 'https://wa.me/',
  /** Places, addresses and the map of the browser. */
  maps: required(process.env.EXPO_PUBLIC_MAPS_HOST, `${localBackEnd}maps/`),
  /** Names of points for Huawei phones, and the town around any phone. */
  sites: optional(process.env.EXPO_PUBLIC_SITES_HOST, `${localBackEnd}maps/`),
  /** Feature flags of a build without the analytics package. */
  flags: optional(process.env.EXPO_PUBLIC_FLAGS_HOST, `${localBackEnd}flags/`),
  /** Live documents of a build without the cloud store's package; a socket, so without the slash. */
  documents: optional(process.env.EXPO_PUBLIC_DOCUMENTS_HOST, `${localBackEnd}documents`),
  /** The laundry partner's web application. */
  laundry: optional(process.env.EXPO_PUBLIC_LAUNDRY_HOST, `${localBackEnd}laundry/`),
  /** Where the stand-ins for phone services report and listen. */
  outside: optional(process.env.EXPO_PUBLIC_OUTSIDE_HOST, `${localBackEnd}outside/`),
};

/** Bearer token of a customer who has not signed in. */
export const GUEST_TOKEN = required(process.env.EXPO_PUBLIC_GUEST_TOKEN, 't-guest');

/** Both must equal the back end's. */
export const PROFILE_PACK_ENC_SECRET = required(
  process.env.EXPO_PUBLIC_PROFILE_PACK_SECRET,
  'bG9jYWwtYmFjay1lbmQtcHJvZmlsZS1wYWNrLWtleSE=',
);
export const PROFILE_PACK_LABEL_PREFIX = required(
  process.env.EXPO_PUBLIC_PROFILE_PACK_LABEL,
  'profile-pack-key-v1:',
);

/** Seals the app's mark for SMS codes; 88 characters. Must equal the back end's. */
export const SIGN_IN_PASS_PHRASE = required(
  process.env.EXPO_PUBLIC_SIGN_IN_PASS_PHRASE,
  'bG9jYWwtYmFjay1lbmQtc2lnbi1pbi1wYXNzLXBocmFzZS1sb2NhbC1iYWNrLWVuZC1zaWduLWluLXBhc3MtIQ==',
);

/** The back end asks for a password that no customer ever types. */
export const REGISTRATION_PASSWORD = required(
  process.env.EXPO_PUBLIC_REGISTRATION_PASSWORD,
  'Kelvadi1',
);

/** The card vault of the payment gateway. Only a developer build ever takes the test key. */
export const CARD_VAULT = {
  host: required(process.env.EXPO_PUBLIC_VAULT_HOST, `${localBackEnd}vault/`),
  orders: required(process.env.EXPO_PUBLIC_VAULT_KEY, 'pk_live_localOrders'),
  rides: required(process.env.EXPO_PUBLIC_VAULT_KEY_RIDES, 'pk_live_localRides'),
  test: optional(process.env.EXPO_PUBLIC_VAULT_KEY_TEST, 'pk_test_local'),
};

/** Names this app to the laundry partner. */
export const LAUNDRY_SERVICE_KEY = optional(
  process.env.EXPO_PUBLIC_LAUNDRY_SERVICE_KEY,
  'lk_liveLocalBackEndLaundryKey01',
);

/** Signs the card form; 128 hexadecimal characters. Must equal the card page's. */
export const GATEWAY_HASH_SECRET = required(
  process.env.EXPO_PUBLIC_GATEWAY_HASH_SECRET,
  '10ca1bac'.repeat(16),
);

/** The page that takes the form, below the start-up record's `payment_url_part`. */
export const CARD_FORM_PATH = optional(process.env.EXPO_PUBLIC_CARD_FORM_PATH) || 'card';

/** Apple's merchant identifier, and the merchant id at the gateway for Google Pay. */
export const MERCHANT_IDS = {
  applePay: optional(process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT, 'merchant.app.kelvadi'),
  googlePay: optional(process.env.EXPO_PUBLIC_GOOGLE_PAY_MERCHANT, '10000001'),
};

export const ANALYTICS_KEYS = {
  production: optional(process.env.EXPO_PUBLIC_ANALYTICS_KEY, 'local-production'),
  development: optional(process.env.EXPO_PUBLIC_ANALYTICS_KEY_DEV, 'local-development'),
  attribution: optional(process.env.EXPO_PUBLIC_ATTRIBUTION_KEY, 'local-attribution'),
  session: optional(process.env.EXPO_PUBLIC_SESSION_ANALYTICS_KEY, 'local-session'),
};

/** The operator's event tokens, as "name=token,…"; see `attributionTokens.ts`. */
export const ATTRIBUTION_EVENTS = listOf(optional(process.env.EXPO_PUBLIC_ATTRIBUTION_EVENTS));

/** The messaging service gives each system a key of its own. */
export const MESSAGING = {
  android: optional(process.env.EXPO_PUBLIC_MESSAGING_KEY_ANDROID),
  ios: optional(process.env.EXPO_PUBLIC_MESSAGING_KEY_IOS),
  endpoint: optional(process.env.EXPO_PUBLIC_MESSAGING_ENDPOINT),
};

export const PLACES_KEY = required(process.env.EXPO_PUBLIC_PLACES_KEY, 'local');
export const STORIES_API_KEY = optional(process.env.EXPO_PUBLIC_STORIES_KEY, 'local-stories');
export const HUAWEI_API_KEY = optional(process.env.EXPO_PUBLIC_HUAWEI_KEY);

/** Links to these hosts open inside the app. */
export const APP_LINK_HOSTS = listOf(
  required(process.env.EXPO_PUBLIC_APP_LINK_HOSTS, 'movaro.app,www.movaro.app,link.movaro.app'),
);

/** Catalogue pictures: the operator's two hosts, and outside hosts whose pictures they may wrap. */
export const IMAGE_HOSTS = {
  own: listOf(
    optional(process.env.EXPO_PUBLIC_IMAGE_HOSTS, 'images.movaro.app,images2.movaro.app'),
  ),
  outside: listOf(
    optional(
      process.env.EXPO_PUBLIC_OUTSIDE_IMAGE_HOSTS,
      'menu-pictures.example,order-pictures.example,kitchen-pictures.example',
    ),
  ),
};

/** The service that has a picture of each country's flag: its site, and the host of its files. */
export const FLAG_PICTURES = {
  site: required(process.env.EXPO_PUBLIC_FLAG_SITE, `${localBackEnd}country-flags/`),
  files: required(process.env.EXPO_PUBLIC_FLAG_FILES, `${localBackEnd}country-flags/`),
};

/** The country that orders go to, as geocoders write it in each language. */
export const HOME_COUNTRY_NAMES = listOf(
  required(process.env.EXPO_PUBLIC_COUNTRY_NAMES, 'Vudiv,فوديف'),
);

/** The promo code that is applied only after a question. */
export const CONFIRMED_PROMO_CODE = (
  optional(process.env.EXPO_PUBLIC_CONFIRMED_PROMO_CODE) || 'nzu67'
).toLowerCase();
