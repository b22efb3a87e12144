// What the marketplace sells, and what its filters mean to this back end.

import {chosenVendors} from '@dev-backend/listing/filters';
import type {Scene} from '@dev-backend/listing/scene';
import {menuOf, promotionFields, type TownProduct} from '@dev-backend/shops/products';
import {chance, type TownVendor} from '@dev-backend/shops/town';

import {ChipId} from '@/constants/listing';
import type {FilterEntry} from '@/records/marketplace';

export type Ware = {product: TownProduct; vendor: TownVendor};

export enum WareOrder {
  RECOMMENDED = 1,
  CHEAPEST = 2,
  DEAREST = 3,
  RATING = 4,
}

const priceOf = ({product}: Ware) =>
  product.promotion ? promotionFields(product).promotion_price : product.price;

const RANKS: Record<number, (ware: Ware) => number> = {
  [WareOrder.CHEAPEST]: priceOf,
  [WareOrder.DEAREST]: ware => -priceOf(ware),
  [WareOrder.RATING]: ({vendor}) => -vendor.rating,
};

const waresOf = (scene: Scene, vendors: TownVendor[]): Ware[] =>
  vendors.flatMap(vendor => menuOf(scene.world, vendor).map(product => ({product, vendor})));

/** The categories of all menus, each name once. Their ids are the same at every place. */
export function categoriesOf(scene: Scene) {
  const byName = new Map<string, Ware>();
  for (const ware of waresOf(scene, scene.everyone)) {
    const [name] = ware.product.category.name;
    byName.set(name, byName.get(name) ?? ware);
  }
  return [...byName.values()].map(({product, vendor}, index) => ({
    id: index + 1,
    name: product.category.name,
    emoji: product.emoji,
    trade: vendor.kind.trade,
  }));
}
export type Category = ReturnType<typeof categoriesOf>[number];

/** The wares that fit everything chosen, in the chosen order. */
export function chosenWares(scene: Scene, chosen: FilterEntry[], category?: Category) {
  const entry = (id: ChipId, item_id?: number) =>
    chosen.find(one => one.id === id && (item_id === undefined || one.item_id === item_id));
  const [least, most] = [entry(ChipId.PRICE, 1)?.value, entry(ChipId.PRICE, 2)?.value];
  const rank = RANKS[entry(ChipId.SORT)?.item_id ?? 0] ?? (() => 0);
  const filter_by = chosen.filter(({id}) => id !== ChipId.OFFERS && id !== ChipId.SORT);
  const sellers = chosenVendors(scene, {filter_by, filter_id: [], cuisines: []});
  return waresOf(
    scene,
    sellers.filter(vendor => vendor.is_open),
  )
    .filter(({product}) => !category || product.category.name[0] === category.name[0])
    .filter(({product}) => !entry(ChipId.OFFERS) || product.promotion)
    .filter(ware => priceOf(ware) >= (least ?? 0) && priceOf(ware) <= (most ?? Infinity))
    .sort((a, b) => rank(a) - rank(b) || chance(a.product.id, 41) - chance(b.product.id, 41));
}
