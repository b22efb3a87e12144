/** Where each customer stands in the challenge. The steps are counted from the orders. */

import type {SignedIn} from '@dev-backend/guards';
import {EVENT_TICKETS, type TownOrder} from '@dev-backend/orders/order';
import {deliveredAt} from '@dev-backend/orders/orderClock';
import {FIRST_ID, nextOrderId, ordersOf} from '@dev-backend/orders/orders';
import {goodsOf} from '@dev-backend/orders/tracking/orderGoods';
import {vendorsIn} from '@dev-backend/shops/town';
import {accountsIn} from '@dev-backend/town/accounts';
import {now, recordsOf, type World} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';

export const DAY = 86_400_000;
export const STEPS = 4;
export const MINIMUM = 50;
export const PLATFORMS = [PlatformType.RESTAURANT, PlatformType.MARKET, PlatformType.GROCERY];
const DURATION = 14 * DAY;

export type Customer = Pick<SignedIn, 'world' | 'account'>;
/** `prize` is an index of `PRIZES`; a challenge without one ran out. */
export type Finished = {at: number; prize?: number};

type Challenge = {
  id: number;
  /** Orders count from this id on. */
  first_order: number;
  /** Steps that were made before the world began. */
  head_start: number;
  ends_at: number;
  history: Finished[];
};

const challengesIn = recordsOf('challenges', (world): Record<number, Challenge> => {
  const time = now(world).getTime();
  return {
    102: {
      id: 102_004,
      first_order: FIRST_ID,
      head_start: STEPS,
      ends_at: time + 5.3 * DAY,
      history: [
        {at: time - 9 * DAY, prize: 3},
        {at: time - 20 * DAY},
        {at: time - 34 * DAY, prize: 0},
      ],
    },
  };
});

/** Won gifts that a rider brings, by the id of their challenge. */
export const parcelsIn = recordsOf(
  'giftParcels',
  (): Record<number, {customer_id: number; address_id?: number}> => ({}),
);

export const stands = (order: TownOrder) =>
  order.started_at !== null && order.cancelled_at === null;

function qualifies(world: World, order: TownOrder) {
  const vendor = vendorsIn(world)[order.vendor_id ?? 0];
  const isSupported = PLATFORMS.some(platform => platform === vendor?.platform);
  const isShopping = isSupported && order.lines.every(one => one.product_id !== EVENT_TICKETS);
  return stands(order) && isShopping && !order.is_takeaway && goodsOf(order) >= MINIMUM;
}

/** Who has registered with the customer's code, each with the delivered order that skips a box. */
export const invitedBy = ({world, account}: Customer) =>
  Object.values(accountsIn(world))
    .filter(({invited_by}) => invited_by === account.id)
    .map(friend => ({
      name: `${friend.first_name} ${friend.last_name}`,
      order: ordersOf(world, friend.id)
        .filter(order => goodsOf(order) >= MINIMUM && deliveredAt(order, now(world).getTime()))
        .sort((one, other) => one.id - other.id)[0],
    }));

/** The orders that have made a step, oldest first. */
export function stepOrders(customer: Customer, {first_order, head_start}: Challenge) {
  const {world, account} = customer;
  return [
    ...ordersOf(world, account.id).filter(order => qualifies(world, order)),
    ...invitedBy(customer).flatMap(({order}) => order ?? []),
  ]
    .map(({id}) => id)
    .filter(id => id >= first_order)
    .sort((one, other) => one - other)
    .slice(0, STEPS - head_start);
}

export const stepsOf = (customer: Customer, challenge: Challenge) =>
  challenge.head_start + stepOrders(customer, challenge).length;

/** Puts the challenge into the history and begins the next. */
export function finishChallenge({world}: Customer, challenge: Challenge, prize?: number) {
  const time = now(world).getTime();
  challenge.history.unshift({at: Math.min(time, challenge.ends_at), prize});
  challenge.id += 1;
  challenge.first_order = nextOrderId(world);
  challenge.head_start = 0;
  challenge.ends_at = time + DURATION;
}

/** The running challenge. One that has run out makes way, unless its gift waits to be opened. */
export function challengeOf(customer: Customer): Challenge {
  const {world, account} = customer;
  const time = now(world).getTime();
  const challenge = (challengesIn(world)[account.id] ??= {
    id: account.id * 1000 + 1,
    first_order: FIRST_ID,
    head_start: 0,
    ends_at: time + DURATION,
    history: [],
  });
  if (challenge.ends_at <= time && stepsOf(customer, challenge) < STEPS) {
    finishChallenge(customer, challenge);
  }
  return challenge;
}
