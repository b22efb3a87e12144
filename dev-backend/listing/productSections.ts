import {menuOf, productRecord, type TownProduct} from '@dev-backend/shops/products';
import {vendorRef} from '@dev-backend/shops/records';
import {chance, type TownVendor} from '@dev-backend/shops/town';
import {
  bannerColours,
  bannerPicture,
  tilePicture,
  vendorCover,
  warePicture,
} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {PAGE_LENGTH, SectionKind, Slug} from '@/constants/listing';

import type {Scene, SectionMaker, SentSection} from './scene';

/** Lists of products that "See All" asks for by `filter_id`. */
export enum Shelf {
  DEALS = 301,
  POPULAR = 302,
  SMALL_PRICES = 303,
  NEW = 304,
}

const SHELVES: Record<number, (product: TownProduct) => boolean> = {
  [Shelf.DEALS]: product => product.promotion !== null,
  [Shelf.POPULAR]: product => product.id % 1000 <= 4,
  [Shelf.SMALL_PRICES]: product => product.price > 0 && product.price <= 20,
  [Shelf.NEW]: product => chance(product.id, 31) > 0.6,
};

export const isShelf = (id: number) => id in SHELVES;

const SELLERS = 15;
const IN_A_RAIL = 12;

/** The products of the vertical's first open vendors, mixed. Shops of one kind sell a ware only once here. */
function waresOf(scene: Scene, shelf = 0) {
  const wares = scene.vendors
    .filter(vendor => vendor.is_open)
    .slice(0, SELLERS)
    .flatMap(vendor =>
      menuOf(scene.world, vendor)
        .slice(0, 60)
        .filter(product => SHELVES[shelf]?.(product) ?? true)
        .map(product => ({product, vendor, place: chance(product.id, shelf)})),
    )
    .sort((a, b) => a.place - b.place);
  return [...new Map(wares.map(ware => [ware.product.name[0], ware])).values()];
}

const recordsFor = (scene: Scene, wares: ReturnType<typeof waresOf>) =>
  wares.map(({product, vendor}) => productRecord(product, vendor, scene));

export const productsOf = (scene: Scene, vendor: TownVendor) =>
  menuOf(scene.world, vendor)
    .slice(0, 12)
    .map(product => productRecord(product, vendor, scene));

type Look = {compact?: string; backdrop?: string};

/** Plain, `compact` with that emoji, or on a `backdrop` of that motif. */
export const productRail =
  (shelf: Shelf, title: Words, {compact, backdrop}: Look = {}): SectionMaker =>
  scene => ({
    items_type: SectionKind.PRODUCTS,
    category_slug: `shelf-${shelf}`,
    is_swimline: 1,
    is_paginated: 1,
    Header: say(title, scene),
    FilterName: say(title, scene),
    Filter_id: shelf,
    showVendorDetails: true,
    showVendorDetail: true,
    ...(compact && {showType: 4, icon: tilePicture(scene, compact), bg_color: '#FFF1DB'}),
    ...(backdrop && {
      bg_image: bannerPicture(scene, {
        shape: 'shelf',
        title,
        action: null,
        motif: backdrop,
        seed: shelf,
      }),
      text_color: bannerColours(shelf).ink,
    }),
    items: recordsFor(scene, waresOf(scene, shelf).slice(0, IN_A_RAIL)),
  });

export const productGrid =
  (shelf: Shelf, count: number): SectionMaker =>
  scene => ({
    items_type: SectionKind.PRODUCTS,
    category_slug: `grid-${shelf}`,
    is_swimline: 0,
    items: recordsFor(scene, waresOf(scene, shelf).slice(0, count)),
  });

/** One page of a shelf that was asked for, in the place of the main list. */
export const wholeShelf = (scene: Scene, shelf: Shelf, start: number): SentSection => ({
  items_type: SectionKind.PAGINATED_PRODUCTS,
  category_slug: Slug.DEFAULT,
  items: recordsFor(scene, waresOf(scene, shelf).slice(start, start + PAGE_LENGTH)),
});

export const productPages = (scene: Scene, start = 0): SentSection => ({
  items_type: SectionKind.PAGINATED_PRODUCTS,
  category_slug: 'all-products',
  Header: say(['More to discover', 'اكتشف المزيد'], scene),
  items: recordsFor(scene, waresOf(scene).slice(start, start + PAGE_LENGTH)),
});

/** The categories of the first open vendors, each with its first product and each name once. */
function categoriesOf(scene: Scene, count: number) {
  const byName = new Map<string, {product: TownProduct; vendor: TownVendor}>();
  for (const vendor of scene.vendors.filter(one => one.is_open).slice(0, 8)) {
    for (const product of menuOf(scene.world, vendor)) {
      const name = say(product.category.name, scene);
      byName.set(name, byName.get(name) ?? {product, vendor});
    }
  }
  return [...byName].slice(0, count);
}

export const categoryTiles: SectionMaker = scene => ({
  items_type: SectionKind.CATEGORY_TILES,
  category_slug: 'categories',
  maxRows: 2,
  items: categoriesOf(scene, 12).map(([name, {product, vendor}], index) => ({
    ...vendorRef(vendor, scene),
    category_id: product.category.id,
    name,
    name_english: say(vendor.name, scene),
    banner_name: name,
    banner_image: tilePicture(scene, product.emoji),
    image: vendorCover(scene, vendor),
    bgColor: ['#FFF1DB', '#E7F5E9', '#FDE7E9', '#EFEAFD', '#E3F1FB'][index % 5],
    badge: index === 1 ? {label: say(['New', 'جديد'], scene), bgColor: '#00A955'} : null,
  })),
});

export const vendorCategories =
  (title: Words): SectionMaker =>
  scene => ({
    items_type: SectionKind.VENDOR_CATEGORIES,
    category_slug: 'vendor-categories',
    Header: say(title, scene),
    items: categoriesOf(scene, 20)
      .slice(-8)
      .map(([name, {product, vendor}]) => ({
        ...vendorRef(vendor, scene),
        name_english: name,
        image: warePicture(scene, product),
      })),
  });
