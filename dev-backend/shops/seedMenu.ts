import type {WareGroup} from '@dev-backend/menus/readMenu';
import {vendorMenu} from '@dev-backend/menus/vendorMenu';
import {quotaOf, RATION_SHOP} from '@dev-backend/tamween/rations';

import {PlatformType, PROMOTION_TYPE_IDS} from '@/constants/enumerations';

import {BOUQUET, dishChoices} from './choices/dishChoices';
import {LONG_MENU_VENDOR, longMenu} from './longMenu';
import type {TownProduct} from './products';
import {SHOWCASE_GROUPS, SHOWCASE_TRAITS, SHOWCASE_VENDOR} from './showcaseMenu';
import {chance, type TownVendor} from './town';

const {RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, STARS, PRIME, COFFEE, CHARITY} =
  PlatformType;
const KITCHENS = [RESTAURANT, STARS, PRIME, COFFEE];
const SHELVES = [MARKET, PHARMACY, GROCERY];
/** The first products of every menu are in stock and without a limit, so that a test can take them. */
const ALWAYS_AT_HAND = 8;

function groupsOf(vendor: TownVendor): WareGroup[] {
  if (vendor.id === LONG_MENU_VENDOR) {
    return longMenu();
  }
  const groups = vendorMenu(vendor);
  if (vendor.id !== SHOWCASE_VENDOR) {
    return groups;
  }
  const shown = SHOWCASE_GROUPS.flatMap(({wares}) => wares.map(({name}) => name[0]));
  const others = groups.map(({name, wares}) => ({
    name,
    wares: wares.filter(ware => !shown.includes(ware.name[0])),
  }));
  return [...SHOWCASE_GROUPS, ...others];
}

function choicesOf({id, name, category}: TownProduct, {platform}: TownVendor) {
  if (platform === FLOWERS) {
    return /bouquet/i.test(category.name[0]) ? BOUQUET : null;
  }
  const offersChoices =
    platform === COFFEE || (KITCHENS.includes(platform) && chance(id, 2) > 0.25);
  return offersChoices ? dishChoices(name[0], category.name[0]) : null;
}

function stockOf(id: number, {platform}: TownVendor): number | null {
  const luck = chance(id, 3);
  if (!SHELVES.includes(platform) || luck > 0.12) {
    return null;
  }
  return luck < 0.04 ? 0 : 2 + Math.floor(chance(id, 4) * 4);
}

export const isCafeDrink = ({category}: TownProduct, {platform}: TownVendor) =>
  platform === COFFEE && /coffee|cold/i.test(category.name[0]);

/** What chance gives a product of an ordinary menu. */
function traitsOf(product: TownProduct, vendor: TownVendor): Partial<TownProduct> {
  const {id} = product;
  if (vendor.id === RATION_SHOP) {
    return {limit: quotaOf(id)};
  }
  const ownShare = vendor.platform !== CHARITY && chance(id, 1) > 0.85 ? 10 : 0;
  const share = vendor.discount || ownShare;
  const mayRunOut = id % 1000 > ALWAYS_AT_HAND;
  const choices = choicesOf(product, vendor);
  return {
    promotion: share > 0 ? {type: PROMOTION_TYPE_IDS.DISC_PERCENT, value: share} : null,
    choices,
    stock: mayRunOut ? stockOf(id, vendor) : null,
    limit: mayRunOut && share > 0 && chance(id, 5) > 0.8 ? 3 : null,
    has_sticker: choices !== null && isCafeDrink(product, vendor),
    pictures: [MARKET, FLOWERS, PRIME].includes(vendor.platform) ? 3 : 1,
  };
}

export function seedMenu(vendor: TownVendor): TownProduct[] {
  const shown =
    vendor.id === SHOWCASE_VENDOR ? SHOWCASE_GROUPS.flatMap(one => one.wares).length : 0;
  let number = 0;
  return groupsOf(vendor).flatMap((group, index) =>
    group.wares.map(ware => {
      number += 1;
      const plain: TownProduct = {
        ...ware,
        id: vendor.id * 1000 + number,
        vendor_id: vendor.id,
        category: {id: vendor.id * 100 + index + 1, name: group.name},
        promotion: null,
        stock: null,
        limit: null,
        choices: null,
        has_sticker: false,
        pictures: 1,
        has_video: false,
      };
      return {...plain, ...(number <= shown ? SHOWCASE_TRAITS[number] : traitsOf(plain, vendor))};
    }),
  );
}
