import {chefsOf} from '@dev-backend/shops/page/chefs';
import {flag, vendorRecord} from '@dev-backend/shops/records';
import {chance, type TownVendor} from '@dev-backend/shops/town';
import {cellOf, nearestArea} from '@dev-backend/town/areas';
import {bannerColours, bannerPicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {PAGE_LENGTH, SectionKind, Slug} from '@/constants/listing';

import {Group, groupOf} from './filters';
import {productsOf} from './productSections';
import type {Scene, SectionMaker, SentSection} from './scene';

const IN_A_RAIL = 10;
const IN_A_GRID = 6;

/** A vendor with what only listings tell of him. Every seventh has his numbers as texts. */
function listed(vendor: TownVendor, scene: Scene) {
  const record = vendorRecord(vendor, scene);
  const isNew = groupOf({...scene, vendors: [vendor]}, Group.NEW).length > 0;
  return {
    ...record,
    is_promoted: flag(vendor.id % 16 === 13),
    delivery_charge: vendor.delivery_charge,
    badge: isNew ? {label: say(['New', 'جديد'], scene), textColor: '#FFFFFF'} : null,
    ...(vendor.platform === PlatformType.STARS && {
      is_brand: vendor.id % 4 === 0,
      hide_slogan_tag: vendor.id % 3 !== 0,
    }),
    ...(vendor.platform === PlatformType.PRIME && {
      chefs: chefsOf(vendor, scene),
      products: vendor.id % 5 === 0 ? null : productsOf(scene, vendor).slice(0, 6),
    }),
    ...(vendor.id % 7 === 0 && {
      rate: String(record.rate),
      favourite: record.favourite ? ('1' as const) : ('0' as const),
    }),
  };
}

/** Every rail begins with other vendors. */
const shuffled = (vendors: TownVendor[], seed: number) =>
  vendors.filter(one => one.is_open).sort((a, b) => chance(a.id, seed) - chance(b.id, seed));

function railOf(scene: Scene, group: number, title: Words, seed = group) {
  const vendors = shuffled(groupOf(scene, group), seed);
  return {
    Header: say(title, scene),
    category_slug: `group-${group}`,
    Filter_id: group,
    category_id: group,
    is_paginated: flag(vendors.length > IN_A_RAIL),
    items: vendors
      .slice(0, IN_A_RAIL)
      .map(one => ({...listed(one, scene), horizontal_design: flag(true)})),
  };
}

type VendorRowKind =
  | SectionKind.VENDORS_HORIZONTAL
  | SectionKind.BRANDS
  | SectionKind.BRANDS_SQUARE
  | SectionKind.BRANDS_COMPACT
  | SectionKind.BRANDS_VERTICAL
  | SectionKind.STARS_GRID
  | SectionKind.STARS_PAGER;

/** Any section that is just a title and some vendors of a group. */
export const vendorRow =
  (items_type: VendorRowKind, group: Group, title: Words): SectionMaker =>
  scene => {
    const rail = railOf(scene, group, title, group + items_type.length);
    const isGrid = items_type === SectionKind.STARS_GRID;
    return {items_type, ...rail, items: isGrid ? rail.items.slice(0, IN_A_GRID) : rail.items};
  };

/** What the app asks for reels with. */
export const reelQuery = ({language, platform, place}: Scene) => ({
  cell_id: cellOf(nearestArea(place)),
  location_id: nearestArea(place).id,
  has_pro: false,
  language_id: language,
  platform_id: platform,
  filter_id: null,
});

/** The rails between the restaurants of the unfiltered first page, by the position that they take. */
function railsBetween(scene: Scene) {
  const rail = {is_swimline: 1, items_type: SectionKind.VENDORS} as const;
  const small = railOf(scene, Group.PRO, ['Free delivery with Pro', 'توصيل مجاني مع برو']);
  const reels = {
    is_swimline: 1,
    items_type: SectionKind.REELS,
    Header: say(['Fresh from the kitchen', 'طازج من المطبخ'], scene),
    category_id: 1,
  } as const;
  return [
    [4, {...rail, ...railOf(scene, Group.NEW, ['New in town', 'جديد في المدينة'])}],
    [11, {...reels, items: [reelQuery(scene)]}],
    [
      18,
      {
        ...rail,
        ...small,
        items: small.items.map(one => ({...one, horizontal_design: flag(false)})),
      },
    ],
  ] as const;
}

const TITLES: Partial<Record<PlatformType, Words>> = {
  [PlatformType.RESTAURANT]: ['All restaurants', 'كل المطاعم'],
  [PlatformType.FLOWERS]: ['All florists', 'كل محلات الزهور'],
  [PlatformType.PHARMACY]: ['All pharmacies', 'كل الصيدليات'],
  [PlatformType.GROCERY]: ['All supermarkets', 'كل متاجر البقالة'],
  [PlatformType.STARS]: ['All stars', 'كل النجوم'],
  [PlatformType.CHARITY]: ['All charities', 'كل الجمعيات'],
  [PlatformType.PRIME]: ['All tables', 'كل الموائد'],
  [PlatformType.COFFEE]: ['Coffee near you', 'قهوة بالقرب منك'],
};

/** One page of the vertical's main list. */
export function mainList(
  scene: Scene,
  vendors: TownVendor[],
  {start = 0, length = PAGE_LENGTH, isLanding = false},
): SentSection {
  const page = vendors.slice(start, start + length);
  const isRich = isLanding && scene.platform === PlatformType.RESTAURANT;
  const rails = isRich ? railsBetween(scene) : [];
  return {
    items_type: SectionKind.VENDORS,
    category_slug: Slug.DEFAULT,
    Header: say(TITLES[scene.platform] ?? ['All shops', 'كل المتاجر'], scene),
    vendor_count: vendors.length,
    items: page.flatMap((vendor, index) => [
      ...rails.filter(([position]) => position === index).map(([, rail]) => rail),
      {
        ...listed(vendor, scene),
        ...(isRich && index === 7 && {products: productsOf(scene, vendor)}),
      },
    ]),
  };
}

/** Vendors, each with a rail of his products; with a `backdrop`, on a picture. */
export const vendorsWithProducts =
  (title: Words, backdrop?: {motif: string; line: Words; seed: number}): SectionMaker =>
  scene => ({
    items_type: SectionKind.VENDORS,
    category_slug: backdrop ? 'spotlight' : 'shelves',
    Header: say(title, scene),
    ...(backdrop && {
      bg_image: bannerPicture(scene, {shape: 'shelf', title, action: null, ...backdrop}),
      sub_title: say(backdrop.line, scene),
      text_color: bannerColours(backdrop.seed).ink,
      showVendorDetails: true,
    }),
    items: shuffled(scene.vendors, backdrop?.seed ?? 0)
      .slice(0, backdrop ? 1 : 3)
      .map(vendor => ({...listed(vendor, scene), products: productsOf(scene, vendor)})),
  });
