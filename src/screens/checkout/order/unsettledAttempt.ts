import type {CartProduct} from '@/records/cart';
import type {OrderFacts} from '@/screens/checkout/shared/events/orderFacts';
import type {Placed} from '@/screens/checkout/shared/events/placedEvents';
import {watchSession} from '@/services/api/session';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';

/** One place request, and what is known of it. */
export type Attempt = {
  facts: OrderFacts;
  /** Reloads the orders and gives this one's id, if it is paid. Rejects when it cannot tell. */
  findPaid: () => Promise<number | undefined>;
  isUnderWay: boolean;
  isCompleted?: boolean;
  /** From the reply, which an attempt may never get. */
  placed?: Placed;
  /** Of a rejected request. */
  status?: string;
};

/** By then the order has shown itself, and whoever pays for the same lines again means it. */
const DOUBT_MS = 15 * 60_000;

let unsettled: {attempt: Attempt; isStillAsked: () => boolean} | undefined;

/** An attempt that may be paid unseen outlives its screen: going back and forth must not order twice. */
export function markUnsettled(attempt: Attempt) {
  const isSameCustomer = watchSession();
  const until = Date.now() + DOUBT_MS;
  unsettled = {attempt, isStillAsked: () => isSameCustomer() && Date.now() < until};
}

export function markSettled(attempt: Attempt) {
  if (unsettled?.attempt === attempt) {
    unsettled = undefined;
  }
}

/** The attempt of an earlier checkout that may have paid for some of these lines. */
export function unsettledAttemptFor({cartLines}: CheckoutOrder) {
  const isOrdered = ({id, added_at}: CartProduct) =>
    cartLines.some(line => line.id === id && line.added_at === added_at);
  return unsettled?.isStillAsked() && unsettled.attempt.facts.cartLines.some(isOrdered)
    ? unsettled.attempt
    : undefined;
}
