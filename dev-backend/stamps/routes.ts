import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {serveCustomer} from '@dev-backend/serve';
import {freeDrinksOf, stampCardOf, stampsIn} from '@dev-backend/shops/page/stamps';
import {productRecord} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';

import {customerStamps} from '@/records/routes/stamps';

export const stampRoutes = new Hono<TownEnv>();

// The fullest card first. One that a free drink has emptied stays.
serveCustomer(stampRoutes, customerStamps, asked => {
  const town = vendorsIn(asked.world);
  const cafes = Object.entries(stampsIn(asked.world)[asked.account.id] ?? {})
    .sort(([, one], [, other]) => other - one)
    .flatMap(([id]) => town[Number(id)] ?? []);
  const stamps = cafes.map(cafe => {
    const card = stampCardOf(cafe, asked);
    const drinks = card?.ready_to_claim ? freeDrinksOf(asked.world, cafe) : null;
    return {
      vendor: vendorRecord(cafe, asked),
      stamps: card && {...card, progress: String(card.progress)},
      product: {
        stamps_redeemable_products: drinks?.map(drink => productRecord(drink, cafe, asked)) ?? null,
      },
    };
  });
  return {data: {stamps}};
});
