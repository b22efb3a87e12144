import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {findProduct, productRecord} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {favouritesIn, favouritesOf} from '@dev-backend/town/favourites';
import {say} from '@dev-backend/words';

import {
  favouriteProductUpdate,
  favouritesGet,
  favouriteVendorUpdate,
} from '@/records/routes/favourites';

export const favouriteRoutes = new Hono<TownEnv>();

const ADDED = ['Added to your favourites.', 'تمت الإضافة إلى المفضلة.'] as const;
const REMOVED = ['Removed from your favourites.', 'تمت الإزالة من المفضلة.'] as const;
const UNKNOWN = ['This is no longer offered.', 'لم يعد هذا متوفراً.'] as const;

serveCustomer(favouriteRoutes, favouritesGet, asked => {
  const {vendors, products} = favouritesOf(asked);
  const town = vendorsIn(asked.world);
  return {
    favourites: vendors.flatMap(id => (town[id] ? [vendorRecord(town[id], asked)] : [])),
    products: products.flatMap(id => {
      const found = findProduct(asked.world, id);
      if (!found) {
        return [];
      }
      // A favourite product tells of its vendor too, so that a tap can open him.
      const {busy_by_min} = vendorRecord(found.vendor, asked);
      return [{...productRecord(found.product, found.vendor, asked), busy_by_min}];
    }),
  };
});

/** Puts the id last or takes it out; without a status the heart turns over. */
function change(asked: SignedIn, list: 'vendors' | 'products', id: number, status?: number) {
  const favourites = favouritesOf(asked);
  const others = favourites[list].filter(one => one !== id);
  const isAdded = status === undefined ? others.length === favourites[list].length : status === 1;
  favouritesIn(asked.world)[asked.account.id] = {
    ...favourites,
    [list]: isAdded ? [...others, id] : others,
  };
  return say(isAdded ? ADDED : REMOVED, asked);
}

// Neither answer holds an id: the app would take it for the favourite's.
serveCustomer(favouriteRoutes, favouriteVendorUpdate, (asked, context) => {
  const id = readNumber(asked.fields.vendor_id) ?? 0;
  if (!vendorsIn(asked.world)[id]) {
    return refuse(context, 404, UNKNOWN);
  }
  const message_en = change(asked, 'vendors', id, readNumber(asked.fields.status) ?? 0);
  return {status: 200, message_en};
});

serveCustomer(favouriteRoutes, favouriteProductUpdate, (asked, context) => {
  const id = readNumber(asked.fields.product_id) ?? 0;
  if (!findProduct(asked.world, id)) {
    return refuse(context, 404, UNKNOWN);
  }
  const message_en = change(asked, 'products', id, readNumber(asked.fields.status));
  return {message_en};
});
