import type {Asked} from '@dev-backend/asked';
import {
  menuOf,
  productChangesIn,
  productRecord,
  type TownProduct,
} from '@dev-backend/shops/products';
import {hasStamps, vendorRecord} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {money} from '@dev-backend/town/money';
import {scenePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType, SORT_TYPES} from '@/constants/enumerations';
import type {menu, MenuChip, MenuTab} from '@/records/menu';
import type {Product} from '@/records/product';
import type {Sent} from '@/records/shape';

import {freeDrinksOf} from './stamps';

/** A product has one `category_filter_id`: the first of these that fits it. */
enum Chip {
  OFFERS = 1,
  SMALL_PRICES = 2,
  OTHERS = 3,
}
export const SMALL_PRICE = 20;
/** A shorter menu needs no chips. */
const LONG_MENU = 24;
/** Its last category has to be ordered a day ahead. */
const PRE_ORDER_VENDOR = 1015;

const chipOf = ({promotion, price}: TownProduct) =>
  promotion ? Chip.OFFERS : price > 0 && price < SMALL_PRICE ? Chip.SMALL_PRICES : Chip.OTHERS;

export const sortChoices = (asked: Asked) => [
  {id: SORT_TYPES.RECOMMENDED, title: say(['Recommended', 'الموصى به'], asked)},
  {id: SORT_TYPES.LOWEST_PRICE, title: say(['Lowest price', 'الأقل سعراً'], asked)},
  {id: SORT_TYPES.HIGHEST_PRICE, title: say(['Highest price', 'الأعلى سعراً'], asked)},
];

export const sortTitle = (asked: Asked) => say(['Sort by', 'الترتيب حسب'], asked);
export const offersTitle = (asked: Asked) => say(['Offers', 'العروض'], asked);
export const smallPricesTitle = (asked: Asked) =>
  say([`Under ${money(asked, SMALL_PRICE)}`, `أقل من ${money(asked, SMALL_PRICE)}`], asked);

function chipsOf(products: TownProduct[], asked: Asked): MenuChip[] {
  const items = sortChoices(asked).map((choice, index) => ({...choice, is_selected: index === 0}));
  return [
    {category_id: 0, title: say(['All', 'الكل'], asked), is_selected: true},
    ...[
      {category_id: Chip.OFFERS, title: offersTitle(asked)},
      {category_id: Chip.SMALL_PRICES, title: smallPricesTitle(asked)},
    ].filter(({category_id}) => products.some(product => chipOf(product) === category_id)),
    {title: sortTitle(asked), header_title: sortTitle(asked), items},
  ];
}

const preOrderInfo = (asked: Asked): Partial<MenuTab> => ({
  has_info_modal: true,
  modal: {
    image: scenePicture(asked, 'square', '⏰ 🎂', PRE_ORDER_VENDOR),
    title: say(['Made to order', 'يُحضَّر عند الطلب'], asked),
    description: say(
      [
        'The kitchen needs a day for these. Choose your time at checkout.',
        'يحتاج المطبخ يوماً لتحضير هذه الأصناف. اختر الموعد عند الدفع.',
      ],
      asked,
    ),
  },
});

/** A menu does not repeat its vendor's whole record in each product. */
const MENU_FIELDS = [
  'id',
  'vendor_id',
  'vendor_name',
  'platform_id',
  'DesignType',
  'multi_basket',
  'category_id',
  'name_english',
  'name_ar',
  'description_english',
  'product_img',
  'product_price',
  'has_promotion',
  'promotion_price',
  'promotion_type_id',
  'promotion_value',
  'has_options',
  'use_stock_system',
  'current_stock',
  'per_customer_limit',
  'tags',
  'num_stamps_earn',
  'stamps_icon',
  'delivery_time_min',
  'delivery_time_max',
  'averageDeliveryTime',
] as const;

const onMenu = (product: Product) =>
  Object.fromEntries(MENU_FIELDS.map(name => [name, product[name]])) as Pick<
    Product,
    (typeof MENU_FIELDS)[number]
  >;

/** In the order of the menu. */
export const categoriesOf = (products: TownProduct[]) =>
  products
    .filter((product, index) => product.category.id !== products[index - 1]?.category.id)
    .map(first => ({...first.category, first}));

function writeMenu(vendor: TownVendor, asked: Asked, categoryId?: number): Sent<typeof menu> {
  const all = menuOf(asked.world, vendor);
  const named = all.filter(({category}) => category.id === categoryId);
  const products = named.length > 0 ? named : all;
  const categories = categoriesOf(products);
  const seller = vendorRecord(vendor, asked);
  const listed = (product: TownProduct) => ({
    ...onMenu(productRecord(product, vendor, asked, seller)),
    category_filter_id: chipOf(product),
    // The operator's older vendors have their amounts as text.
    ...(vendor.id % 5 === 0 && {product_price: product.price.toFixed(2)}),
  });
  const hasChips = products.length >= LONG_MENU && vendor.platform !== PlatformType.CHARITY;
  return {
    product_list: categories.map(({id, name}) => ({
      id,
      name_english: say(name, asked),
      products: products.filter(({category}) => category.id === id).map(listed),
    })),
    tab_list: categories.map(({id, name}, index) => ({
      id,
      name_english: say(name, asked),
      ...(vendor.id === PRE_ORDER_VENDOR && index === categories.length - 1 && preOrderInfo(asked)),
    })),
    filters: hasChips ? chipsOf(products, asked) : null,
    stamps_redeemable_products: hasStamps(vendor)
      ? freeDrinksOf(asked.world, vendor).map(listed)
      : null,
  };
}

/** The last replies, as bytes: writing hundreds of products takes longer than the app to show them. */
const written = new Map<string, Uint8Array<ArrayBuffer>>();
const KEPT_MENUS = 20;

/** The JSON of the whole menu, or of the one category that is named. */
export function menuReply(vendor: TownVendor, asked: Asked, categoryId?: number) {
  const {origin, language, place, world} = asked;
  const key = JSON.stringify([
    origin,
    language,
    place,
    vendor,
    categoryId,
    productChangesIn(world),
  ]);
  const reply =
    written.get(key) ??
    new TextEncoder().encode(JSON.stringify({data: writeMenu(vendor, asked, categoryId)}));
  if (written.size >= KEPT_MENUS) {
    written.clear();
  }
  written.set(key, reply);
  return reply;
}
