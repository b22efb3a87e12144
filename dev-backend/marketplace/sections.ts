import {banners, toVendor} from '@dev-backend/listing/banners';
import {Group, RATING_CHIP} from '@dev-backend/listing/filters';
import {productRail, Shelf} from '@dev-backend/listing/productSections';
import type {Scene} from '@dev-backend/listing/scene';
import {vendorRow, vendorsWithProducts} from '@dev-backend/listing/vendorSections';
import {picture, tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import {BannerDesign, ChipId, SectionKind} from '@/constants/listing';
import {CATEGORIES} from '@/records/marketplace';

import {type Category, WareOrder} from './wares';

const TINTS = ['#FFF1DB', '#E7F5E9', '#FDE7E9', '#EFEAFD', '#E3F1FB', null];

export const categoryRow = (scene: Scene, categories: Category[], has_icon: boolean) => ({
  items_type: CATEGORIES,
  id: 1,
  header: say(['Shop by category', 'تسوّق حسب الفئة'], scene),
  items: categories.map(({id, name, emoji}) => ({
    id: id % 5 === 0 ? String(id) : id,
    name: say(name, scene),
    image: has_icon ? tilePicture(scene, emoji) : null,
    has_icon,
    bgColor: TINTS[id % TINTS.length],
  })),
});

export function filterBar(scene: Scene) {
  const {origin} = scene;
  const chip = (id: number, label: Words) => ({id, label: say(label, scene)});
  const option = (id: number, words: Words) => ({id, text: say(words, scene)});
  const filters = [
    {
      ...chip(ChipId.SORT, ['Sort by', 'الترتيب']),
      items_type: 'radio',
      items: [
        option(WareOrder.RECOMMENDED, ['Recommended', 'المقترحة']),
        option(WareOrder.CHEAPEST, ['Price: low to high', 'السعر: من الأقل إلى الأعلى']),
        option(WareOrder.DEAREST, ['Price: high to low', 'السعر: من الأعلى إلى الأقل']),
        option(WareOrder.RATING, ['Highest rated shops', 'المتاجر الأعلى تقييماً']),
      ],
    },
    {
      ...chip(ChipId.PRICE, ['Price', 'السعر']),
      items_type: 'number',
      items: [option(1, ['Lowest price', 'أقل سعر']), option(2, ['Highest price', 'أعلى سعر'])],
    },
    {...chip(ChipId.OFFERS, ['Offers', 'العروض']), prefixIconEnabled: true},
    {...chip(ChipId.PRO, ['Pro', 'برو']), prefixIconEnabled: true},
    {
      ...chip(RATING_CHIP, ['Rating', 'التقييم']),
      category_img: picture(origin, 'icon', '⭐'),
      items_type: 'pill',
      items: [40, 43, 45, 48].map(id => ({id, name: `${(id / 10).toFixed(1)}+`})),
    },
    chip(ChipId.FAST_DELIVERY, ['Under 30 min', 'أقل من 30 دقيقة']),
    {...chip(ChipId.FREE_DELIVERY, ['Free delivery', 'توصيل مجاني']), items: null},
  ];
  return {items_type: SectionKind.SORT, items: [{filters}]};
}

/** Between the categories and the filter bar of the root page. */
export const SHOP_WINDOW = [
  banners(
    BannerDesign.CAROUSEL,
    [['Sound and screens', 'صوت وشاشات'], '🎧 📱 🎮', toVendor(2006)],
    [['Play all day', 'العب طوال اليوم'], '🧸 🧩 🪁', toVendor(2001)],
    [
      ['Top rated shops', 'أفضل المتاجر'],
      '🛍️ ⭐',
      () => ({filter_id: Group.TOP_RATED, category_slug: `group-${Group.TOP_RATED}`}),
    ],
  ),
  vendorRow(SectionKind.BRANDS, Group.BRANDS, ['Shops you know', 'متاجر تعرفها']),
  productRail(Shelf.POPULAR, ['Best sellers', 'الأكثر مبيعاً']),
];

/** Between the products of the unfiltered root page, by the number of the page that they end. */
export const INSERTS = [
  productRail(Shelf.DEALS, ['On offer', 'عليها عروض'], {compact: '🏷️'}),
  vendorsWithProducts(['From the shelves', 'من الرفوف']),
  productRail(Shelf.NEW, ['Just arrived', 'وصل حديثاً']),
  vendorRow(SectionKind.BRANDS_SQUARE, Group.TOP_RATED, ['Top rated shops', 'أفضل المتاجر']),
];
