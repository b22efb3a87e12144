import type {Doubt} from './doubts';
import type {OpenPage, PageResult} from './page/types';
import type {Paid, PaidBy, Payment, PaymentFailure, PaymentHost} from './types';

/** What the customer decides after waiting in vain: to look for themselves, or to pay once more. */
export type Decision = 'list' | 'again';

/** What an attempt needs of its screen. Each call answers for the present moment. */
export type Surroundings = {
  host: () => PaymentHost;
  draft: () => Payment | undefined;
  /** The same customer still looks at the checkout. */
  isWatched: () => boolean;
  payer: Doubt['payer'];
  /** Payments that were seen before this moment are not news. */
  openedAt: number;
  /**
   * The `sentAt` of payments in doubt that the customer knowingly repeats. They hold nothing up, unless they
   * turn out to be paid before the next one leaves.
   */
  waived: Set<number>;
  /** The booking that an earlier page has left unpaid. */
  pendingId?: string;
  text: (key: string, english?: string) => string;
  /** This attempt sees to the end of it, unless another does. */
  attend: (doubt: Doubt) => void;
  /** A screen that has closed still waits for its answer, and will note it. */
  isAttendedByOther: (doubt: Doubt) => boolean;
  showLoader: () => void;
  showCardSheet: (isOpen: boolean) => void;
  isCardSheetOpen: () => boolean;
  showPage: (page: OpenPage) => Promise<PageResult>;
  /** Says that the payment is being looked for, and a while after `since` lets the customer decide. */
  askCustomer: (since: number) => Promise<Decision>;
};

type PaidEnding = {
  status: 'paid';
  paid: Paid;
  road: PaidBy['road'];
  doubt: Doubt;
  /** It was paid before this press, which has sent nothing. */
  isEarlier?: boolean;
};

export type Ending =
  | PaidEnding
  | {
      status: 'unpaid';
      notice?: string;
      failure?: PaymentFailure;
      next?: Decision | 'back';
      /** The booking that waits for its payment. */
      pendingId?: string;
    };

/** Which payment was found, and how. */
export type Found = Omit<PaidEnding, 'status' | 'paid'>;

export const STOPPED: Ending = {status: 'unpaid'};

/** `notice` is also the reason, unless the failure has one of its own. */
export const failed = (
  failure: Omit<PaymentFailure, 'reason'> & {reason?: string},
  notice: string,
): Ending => ({status: 'unpaid', notice, failure: {...failure, reason: failure.reason ?? notice}});
