import type {PaymentCode, ResultId} from '@/constants/payment';
import type {CardNotice, Provider} from '@/records/payment';
import type {PayLaterWidget} from '@/records/productDetails';
import type {Id} from '@/records/shape';
import type {ShipmentRate} from '@/records/verify';

import type {Doubt} from './doubts';
import type {AvailableCard} from './savedCards';
import type {IdsBefore} from './useRowsBefore';

export enum Means {
  /** The wallet alone. */
  WALLET = 'wallet',
  CASH = 'cash',
  SAVED_CARD = 'savedCard',
  /** Typed into our sheet, and sent to the vault. */
  NEW_CARD = 'newCard',
  /** Typed into the bank's page. */
  DEBIT_CARD = 'debitCard',
  APPLE_PAY = 'applePay',
  GOOGLE_PAY = 'googlePay',
  PAY_LATER = 'payLater',
}

/** All that the customer has chosen. Code, shares and marked row follow from it. */
export type Choice = {
  means: Means | null;
  /** The saved card; with a new card, the saved one that it replaces. */
  cardId?: Id;
  wallet: boolean;
};

/** What couriers, tips and donations need to know of the choice. */
export type PaymentKind = 'cash' | 'online' | 'none';

/** In the currency, as the back end names amounts. */
export type Bill = {
  total: number;
  /** The chosen courier. */
  shipping?: Pick<ShipmentRate, 'provider' | 'price' | 'paymenMode'>;
  /** What express adds: its charge less the delivery charge that it replaces. */
  express?: number;
  tip?: number;
  donation?: number;
};

/** In cents. The wallet's share and the rest add up to what is due. */
export type Shares = {due: number; wallet: number; rest: number};

/** What may be paid with; `offers.ts` reads it from a reply. */
export type PaymentOffer = {
  means: Means[];
  /** Those that may pay what the wallet leaves. */
  withWallet: Means[];
  /** In the currency. */
  balance: number;
  cards: AvailableCard[];
  notice: CardNotice;
  /** The card sheet has the switch "save the card". */
  maySaveCard: boolean;
  /** Where that switch starts; on, if absent. */
  savesCard?: boolean;
  /**
   * The back end charges cards of the vault itself; otherwise the signed card form does. Absent: it has
   * not said, and the form is left for a reply without a page.
   */
  chargesCards?: boolean;
  isFree?: boolean;
  payLater?: PayLaterWidget;
  /** Whom the signed card form names. */
  payer?: {user_id: Id; user_api_key: string};
};

/** What differs between checkouts; `hostRules.ts` has one for each. */
export type HostRules = {
  /** All that this checkout can send. */
  means: Means[];
  /** Of these, the first that is offered is chosen at the start. */
  preferred: Means[];
  /** What a result link names. */
  resultId: ResultId;
  /** Its payment pages may also end on other links of the app's own. */
  endsOnAnyLink?: boolean;
  vault: 'orders' | 'rides';
  /** The row "add new card" opens the card sheet at once, not only Pay. */
  asksCardAtOnce?: boolean;
  /** Closing the payment page by hand leaves the checkout too. */
  leavesWithPage?: boolean;
  /** Pay comes back after a success. */
  paysAgain?: boolean;
  /** The means is kept for later charges, so it is authorised even when nothing is due now. */
  keepsMeans?: boolean;
};

/** One attempt. Its tokens exist nowhere else, and end with it. */
export type Payment = {
  means: Means;
  shares: Shares;
  order_payment_mode: PaymentCode;
  provider: Provider;
  /** Of a saved card, else 0. */
  cardId: Id;
  tokenVersion: number;
  /** The vault's token of a saved card, where the offer names it; else empty. */
  savedCardToken: string;
  /** The vault's token of a new card, else empty. */
  cardToken: string;
  /** The first 8 digits of a new card, else empty. */
  card_prefix: string;
  DibsyCardType: string;
  save_card: boolean;
  master_card: boolean;
  /** The signed card form pays, whatever page the reply brings. */
  needsCardForm: boolean;
  TokenToDeleteId: Id | null;
  applePaymentToken: string;
  googlePaymentToken: string;
  /** The booking whose payment page has ended unpaid. A back end that is told takes it up again. */
  pendingId?: string;
};

export type PageSource = {uri: string} | {html: string} | {cardFormOf: string};

/** `id` is always the booking's own, never that of a transaction. */
export type Paid = {status: 'paid'; id?: string; ticketUrl?: string; message?: string};

