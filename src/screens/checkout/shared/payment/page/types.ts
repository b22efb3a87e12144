import type {Paid, Payment, PaymentReply} from '../types';

export type OpenPage = Extract<PaymentReply, {status: 'page'}> & {payment: Payment};

export type LinkResult = Paid | {status: 'cancelled'} | {status: 'failed'; message: string};

/** Closed by hand: on a result page that has or has not said "paid", or before one. */
export type PageResult = LinkResult | {status: 'closedPaid' | 'closedUnpaid' | 'abandoned'};
