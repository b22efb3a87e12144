import type {SignedIn} from '@dev-backend/guards';
import type {TownOrder} from '@dev-backend/orders/order';
import {deliveredAt} from '@dev-backend/orders/orderClock';
import {ordersOf} from '@dev-backend/orders/orders';
import {moveWallet} from '@dev-backend/payments/wallet';
import {paidForGoods} from '@dev-backend/pearls/earning';
import {now, recordsOf, type World} from '@dev-backend/world';

import {roundToCents} from '@/utils/price/cents';

export const proCashbackOf = (world: World, order: TownOrder) =>
  Math.max(0, roundToCents(paidForGoods(world, order) * 0.03));

/** The delivered orders that have been looked at; those before the first request earn nothing. */
const settledIn = recordsOf('proSettledOrders', (): Record<number, number[]> => ({}));

/** An order that is delivered to a member pays its cashback, and adds to their savings. */
export function creditProCashback({world, account}: SignedIn) {
  const time = now(world).getTime();
  const delivered = ordersOf(world, account.id).filter(order => deliveredAt(order, time) !== null);
  const settled = (settledIn(world)[account.id] ??= delivered.map(({id}) => id));
  for (const order of delivered.filter(({id}) => !settled.includes(id))) {
    settled.push(order.id);
    if (!account.pro) {
      continue;
    }
    const cashback = proCashbackOf(world, order);
    account.pro.savings = roundToCents(account.pro.savings + cashback + (order.waived_by_pro ?? 0));
    if (cashback > 0) {
      moveWallet(world, account.id, cashback, ['Pro cashback', 'استرداد برو النقدي']);
    }
  }
}
