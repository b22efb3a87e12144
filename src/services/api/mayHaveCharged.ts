import {boolean, type Id, isSameId, truthy} from '@/records/shape';

/** Where replies speak of a payment: a page for it, its outcome, the ticket. */
const PAYMENTS = ['href', 'payment_page', 'payment_status', 'payment_successful', 'ticket_url'];
/** Where they also name what was ordered. */
const TRACES = [
  ...PAYMENTS,
  'order_id',
  'booking_id',
  'booking_reference',
  'pnr',
  'transaction_id',
  'success',
];

/**
 * Whether a refusal also tells of an order, a payment or a page: of several orders some may have been placed.
 * What the request had named itself, such as the errand to pay for, says nothing.
 */
export function mayHaveCharged(
  reply: unknown,
  asked: Record<string, unknown> = {},
  traces = TRACES,
): boolean {
  if (typeof reply !== 'object' || reply === null) {
    return false;
  }
  const {payment_status, payment_successful} = reply as Record<string, unknown>;
  const isUnpaid = payment_status === 'failed' || boolean.read(payment_successful) === false;
  // An order that is not paid may still be: on its page, or once a pending payment goes through.
  const sought = isUnpaid ? PAYMENTS : traces;
  return Object.entries(reply).some(([name, value]) =>
    typeof value === 'object'
      ? mayHaveCharged(value, asked, sought)
      : sought.includes(name) &&
        value !== 'failed' &&
        truthy.read(value) === true &&
        !isSameId(asked[name] as Id, value as Id),
  );
}

/** General words, the back end's or the client's own, may also be those of a fault after the payment. */
export const givesReason = (words: string) =>
  words.trim() !== '' && !/something went wrong|server error|error occurred|حدث خطأ/i.test(words);
