/** A member's pearls. The figures stand in the account; here is what moves them. */

import type {Asked} from '@dev-backend/asked';
import type {TownOrder} from '@dev-backend/orders/order';
import {deliveredAt, isCurrentOrder} from '@dev-backend/orders/orderClock';
import {ordersOf} from '@dev-backend/orders/orders';
import {moveWallet} from '@dev-backend/payments/wallet';
import {vendorsIn} from '@dev-backend/shops/town';
import type {Account} from '@dev-backend/town/accounts';
import type {Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import type {PearlTransactionType} from '@/records/pearlsClub';

import {cashbackOf, paidForGoods, pearlsOf} from './earning';
import {EXPIRED, pastMovements} from './pastMovements';
import {levelFor} from './tiers';

type Member = {world: World; account: Account};

export type Movement = {
  /** Milliseconds of the world's clock. */
  at: number;
  type: PearlTransactionType;
  title: Words;
  subtitle: Words;
  /** Negative for pearls that were spent or have expired. */
  value: number;
  /** Its order is still on the way, so it is not in the balance yet. */
  pending?: boolean;
  order_id?: number;
};

type Ledger = {
  /** Orders that were delivered before this time earn nothing. */
  since: number;
  movements: Movement[];
  /** The oldest pearls of a long-standing member, and when they end. */
  expiring?: {value: number; at: number};
};

const DAY = 24 * 60 * 60 * 1000;
const EXPIRE_IN_DAYS = 12;

const ledgersIn = recordsOf('pearlLedgers', (): Record<number, Ledger> => ({}));

/** Who was a member from the beginning has a past that adds up to their balance. */
function newLedger(balance: number, since: number): Ledger {
  const movements = pastMovements(balance, since);
  const hasLostSome = movements.some(({type}) => type === 'expired');
  const expiring = {value: Math.floor(balance / 10), at: since + EXPIRE_IN_DAYS * DAY};
  return {since, movements, ...(hasLostSome && {expiring})};
}

const ledgerOf = ({world, account}: Member): Ledger =>
  (ledgersIn(world)[account.id] ??= newLedger(
    account.pearls?.available ?? 0,
    now(world).getTime(),
  ));

export function joinClub(member: Member) {
  member.account.pearls ??= {tier: PEARL_TIER_LEVEL.BRONZE, available: 0, progress: 0};
  ledgerOf(member);
}

/** Nobody earns by an order that was delivered before they joined. */
export function earnsPearls({world, account}: Member, order: TownOrder): boolean {
  const time = now(world).getTime();
  const since = account.pearls ? ledgerOf({world, account}).since : time;
  return (deliveredAt(order, time) ?? time) >= since;
}

function earningOf({world}: Member, order: TownOrder, at: number): Movement[] {
  const shop = vendorsIn(world)[order.vendor_id ?? 0];
  const value = pearlsOf(paidForGoods(world, order));
  if (!shop || value <= 0) {
    return [];
  }
  const subtitle = [`Order #${order.id}`, `طلب رقم ${order.id}`] as const;
  return [{at, type: 'earn', title: shop.name, subtitle, value, order_id: order.id}];
}

/** Takes off the pearls whose day has come. */
function expirePearls({world, account}: Member) {
  const ledger = ledgerOf({world, account});
  const {value, at} = ledger.expiring ?? {value: 0, at: Infinity};
  if (!account.pearls || at > now(world).getTime()) {
    return;
  }
  delete ledger.expiring;
  const lost = Math.min(value, account.pearls.available);
  if (lost > 0) {
    ledger.movements.push({...EXPIRED, at, value: -lost});
    account.pearls.available -= lost;
  }
}

/** Books the orders that have been delivered since the last request; a tier is never lost by it. */
export function creditOrders({world, account}: Asked) {
  if (!account?.pearls) {
    return;
  }
  expirePearls({world, account});
  const {pearls} = account;
  const {since, movements} = ledgerOf({world, account});
  for (const order of ordersOf(world, account.id)) {
    const at = deliveredAt(order, now(world).getTime());
    if (at === null || at < since || movements.some(({order_id}) => order_id === order.id)) {
      continue;
    }
    for (const earning of earningOf({world, account}, order, at)) {
      const cashback = cashbackOf(paidForGoods(world, order), pearls.tier);
      if (cashback > 0) {
        moveWallet(world, account.id, cashback, ['Club cashback', 'استرداد النادي النقدي']);
      }
      movements.push(earning);
      pearls.available += earning.value;
      pearls.progress += earning.value;
      pearls.tier = Math.max(pearls.tier, levelFor(pearls.progress));
    }
  }
}

/** False, and nothing is spent, when the balance does not cover the price. */
export function spendPearls(member: Member, price: number, title: Words): boolean {
  const {pearls} = member.account;
  if (!pearls || pearls.available < price) {
    return false;
  }
  const at = now(member.world).getTime();
  const subtitle = ['Reward redeemed', 'استبدال مكافأة'] as const;
  const {movements, expiring} = ledgerOf(member);
  movements.push({at, type: 'redeem', title, subtitle, value: -price});
  pearls.available -= price;
  // The oldest are spent first.
  if (expiring) {
    expiring.value = Math.max(0, expiring.value - price);
  }
  return true;
}

/** Newest first, with what the running orders are going to earn. */
export function movementsOf(member: Member): Movement[] {
  if (!member.account.pearls) {
    return [];
  }
  const time = now(member.world).getTime();
  const coming = ordersOf(member.world, member.account.id)
    .filter(order => order.started_at !== null && isCurrentOrder(order, time))
    .flatMap(order => earningOf(member, order, order.placed_at))
    .map(earning => ({...earning, pending: true}));
  return [...coming, ...ledgerOf(member).movements].sort((one, other) => other.at - one.at);
}

/** What the history and the balance card warn of. */
export function expiringOf(member: Member): {value: number; days: number} | undefined {
  const {value, at} = ledgerOf(member).expiring ?? {value: 0, at: 0};
  const days = Math.ceil((at - now(member.world).getTime()) / DAY);
  return value > 0 ? {value, days} : undefined;
}

export const expiryWords = (days: number): Words => [
  `Expire in ${days} ${days === 1 ? 'day' : 'days'}`,
  `تنتهي خلال ${['يوم', 'يومين'][days - 1] ?? `${days} ${days <= 10 ? 'أيام' : 'يوماً'}`}`,
];
