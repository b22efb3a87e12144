import type {Payment, PaymentReply} from '@/payment/types';

export type OpenPage = Extract<PaymentReply, {status: 'page'}> & {payment: Payment};

export type LinkResult =
  | {status: 'paid'; ticketUrl?: string}
  | {status: 'cancelled'}
  | {status: 'failed'; message: string};

export type PageResult =
  /** `isOperators`: the link came from a result page of the payment host, not from just any page. */
  | (LinkResult & {isOperators?: boolean})
  /** Closed by hand: on a result page that has or has not said "paid", or before one. */
  | {status: 'closedPaid'}
  | {status: 'closedUnpaid' | 'abandoned'};
