import type {Asked} from '@dev-backend/asked';
import {menuOf, productRecord, type TownProduct} from '@dev-backend/shops/products';
import type {TownVendor} from '@dev-backend/shops/town';
import {
  bannerColours,
  bannerPicture,
  logoPicture,
  scenePicture,
  tilePicture,
} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {BannerDesign} from '@/constants/listing';
import type {Sent} from '@/records/shape';
import type {categoryGroup, vendorSection} from '@/records/vendorLanding';

import {brandsOf, type CustomList, themesOf} from './customLists';

type Section = Sent<typeof vendorSection>;
type Shop = {vendor: TownVendor; menu: TownProduct[]; asked: Asked};

const VENDOR_WITH_EVERY_SECTION = 1009;

const TINTS = ['#FDEBD3', '#DFF3E0', '#E2EDFC', '#FCE4EA', '#F0E7FB', '#FFF5CC', '#DDF4F2'];

const motifOf = (products: TownProduct[], count = 3) =>
  products
    .slice(0, count)
    .map(({emoji, motif}) => motif ?? emoji)
    .join(' ');

const shelvesOf = (menu: TownProduct[]) =>
  [...new Map(menu.map(({category}) => [category.id, category])).values()].map(category => ({
    ...category,
    products: menu.filter(product => product.category.id === category.id),
  }));

function categories({vendor, menu, asked}: Shop): Section {
  const all = shelvesOf(menu).map(({id, name, products}, index) => ({
    // The operator's older vendors have their ids as text.
    id: vendor.id % 4 === 0 ? String(id) : id,
    name_english: say(name, asked),
    icon: tilePicture(asked, motifOf(products, 2)),
    image: scenePicture(asked, 'cover', motifOf(products, 5), id),
    color_code: TINTS[index % TINTS.length],
    product_count: products.length,
    top_cat_id: vendor.id,
  }));
  const name_english = say(['Shop by category', 'تسوّق حسب القسم'], asked);
  const popular = {name_english: say(['Most visited', 'الأكثر زيارة'], asked)};
  const items: Sent<typeof categoryGroup>[] =
    vendor.id === VENDOR_WITH_EVERY_SECTION
      ? [
          {...popular, show_type: 2, categories: all.slice(0, 2)},
          {
            name_english: say(['On the side', 'إلى جانبها'], asked),
            show_type: 3,
            categories: all.slice(2),
          },
          {name_english, show_type: 4, maxRows: 1, categories: all},
        ]
      : [
          {
            name_english,
            show_type: all.length > 9 ? 4 : all.length === 4 ? 2 : 3,
            maxRows: all.length === 9 ? 3 : 2,
            categories: all,
          },
        ];
  return {item_type: 'categories', items};
}

/** They open a category, a list and a product. */
function banners({vendor, menu, asked}: Shop): Section {
  const [first, second] = shelvesOf(menu);
  const [newIn] = themesOf(vendor, menu);
  const star = second?.products[0];
  const shown = [
    first && {...first, opens: {category_id: first.id}},
    newIn && {...newIn, opens: {list_id: newIn.id, title: say(newIn.name, asked)}},
    star && {name: star.name, products: [star], opens: productRecord(star, vendor, asked)},
  ].filter(banner => banner !== undefined);
  return {
    item_type: 'banners',
    items: shown.map(({name, products, opens}, index) => {
      const seed = vendor.id * 10 + index;
      const action = ['Shop now', 'تسوّق الآن'] as const;
      return {
        vendor_id: vendor.id,
        platform_id: vendor.platform,
        ...opens,
        banner_id: seed,
        banner_name: say(name, asked),
        design_type: BannerDesign.ROW,
        banner_image: bannerPicture(asked, {
          shape: 'wide',
          title: name,
          action,
          motif: motifOf(products),
          seed,
        }),
      };
    }),
  };
}

const listTile = ({id, name}: CustomList, asked: Asked) => ({
  id,
  list_id: id,
  title: say(name, asked),
});

const listPicture = ({id, name, products}: CustomList, asked: Asked, shape: 'tall' | 'wide') =>
  bannerPicture(asked, {shape, title: name, action: null, motif: motifOf(products), seed: id});

const fullWidth = ({vendor, menu, asked}: Shop): Section => ({
  item_type: 'custom_list_group_full_width',
  items: themesOf(vendor, menu)
    .slice(2)
    .map(list => ({
      ...listTile(list, asked),
      banner_id: list.id,
      banner_name: say(list.name, asked),
      design_type: BannerDesign.CAROUSEL,
      banner_image: listPicture(list, asked, 'wide'),
    })),
});

const collections = ({vendor, menu, asked}: Shop): Section => ({
  item_type: 'custom_list_group_large',
  title: say(['Collections', 'مجموعات'], asked),
  items: themesOf(vendor, menu).map(list => ({
    ...listTile(list, asked),
    vendor_logo: null,
    image: listPicture(list, asked, 'tall'),
  })),
});

const brands = ({vendor, menu, asked}: Shop, lines: 1 | 2): Section => ({
  item_type: lines === 1 ? 'custom_list_group_small' : 'custom_list_group_small_2_line',
  title:
    lines === 1
      ? say(['Top brands', 'أبرز العلامات'], asked)
      : say(['Shop by brand', 'تسوّق حسب العلامة'], asked),
  ranking_type: 'horizontal',
  items: brandsOf(vendor, menu).map(list => ({
    ...listTile(list, asked),
    vendor_logo: logoPicture(asked.origin, list.name[0]),
  })),
});

function shelf({vendor, menu, asked}: Shop, theme: number, isOnPicture = false): Section {
  const lists = themesOf(vendor, menu).slice(theme, theme + 1);
  return {
    item_type: 'products',
    items: lists.map(({id, name, products}) => ({
      title: say(name, asked),
      custom_list_id: id,
      is_paginated: 1,
      products: products.slice(0, 12).map(product => productRecord(product, vendor, asked)),
      ...(isOnPicture && {
        text_color: bannerColours(id).ink,
        sub_title: say(['More for less', 'أكثر بسعر أقل'], asked),
        bg_image: bannerPicture(asked, {shape: 'wide', motif: motifOf(products), seed: id}),
      }),
    })),
  };
}

export function landingSectionsOf(vendor: TownVendor, asked: Asked): Section[] {
  const shop = {vendor, asked, menu: menuOf(asked.world, vendor)};
  const hasAll = vendor.id === VENDOR_WITH_EVERY_SECTION;
  const isGrocery = vendor.platform === PlatformType.GROCERY;
  return [
    banners(shop),
    categories(shop),
    {item_type: 'top_products', title: say(['Best sellers', 'الأكثر مبيعاً'], asked)},
    brands(shop, isGrocery ? 2 : 1),
    shelf(shop, 1, true),
    collections(shop),
    shelf(shop, 0),
    ...(hasAll || isGrocery ? [fullWidth(shop)] : []),
    ...(hasAll ? [brands(shop, 2)] : []),
  ];
}
