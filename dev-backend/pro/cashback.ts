import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {deliveredAt} from '@dev-backend/orders/orderClock';
import {ordersOf} from '@dev-backend/orders/orders';
import {moveWallet} from '@dev-backend/payments/wallet';
import {paidForGoods} from '@dev-backend/pearls/earning';
import {now, recordsOf, type World} from '@dev-backend/world';

import {roundToCents} from '@/utils/price/cents';

const promisedFor = (world: World, order: TownOrder) =>
  Math.max(0, roundToCents(paidForGoods(world, order) * 0.03));

/** What each delivered order has paid, by customer; those before the first request pay nothing. */
const settledIn = recordsOf(
  'proSettledOrders',
  (): Record<number, Record<TownOrder['id'], number>> => ({}),
);

/** What an order has paid to a member, or is going to. */
export const proCashbackOf = ({world, account}: SignedIn, order: TownOrder) =>
  settledIn(world)[account.id]?.[order.id] ?? promisedFor(world, order);

/** An order that is delivered to a member pays its cashback, and adds to their savings. */
export function creditProCashback({world, account}: SignedIn) {
  const time = now(world).getTime();
  const delivered = ordersOf(world, account.id).filter(order => deliveredAt(order, time) !== null);
  const settled = (settledIn(world)[account.id] ??= Object.fromEntries(
    delivered.map(({id}) => [id, 0]),
  ));
  for (const order of delivered.filter(({id}) => !(id in settled))) {
    const cashback = account.pro ? promisedFor(world, order) : 0;
    settled[order.id] = cashback;
    if (!account.pro) {
      continue;
    }
    account.pro.savings = roundToCents(account.pro.savings + cashback + (order.waived_by_pro ?? 0));
    if (cashback > 0) {
      moveWallet(world, account.id, cashback, ['Pro cashback', 'استرداد برو النقدي']);
    }
  }
}
