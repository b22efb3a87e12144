import {type HostRules, Means} from './types';

const PHONE_WALLETS = [Means.APPLE_PAY, Means.GOOGLE_PAY];
const ONLINE = [...PHONE_WALLETS, Means.SAVED_CARD, Means.NEW_CARD, Means.DEBIT_CARD];

export const ORDER_RULES: HostRules = {
  means: [...ONLINE, Means.WALLET, Means.CASH, Means.PAY_LATER],
  preferred: [...PHONE_WALLETS, Means.SAVED_CARD, Means.NEW_CARD],
  resultId: 'order_id',
  vault: 'orders',
  asksCardAtOnce: true,
  leavesWithPage: true,
};

export const ERRAND_RULES: HostRules = {
  ...ORDER_RULES,
  means: [
    Means.APPLE_PAY,
    Means.SAVED_CARD,
    Means.NEW_CARD,
    Means.DEBIT_CARD,
    Means.WALLET,
    Means.CASH,
  ],
};

/** Boats. */
export const BOOKING_RULES: HostRules = {
  means: [...ONLINE, Means.WALLET],
  preferred: [Means.SAVED_CARD, ...PHONE_WALLETS, Means.DEBIT_CARD, Means.NEW_CARD],
  resultId: 'transaction_id',
  vault: 'orders',
};

export const MEMBERSHIP_RULES: HostRules = {
  ...BOOKING_RULES,
  preferred: [Means.SAVED_CARD, ...PHONE_WALLETS, Means.NEW_CARD],
  keepsMeans: true,
};

/** Hotels. */
export const TRAVEL_RULES: HostRules = {
  ...BOOKING_RULES,
  means: [...BOOKING_RULES.means, Means.PAY_LATER],
};

export const FLIGHT_RULES: HostRules = {
  ...TRAVEL_RULES,
  endsOnAnyLink: true,
  preferred: [Means.SAVED_CARD, ...PHONE_WALLETS, Means.NEW_CARD, Means.PAY_LATER],
};

/** Their cards are the rides' vault's, which has a key of its own. */
export const EVENT_RULES: HostRules = {...TRAVEL_RULES, resultId: 'order_id', vault: 'rides'};

export const TOP_UP_RULES: HostRules = {
  ...BOOKING_RULES,
  means: ONLINE,
  preferred: [],
  paysAgain: true,
};

export const RIDE_RULES: HostRules = {
  means: [...ONLINE, Means.WALLET, Means.CASH],
  preferred: [Means.SAVED_CARD, ...PHONE_WALLETS, Means.DEBIT_CARD, Means.NEW_CARD, Means.CASH],
  resultId: 'trip_id',
  vault: 'rides',
};

/** A driver's tip. Without a saved card the customer chooses how to give it. */
export const TIP_RULES: HostRules = {
  ...RIDE_RULES,
  means: [...ONLINE, Means.WALLET],
  preferred: [Means.SAVED_CARD],
};
