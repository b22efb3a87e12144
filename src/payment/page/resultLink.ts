import {PaymentResultUrl, type ResultId} from '@/constants/payment';
import {readQuery} from '@/utils/query';

import type {LinkResult} from './types';

const RESULT_PAGES = ['/response.php', '/process_payment.php'];

export const isOwnLink = (address: string) => /^kelvadi:/i.test(address);

/** Nothing for any other address, and for a link that names another payment than `linkId`. */
export function readResultLink(
  address: string,
  resultId: ResultId,
  linkId?: string,
): LinkResult | undefined {
  const query = readQuery(address);
  const valueOf = (name: string) => (typeof query[name] === 'string' ? query[name] : undefined);
  if (address.startsWith(PaymentResultUrl.cancelled)) {
    return {status: 'cancelled'};
  }
  if (address.startsWith(PaymentResultUrl.failed)) {
    return {status: 'failed', message: valueOf('message') ?? ''};
  }
  const id = address.startsWith(PaymentResultUrl.paid) ? valueOf(resultId) : undefined;
  const ticketUrl = valueOf('ticket_url');
  // An empty one does as well: what the page says is looked up all the same.
  return id !== undefined && id === (linkId ?? id)
    ? {status: 'paid', ticketUrl: /^https?:/i.test(ticketUrl ?? '') ? ticketUrl : undefined}
    : undefined;
}

/** A link of the app's own in any other form: "paid", unless a word in it says otherwise. */
export function readOtherLink(address: string): LinkResult | undefined {
  if (!isOwnLink(address)) {
    return undefined;
  }
  const [start = ''] = address.split('?');
  const paid = readResultLink(address.replace(start, 'kelvadi://'), 'transaction_id');
  // Beside a transaction, its message or the ticket's address may hold the same words.
  const words = paid ? start : address;
  if (words.includes('cancelled')) {
    return {status: 'cancelled'};
  }
  if (words.includes('failed')) {
    const {message} = readQuery(address);
    return {status: 'failed', message: typeof message === 'string' ? message : ''};
  }
  return paid ?? {status: 'paid'};
}

/** The start of the payment host's addresses. A bare path names no host, so nobody is trusted then. */
export function paymentHostOf(payment_url_part = '') {
  const part = payment_url_part.trim().replace(/\/+$/, '');
  if (/^https?:\/\//i.test(part)) {
    return part;
  }
  return /^[a-z\d-]+(\.[a-z\d-]+)+(:\d+)?(\/|$)/i.test(part) ? `https://${part}` : '';
}

export function isResultPage(address: string, payment_url_part?: string) {
  const [path] = address.split(/[?#]/);
  const base = paymentHostOf(payment_url_part);
  return base !== '' && RESULT_PAGES.some(page => path === base + page);
}
