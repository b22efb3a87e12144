import type {Asked} from '@dev-backend/asked';
import type {TownOrder} from '@dev-backend/orders/order';
import {findProduct, menuOf} from '@dev-backend/shops/products';
import {hasStamps} from '@dev-backend/shops/records';
import {isCafeDrink} from '@dev-backend/shops/seedMenu';
import type {TownVendor} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';
import {recordsOf, type World} from '@dev-backend/world';

import type {VendorStampCard} from '@/records/vendorPage';

export const STAMPS_PER_DRINK = 6;
const FREE_DRINKS = 7;

/** What a full card pays for: the drinks at the head of the menu. */
export const freeDrinksOf = (world: World, vendor: TownVendor) =>
  menuOf(world, vendor).slice(0, FREE_DRINKS);

/** Stamps not yet spent, by customer and vendor. */
export const stampsIn = recordsOf('stamps', (): Record<number, Record<number, number>> => ({
  102: {11201: 4, 11202: 7},
}));

/** A paid drink earns a stamp, a free one costs a card of them. A cancelled order takes both back. */
export function moveStamps(world: World, {customer_id, lines}: TownOrder, direction: 1 | -1) {
  const cards = (stampsIn(world)[customer_id] ??= {});
  for (const {product_id, quantity, price} of lines) {
    const {vendor, product} = findProduct(world, product_id) ?? {};
    if (vendor && product && hasStamps(vendor) && isCafeDrink(product, vendor)) {
      const each = price > 0 ? 1 : -STAMPS_PER_DRINK;
      cards[vendor.id] = Math.max((cards[vendor.id] ?? 0) + direction * quantity * each, 0);
    }
  }
}

export function stampCardOf(vendor: TownVendor, asked: Asked): VendorStampCard | undefined {
  if (!hasStamps(vendor)) {
    return undefined;
  }
  const held = stampsIn(asked.world)[asked.account?.id ?? 0]?.[vendor.id] ?? 0;
  const ready = Math.floor(held / STAMPS_PER_DRINK);
  return {
    redeem_amount: STAMPS_PER_DRINK,
    progress: ready > 0 ? STAMPS_PER_DRINK : held,
    ready_to_claim: ready,
    popup: {
      title: say(['Your stamp card', 'بطاقة أختامك'], asked),
      sub_text: say(
        [
          `Collect ${STAMPS_PER_DRINK} stamps and your next drink is free.`,
          `اجمع ${STAMPS_PER_DRINK} أختام واحصل على مشروبك التالي مجاناً.`,
        ],
        asked,
      ),
      cta_text: ready > 0 ? say(['Choose a drink', 'اختر مشروباً'], asked) : '',
      note: say(['Each drink earns one stamp.', 'كل مشروب يمنحك ختماً واحداً.'], asked),
    },
  };
}
