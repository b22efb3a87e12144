import type {PaymentCode, ResultId} from '@/constants/payment';
import type {CardNotice, Provider} from '@/records/payment';
import type {PayLaterWidget} from '@/records/productDetails';
import type {ShipmentRate} from '@/records/verify';

import type {Doubt} from './doubts';
import type {AvailableCard} from './savedCards';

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
  cardId?: number;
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
  /** The back end charges cards of the vault itself; otherwise the signed card form does. */
  chargesCards: boolean;
  isFree?: boolean;
  payLater?: PayLaterWidget;
  /** Whom the signed card form names. */
  payer?: {user_id: number; user_api_key: string};
};

/** What differs between checkouts; `hostRules.ts` has one for each. */
export type HostRules = {
  /** All that this checkout can send. */
  means: Means[];
  /** Of these, the first that is offered is chosen at the start. */
  preferred: Means[];
  resultId: ResultId;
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
  cardId: number;
  tokenVersion: number;
  /** The vault's token of a new card, else empty. */
  cardToken: string;
  /** The first 8 digits of a new card, else empty. */
  card_prefix: string;
  DibsyCardType: string;
  save_card: boolean;
  master_card: boolean;
  TokenToDeleteId: number | null;
  applePaymentToken: string;
  googlePaymentToken: string;
  /** For the request, in milliseconds: a phone wallet's sheet does not wait long for its outcome. */
  timeout?: number;
};

export type PageSource = {uri: string} | {html: string} | {cardFormOf: string};

export type Paid = {status: 'paid'; id?: string; ticketUrl?: string; message?: string};

export type PaymentReply =
  | Paid
  /** With an `id`, only a result link that names it counts. */
  | {status: 'page'; page: PageSource; id?: string; message?: string}
  /** Without a `message` it is not taken as certain. */
  | {status: 'refused'; message?: string; id?: string};

export type PaidBy = Omit<Paid, 'status' | 'id'> & {
  road: 'reply' | 'link' | 'closedPage' | 'reload';
  /** False when the customer has left the screen: clear what was paid, but do not navigate. */
  isWatched: boolean;
  /** This press has sent nothing, but found an earlier payment. Show `message`, which says so. */
  earlier?: Pick<Doubt, 'clue' | 'isConcluded'>;
};

export type PaymentFailure = {
  step: 'vault' | 'phoneWallet' | 'request' | 'page' | 'cancelled' | 'closedPage';
  /** The words shown, or a name such as "apple_pay_dismissed". */
  reason: string;
};

/** A checkout, as the engine sees it. Every call goes to the host of the latest drawing. */
export type PaymentHost = {
  offer: PaymentOffer;
  bill: (kind: PaymentKind) => Bill;
  /** The code for phone wallets, such as "QAR". */
  currency: string;
  rules: HostRules;
  /** Form, schedule, vendor: before any sheet. False, after telling why, stops the attempt. */
  check?: () => boolean | Promise<boolean>;
  /** The back end's check of the means: after `check`, before vault and phone wallet. No tokens yet. */
  confirm?: (payment: Payment) => Promise<boolean>;
  /** May reject as requests do. */
  send: (payment: Payment) => Promise<PaymentReply>;
  /** Once, by whichever road. */
  onPaid: (id: string | undefined, by: PaidBy) => unknown;
  /** Names of what is paid for, unique across checkouts. A payment in doubt for one of them is looked for first. */
  subjects: string[];
  /** What `reload` will need, taken before the request leaves. It is stored as JSON: no tokens, nothing of a card. */
  clue: (payment: Payment) => Doubt['clue'];
  /**
   * Asks the back end whether a payment in doubt was made, maybe one from before a restart: go by the
   * clue, not by the screen. Rejects when it cannot tell.
   */
  reload: (sent: Pick<Doubt, 'clue' | 'id'>) => Promise<Paid | undefined>;
  /** Even the operator's own result page counts only if `reload` finds the payment. */
  checksPages?: boolean;
  /** A card that the vault refuses is told in an alert, in place of the line in the card sheet. */
  alertsCardRefusal?: boolean;
  /** False, after telling why, keeps the choice as it is. */
  mayChoose?: (means: Means) => boolean;
  /** After each of the customer's choices, the wallet's switch included. */
  onChoose?: (means: Means) => void;
  /** For events; the engine tells the customer. */
  onFailed?: (failure: PaymentFailure) => void;
  /** In place of the engine's notice of a refused request. */
  tellRefusal?: (message: string) => void;
};
