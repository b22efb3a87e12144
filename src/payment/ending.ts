import type {Doubt} from './doubts';
import type {OpenPage, PageResult} from './page/types';
import type {Paid, PaidBy, Payment, PaymentFailure, PaymentHost} from './types';

/** What an attempt needs of its screen. Each call answers for the present moment. */
export type Surroundings = {
  host: () => PaymentHost;
  draft: () => Payment | undefined;
  /** The same customer still looks at the checkout. */
  isWatched: () => boolean;
  payer: Doubt['payer'];
  text: (key: string, english?: string) => string;
  /** The request is about to leave. */
  onSend: (doubt: Doubt) => void;
  showLoader: () => void;
  showCardSheet: (isOpen: boolean) => void;
  showPage: (page: OpenPage) => Promise<PageResult>;
};

export type Ending =
  | {status: 'paid'; paid: Paid; road: PaidBy['road']; doubt: Doubt; isEarlier?: boolean}
  | {
      status: 'unpaid';
      notice?: string;
      /** Why the vault has refused the card, for the card sheet, which is still open. */
      cardRefusal?: string;
      failure?: PaymentFailure;
      leaves?: boolean;
    };

export const STOPPED: Ending = {status: 'unpaid'};

export const failed = (step: PaymentFailure['step'], notice: string, reason = notice): Ending => ({
  status: 'unpaid',
  notice,
  failure: {step, reason},
});
