import type {Asked} from '@dev-backend/asked';
import {chosenVendors} from '@dev-backend/listing/filters';
import type {Scene} from '@dev-backend/listing/scene';
import {menuOf, type TownProduct} from '@dev-backend/shops/products';
import {flag, vendorRecord} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {platformName} from '@dev-backend/town/platforms';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import type {searchResultItem} from '@/records/search';
import type {Sent} from '@/records/shape';
import {searchable} from '@/utils/searchable';

import {FILTERS} from './controls';
import {findWares, Match, matcherOf, productRecords} from './matching';

type Hit = {vendor: TownVendor; wares: TownProduct[]; rank: number};
type Entry = Sent<typeof searchResultItem>;

const MOST_VENDORS = 25;
const MOST_WARES = 24;
/** Of each vendor, when no word is sought. */
const TASTERS = 6;
/** With this many vendors, the last of them pay for a lane. */
const SPONSORED_FROM = 6;

/**
 * Open vendors first; among them those found by words of their name, of their cuisine, of a ware, then by
 * parts of these: "tea" is not meant for a steak house.
 * Without a word all vendors are hits: "restaurants with free delivery" seeks none.
 */
export function findHits(scenes: Scene[], text: string, filterKeys: unknown[]): Hit[] {
  const matches = text ? matcherOf(text) : () => Match.WORDS;
  const filter_id = FILTERS.filter(({key}) => filterKeys.includes(key)).map(({id}) => id);
  const hits = scenes.flatMap(scene =>
    chosenVendors(scene, {filter_id, filter_by: [], cuisines: []}).flatMap(vendor => {
      const found = findWares(scene, vendor, matches);
      const [name, cuisine] = [vendor.name, vendor.kind.cuisine].map(matches);
      const fit = [
        name === Match.WORDS,
        cuisine === Match.WORDS,
        found.some(ware => ware.name.map(searchable).includes(searchable(text))),
        found[0] && matches(found[0].name) === Match.WORDS,
        name,
        cuisine,
        found.length > 0,
      ].findIndex(Boolean);
      if (fit < 0) {
        return [];
      }
      const wares = found.length > 0 ? found : menuOf(scene.world, vendor);
      return [
        {
          vendor,
          wares: wares.slice(0, text ? MOST_WARES : TASTERS),
          rank: fit + (vendor.is_open ? 0 : 10),
        },
      ];
    }),
  );
  return hits.sort((one, other) => one.rank - other.rank).slice(0, MOST_VENDORS);
}

export const productsOf = (hits: Hit[], asked: Asked) =>
  hits.flatMap(({vendor, wares}) => productRecords(wares, vendor, asked));

function vendorEntry({vendor, wares}: Hit, asked: Asked): Entry {
  const products = productRecords(wares, vendor, asked);
  return {
    ...vendorRecord(vendor, asked),
    ...(vendor.id % 2 === 0 && {rate: String(vendor.rating), description: null}),
    platform_name: platformName(vendor.platform, asked.language),
    has_promotion: flag(vendor.discount),
    product_id: products[0]?.id,
    product_name: products[0]?.name,
    products,
  };
}

/** A search among groceries begins with the best shop's products alone. */
export function entriesOf(hits: Hit[], asked: Asked, platform?: number): Entry[] {
  const entries = hits.map(hit => vendorEntry(hit, asked));
  if (platform === PlatformType.GROCERY && entries.length > 1) {
    entries[0] = {...entries[0], show_as_products: 1, max_to_show: 4};
  }
  if (hits.length >= SPONSORED_FROM) {
    const sponsors = hits.filter(({vendor}) => vendor.is_open).slice(-4);
    entries.splice(2, 0, {
      is_swimline: 1,
      title: say(['You may also like', 'قد يعجبك أيضاً'], asked),
      products: productsOf(
        sponsors.map(hit => ({...hit, wares: hit.wares.slice(0, 2)})),
        asked,
      ),
    });
  }
  return entries;
}
