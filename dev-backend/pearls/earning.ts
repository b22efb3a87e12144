/** What an order earns a member. The checkout, the tracking and the history all count here. */

import {EVENT_TICKETS, SHOP_ORDER, type TownOrder} from '@dev-backend/orders/order';
import {findProduct} from '@dev-backend/shops/products';
import type {World} from '@dev-backend/world';

import {PEARL_TIER_LEVEL, PlatformType} from '@/constants/enumerations';
import {roundToCents} from '@/utils/price/cents';

import {RIYALS_PER_PEARL} from './tiers';

/** `paid` is the price of the goods after discounts. */
export const pearlsOf = (paid: number) =>
  Math.max(0, Math.floor(roundToCents(paid) / RIYALS_PER_PEARL));

/** From the gold tier on, 2 % go back into the wallet. */
export const cashbackOf = (paid: number, tier = 0) =>
  tier >= PEARL_TIER_LEVEL.GOLD ? Math.max(0, roundToCents(paid * 0.02)) : 0;

/** The part of a placed order that earns: no fees, tips, donations, event tickets or errands. */
export function paidForGoods(world: World, {service_type, lines, discount}: TownOrder) {
  const goods = lines
    .filter(
      ({product_id}) =>
        product_id !== EVENT_TICKETS &&
        findProduct(world, product_id)?.vendor.platform !== PlatformType.CHARITY,
    )
    .reduce((sum, {price, quantity}) => sum + price * quantity, 0);
  return service_type === SHOP_ORDER ? goods - discount : 0;
}
