// What the ids of tiles, chips and cuisines mean to this back end.

import {cuisineList} from '@dev-backend/shops/records';
import {chance, deliveryMinutes, type TownVendor} from '@dev-backend/shops/town';
import {distance} from '@dev-backend/town/areas';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {ChipId, FilterId} from '@/constants/listing';
import type {FilterBy} from '@/records/listing';

import type {Scene} from './scene';

/** Lists of vendors that tiles, banners and "See All" ask for, besides those of `FilterId`. */
export enum Group {
  TOP_RATED = 21,
  OFFERS = 22,
  FAST = 23,
  NEW = 24,
  PRO = 25,
  BRANDS = 26,
  NEARBY = 27,
  BUDGET = 28,
}

export enum SortOrder {
  RECOMMENDED = 1,
  RATING = 2,
  FASTEST = 3,
  NEAREST = 4,
}

/** Its options are ten times the least rating. */
export const RATING_CHIP = 5;

const FAST_MINUTES = 30;
const NEAR_KM = 5;
const FAR_KM = 12;

type Test = (vendor: TownVendor, scene: Scene) => boolean;

const km = (vendor: TownVendor, {place}: Scene) => distance(vendor, place);
const minutes = (vendor: TownVendor, {place}: Scene) => deliveryMinutes(vendor, place);

const GROUPS: Record<number, Test> = {
  [FilterId.FREE_DELIVERY]: vendor => vendor.delivery_charge === 0,
  [Group.TOP_RATED]: vendor => vendor.rating >= 4.5,
  [Group.OFFERS]: vendor => vendor.discount > 0,
  [Group.FAST]: (vendor, scene) => minutes(vendor, scene) <= FAST_MINUTES,
  [Group.NEW]: vendor => chance(vendor.id, 21) > 0.7,
  [Group.PRO]: vendor => vendor.is_pro,
  [Group.BRANDS]: vendor => vendor.rating >= 4,
  [Group.NEARBY]: (vendor, scene) => km(vendor, scene) <= NEAR_KM,
  [Group.BUDGET]: vendor => vendor.minimum_order <= 20,
};

const CHIPS: Record<number, Test | undefined> = {
  [ChipId.OFFERS]: GROUPS[Group.OFFERS],
  [ChipId.FAST_DELIVERY]: GROUPS[Group.FAST],
  [ChipId.FREE_DELIVERY]: GROUPS[FilterId.FREE_DELIVERY],
  [ChipId.PRO]: GROUPS[Group.PRO],
  [ChipId.TAKE_AWAY]: vendor => vendor.has_takeaway,
};

const RANKS: Record<number, (vendor: TownVendor, scene: Scene) => number> = {
  [SortOrder.RATING]: vendor => -vendor.rating,
  [SortOrder.FASTEST]: minutes,
  [SortOrder.NEAREST]: km,
};

export const groupOf = (scene: Scene, id: number) =>
  scene.vendors.filter(vendor => GROUPS[id]?.(vendor, scene) ?? true);

/** The cuisines that the vertical's vendors offer. */
export function cuisinesOf(scene: Scene) {
  const offered = new Set(scene.everyone.map(({kind}) => say(kind.cuisine, scene)));
  return cuisineList(scene).filter(({name}) => offered.has(name));
}

export type Choice = {filter_id: number[]; filter_by: FilterBy[]; cuisines: number[]};

/** A brand stands in a list once; its row leads to the other branches. */
export const isFirstOfBrand = ({branch}: TownVendor, index: number, all: TownVendor[]) =>
  !branch || all.findIndex(other => other.branch?.brand === branch.brand) === index;

/** The vendors that fit everything chosen, in the chosen order. */
export function chosenVendors(scene: Scene, {filter_id, filter_by, cuisines}: Choice) {
  const option = (chip: number) => Number(filter_by.find(({id}) => id === chip)?.item_id ?? 0);
  const tests = [...filter_id.map(id => GROUPS[id]), ...filter_by.map(({id}) => CHIPS[id])];
  const names = cuisineList(scene)
    .filter(({id}) => cuisines.includes(id))
    .map(({name}) => name);
  const offered = filter_id.includes(FilterId.OUT_OF_ZONE)
    ? scene.everyone.filter(one => !scene.vendors.includes(one) || km(one, scene) > FAR_KM)
    : scene.vendors;
  const rank =
    RANKS[option(ChipId.SORT)] ?? (scene.platform === PlatformType.COFFEE ? km : () => 0);
  return offered
    .filter(vendor => tests.every(test => test?.(vendor, scene) ?? true))
    .filter(vendor => vendor.rating * 10 >= option(RATING_CHIP))
    .filter(({kind}) => cuisines.length === 0 || names.includes(say(kind.cuisine, scene)))
    .sort((a, b) => rank(a, scene) - rank(b, scene));
}
