import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {vendorRecord} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {startTreasure, TREASURE_VENDORS, treasureOfferIn} from '@dev-backend/shops/treasure';

import {treasureGet} from '@/records/routes/treasure';

export const treasureRoutes = new Hono<TownEnv>();

serve(treasureRoutes, treasureGet, asked => {
  const {customers, ...config} = treasureOfferIn(asked.world);
  if (!asked.account || !customers.includes(asked.account.id)) {
    return {data: {config: null, vendors: []}};
  }
  startTreasure(asked, asked.account.id);
  const town = vendorsIn(asked.world);
  const vendors = TREASURE_VENDORS.flatMap(id => town[id] ?? []);
  return {data: {config, vendors: vendors.map(vendor => vendorRecord(vendor, asked))}};
});
