/** Names of the entries that the app writes to the phone's storage itself. */
export const STORAGE_KEYS = {
  initialInfo: 'initialInfo',
  deliveryDetails: 'DeliveryDetails',
  languageKeys: '@languageKeys',
  languagePackVersion: '@languagePackVersion',
  isFirstLaunch: 'isFirstLaunch',
  /** Set once the welcome pages have been shown. */
  welcomeShown: 'isFirstTime',
  onboardingRequired: 'onboardingRequired',
  /** A link from before the installation, until home has shown. */
  deferredLink: 'deferredLink',
  utmParams: 'utmParams',
  utmParamsTimestamp: 'utmParamsTimestamp',
  profileSent: 'setClevertapProfileV2',
  /** Set once the brands of the first run have been sent. */
  brandsSent: 'isSelectedBrands',
  recentStickerNames: 'recentStickerNames',
  recentSearches: 'RecentList',
  hotelSearches: 'hotelSearches',
  /** Set once the customer has paid for a boat. */
  hasBookedBoat: '@boats_user_has_ever_booked',
  recentSearchesCleared: 'isFirstTimeRecentList',
  /** The order whose rating home has asked for last. */
  ratingAsked: 'ratingAsked',
  walletContactsAsked: 'wallet_contacts_permission_asked',
  /** Ids of the assistant's commands that were run, by conversation. */
  executedActions: 'movaro_ai_executed_actions',
  primeWelcomeSeen: 'ALREADY_SEEN',
  /** Set once the page for inviting friends has been shown. */
  inviteExplained: 'showInviteFirst',
  /** When the treasure's clock began, in milliseconds; absent while none runs. See `storedStart.ts`. */
  countdownStartTime: 'countdownStartTime',
  /** The last one of event tickets. See `keptReservation.ts`. */
  ticketReservation: 'ticketReservation',
  /** Sealed, in `secretStorage`. */
  paymentDoubts: 'paymentDoubts',
  /** A remembered ration card with its PIN. Sealed, in `secretStorage`. */
  rationCard: 'DAZURA_CREDENTIALS',
  token: 'token',
  paymentEnvironment: 'PaymentEnvironment',
  goPaymentEnvironment: 'GoPaymentEnvironment',
  amplifyEnvironment: 'AmplifyEnvironment',
} as const;
