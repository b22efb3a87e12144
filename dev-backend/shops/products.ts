import type {Asked} from '@dev-backend/asked';
import type {Ware} from '@dev-backend/menus/readMenu';
import {money} from '@dev-backend/town/money';
import {picture, warePicture} from '@dev-backend/town/pictures';
import {platformName} from '@dev-backend/town/platforms';
import {say, type Words} from '@dev-backend/words';
import {recordsOf, type World} from '@dev-backend/world';

import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import type {Tag} from '@/records/common';
import type {Product} from '@/records/product';
import {roundToCents} from '@/utils/price/cents';
import {calculatePromotionalPrice} from '@/utils/price/line';

import type {TownChoices} from './choices/choices';
import {flag, linkTo, vendorRecord, vendorRef} from './records';
import {isCafeDrink, seedMenu} from './seedMenu';
import {type TownVendor, vendorsIn} from './town';

/** A ware of one vendor. Menus are made when asked for; a world holds only what changed in it. */
export type TownProduct = Ware & {
  id: number;
  vendor_id: number;
  category: {id: number; name: Words};
  promotion: {type: PROMOTION_TYPE_IDS; value: number} | null;
  /** Null: as much as anyone wants. */
  stock: number | null;
  limit: number | null;
  choices: TownChoices | null;
  has_sticker: boolean;
  /** How many its gallery holds. */
  pictures: number;
  has_video: boolean;
};

export const productChangesIn = recordsOf(
  'products',
  (): Record<number, Partial<TownProduct>> => ({}),
);

const MENUS = new Map<number, TownProduct[]>();

function seededMenu(vendor: TownVendor): TownProduct[] {
  const menu = MENUS.get(vendor.id) ?? seedMenu(vendor);
  MENUS.set(vendor.id, menu);
  return menu;
}

export function menuOf(world: World, vendor: TownVendor): TownProduct[] {
  const changes = productChangesIn(world);
  return seededMenu(vendor).map(product => ({...product, ...changes[product.id]}));
}

export function findProduct(world: World, id: number) {
  const vendor = vendorsIn(world)[Math.floor(id / 1000)];
  const seeded = vendor && seededMenu(vendor).find(one => one.id === id);
  return vendor && seeded
    ? {vendor, product: {...seeded, ...productChangesIn(world)[id]}}
    : undefined;
}

export function promotionFields({price, promotion}: TownProduct) {
  const rule = {
    has_promotion: flag(promotion),
    promotion_type_id: promotion?.type,
    promotion_value: promotion?.value ?? 0,
  };
  const promotion_price = roundToCents(calculatePromotionalPrice(rule, price));
  return {...rule, product_price: price, promotion_price};
}

function productTags({promotion, limit}: TownProduct, asked: Asked): Tag[] {
  const tags: Tag[] = [];
  if (promotion) {
    const {type, value} = promotion;
    const words: Words =
      type === PROMOTION_TYPE_IDS.DISC_PERCENT
        ? [`${value}% off`, `خصم ${value}%`]
        : [`${money(asked, value)} off`, `خصم ${money(asked, value)}`];
    const look = {design: 'badge', bg_color: '#C0182B', text_color: '#FFFFFF'};
    tags.push({type: 'discount', text: say(words, asked), ...look});
  }
  if (limit) {
    const words: Words = [`Max ${limit}`, `الحد ${limit}`];
    tags.push({text: say(words, asked), bg_color: '#FFF1DB', text_color: '#7A3E06'});
  }
  return tags;
}

/** Whoever lists many products of one vendor makes `seller` once. */
export function productRecord(
  product: TownProduct,
  vendor: TownVendor,
  asked: Asked,
  seller = vendorRecord(vendor, asked),
): Product {
  const {language, origin} = asked;
  const {promotion} = product;
  const name = say(product.name, asked);
  const square = warePicture(asked, product);
  const wide = warePicture(asked, product, 'cover');
  const link = `${linkTo(vendor)}&product_id=${product.id}`;
  const below = (address: string) => address.replace(`${origin}/pictures/`, '');
  return {
    ...vendorRef(vendor, asked),
    id: product.id,
    product_id: product.id,
    category_id: product.category.id,
    category_filter_id: product.category.id,
    name_english: name,
    product_name: name,
    name,
    name_ar: product.name[1],
    description_english: say(product.description, asked),
    vendor_name: seller.name,
    vendor_logo: seller.logo,
    restaurant_icon: seller.logo,
    platform_name: platformName(vendor.platform, language),
    product_img: square,
    product_img_v2: square,
    product_image: JSON.stringify({
      appbanner: below(wide),
      imageBig: below(square),
      imageSmall: below(square),
      imageSquare: below(square),
    }),
    ...promotionFields(product),
    price_on_selection: product.price === 0,
    discount: promotion?.value ?? 0,
    has_options: flag(product.choices),
    use_stock_system: flag(seller.use_stock_system || product.stock !== null),
    current_stock: product.stock ?? 100,
    soldout: flag(product.stock === 0),
    per_customer_limit: product.limit ?? undefined,
    tags: productTags(product, asked),
    open: seller.open,
    is_pro_vendor: vendor.is_pro,
    multi_basket: seller.multi_basket,
    delivery_time_min: seller.delivery_time_min,
    delivery_time_max: seller.delivery_time_max,
    averageDeliveryTime: seller.averageDeliveryTime,
    eta: seller.eta,
    ...(isCafeDrink(product, vendor) && {
      num_stamps_earn: 1,
      stamps_icon: picture(origin, 'icon', '☕'),
    }),
    slogan_tag_english: seller.slogan_tag_english,
    share_product_message: say(
      [
        `${name} from ${seller.name}, on Movaro: ${link}`,
        `${name} من ${seller.name} على موفارو: ${link}`,
      ],
      asked,
    ),
  };
}