export type PaymentReply =
  | Paid
  | {
      status: 'page';
      page: PageSource;
      id?: string;
      /** What the result link should name, where the reply says it. */
      linkId?: string;
      message?: string;
    }
  /**
   * Without `message` and `code` it is not taken as certain. With `mayBePaid` its words are told, but the
   * next press looks for this payment first, as after a page that was closed by hand.
   */
  | {
      status: 'refused';
      message?: string;
      code?: string;
      /** Of a rejected request. */
      httpStatus?: number;
      id?: string;
      mayBePaid?: boolean;
    };

/** What the back end shows of a payment in doubt. */
export type Finding =
  | Paid
  /** Certainly not paid: refused, cancelled or expired. */
  | {status: 'unpaid'}
  /** Nothing to be seen, which is no "no": the request may still be at work. */
  | {status: 'unseen'};

/** Where the back end shows what was paid for. */
export type Lookup = {
  /**
   * Names of what is paid for, unique across checkouts. None where a second request costs nothing: then
   * nothing is held up.
   */
  subjects: string[];
  /**
   * For what nobody can choose again once it is paid, such as a boat's start: whether this may be bought in
   * place of what the doubt is for. Then that payment is looked for first, too.
   */
  mayReplace?: (doubt: Doubt) => boolean;
  /** Asks the list for what it has as paid before; `useRowsBefore` gives it. */
  before?: () => IdsBefore;
  /**
   * What `find` will need, taken before the request leaves, and again if `before` answers later. It is stored
   * as JSON: no tokens, nothing of a card.
   */
  clue: (payment: Payment, earlier?: Id[]) => Doubt['clue'] | Promise<Doubt['clue']>;
  /**
   * Looks for a payment, maybe one from before a restart: go by the doubt, not by the screen. Reject when
   * nobody can tell.
   */
  find: (doubt: Doubt) => Promise<Finding>;
  /** For customers who want to look for themselves. */
  list: {label: string; open: () => void};
};

export type PaidBy = Omit<Paid, 'status' | 'id'> & {
  road: 'reply' | 'link' | 'closedPage' | 'lookup';
  /** False when the customer has left the screen: clear what was paid, but do not navigate. */
  isWatched: boolean;
  /** For whoever tells it later: until then, the next payment for the same thing only leads here. */
  noteTold: () => void;
  /** This press has sent nothing, but found an earlier payment. Show `message`, which says so. */
  earlier?: Doubt;
};

export type PaymentFailure = {
  step: 'vault' | 'phoneWallet' | 'request' | 'page' | 'cancelled' | 'closedPage';
  /** The words for the customer, or a name such as "apple_pay_dismissed". */
  reason: string;
  /** The back end's own, such as "session_expired". */
  code?: string;
  /** Of a refused request. */
  httpStatus?: number;
};

/** A checkout, as the engine sees it. Every call goes to the host of the latest drawing. */
export type PaymentHost = {
  offer: PaymentOffer;
  bill: (kind: PaymentKind) => Bill;
  /** The code of all amounts here, such as "QAR"; phone wallets need it too. */
  currency: string;
  rules: HostRules;
  /** In place of "Cash on delivery", where nothing is delivered. */
  cashLabel?: string;
  /** Form, schedule, vendor: before any sheet. False, after telling why, stops the attempt. */
  check?: () => boolean | Promise<boolean>;
  /** The back end's check of the means: after `check`, before vault and phone wallet. No tokens yet. */
  confirm?: (payment: Payment) => Promise<boolean>;
  /**
   * Asked before vault and phone wallet and again as the request leaves: a reservation or a login may have
   * ended meanwhile. False, after telling why, stops the attempt.
   */
  maySend?: () => boolean;
  /** May reject as requests do. */
  send: (payment: Payment) => Promise<PaymentReply>;
  /** Once, by whichever road. */
  onPaid: (id: string | undefined, by: PaidBy) => unknown;
  lookup: Lookup;
  /**
   * Names what is bought, for whoever goes back a step and returns (`useKept`). Absent: as `lookup.subjects`
   * do, which change with a day or a place that the customer may go back for.
   */
  about?: string[];
  /** False, after telling why, keeps the choice as it is. */
  mayChoose?: (means: Means) => boolean;
  /** After each of the customer's choices, the wallet's switch included. */
  onChoose?: (means: Means, cardId?: Id) => void;
  /** For events; also when the customer has left. */
  onFailed?: (failure: PaymentFailure) => void;
  /** Tells a failure in place of the engine's alert. False leaves it to the engine. */
  tellFailure?: (message: string, failure: PaymentFailure) => boolean;
};
