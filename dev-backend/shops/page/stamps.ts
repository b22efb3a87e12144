import type {Asked} from '@dev-backend/asked';
import {menuOf} from '@dev-backend/shops/products';
import {hasStamps} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {recordsOf, type World} from '@dev-backend/world';

import type {VendorStampCard} from '@/records/vendorPage';

import {say} from './details';

export const STAMPS_PER_DRINK = 6;
const FREE_DRINKS = 7;

/** What a full card pays for: the drinks at the head of the menu. */
export const freeDrinksOf = (world: World, vendor: TownVendor) =>
  menuOf(world, vendor).slice(0, FREE_DRINKS);

/** Stamps not yet spent, by customer and vendor. */
export const stampsIn = recordsOf('stamps', (): Record<number, Record<number, number>> => ({
  102: {11201: 4, 11202: 7},
}));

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
      title: say(asked, 'Your stamp card', 'بطاقة أختامك'),
      sub_text: say(
        asked,
        `Collect ${STAMPS_PER_DRINK} stamps and your next drink is free.`,
        `اجمع ${STAMPS_PER_DRINK} أختام واحصل على مشروبك التالي مجاناً.`,
      ),
      cta_text: ready > 0 ? say(asked, 'Choose a drink', 'اختر مشروباً') : '',
      note: say(asked, 'Each drink earns one stamp.', 'كل مشروب يمنحك ختماً واحداً.'),
    },
  };
}
