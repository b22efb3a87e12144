import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import type {Product} from '@/records/product';
import type {Asked} from '@dev-backend/asked';
import {readMenu, type Ware} from '@dev-backend/menus/readMenu';
import {picture} from '@dev-backend/town/pictures';
import {platformName} from '@dev-backend/town/platforms';
import {recordsOf, type World} from '@dev-backend/world';

import {flag, hasStamps, vendorRecord, vendorRef} from './records';
import {chance, type TownVendor, vendorsIn} from './town';

type Words = readonly [english: string, arabic: string];

/** A ware of one vendor. Menus are made when asked for; a world holds only what changed in it. */
export type TownProduct = Ware & {
  id: number;
  vendor_id: number;
  category: {id: number; name: Words};
  promotion: {type: PROMOTION_TYPE_IDS; value: number} | null;
  /** Null: as much as anyone wants. */
  stock: number | null;
  limit: number | null;
};

export const productChangesIn = recordsOf(
  'products',
  (): Record<number, Partial<TownProduct>> => ({}),
);

const MENUS = new Map<number, TownProduct[]>();

function seedMenu(vendor: TownVendor): TownProduct[] {
  let number = 0;
  return readMenu(vendor.kind.menu).flatMap((group, index) =>
    group.wares.map(ware => {
      number += 1;
      const id = vendor.id * 1000 + number;
      const share = vendor.discount || (chance(id, 1) > 0.85 ? 10 : 0);
      return {
        ...ware,
        id,
        vendor_id: vendor.id,
        category: {id: vendor.id * 100 + index + 1, name: group.name},
        promotion: share > 0 ? {type: PROMOTION_TYPE_IDS.DISC_PERCENT, value: share} : null,
        stock: null,
        limit: null,
      };
    }),
  );
}

export function menuOf(world: World, vendor: TownVendor): TownProduct[] {
  const menu = MENUS.get(vendor.id) ?? seedMenu(vendor);
  MENUS.set(vendor.id, menu);
  const changes = productChangesIn(world);
  return menu.map(product => ({...product, ...changes[product.id]}));
}

export function findProduct(world: World, id: number) {
  const vendor = vendorsIn(world)[Math.floor(id / 1000)];
  const product = vendor && menuOf(world, vendor).find(one => one.id === id);
  return vendor && product ? {vendor, product} : undefined;
}

function promotedPrice({price, promotion}: TownProduct): number {
  const {type, value} = promotion ?? {value: 0};
  const off = type === PROMOTION_TYPE_IDS.DISC_PERCENT ? (price * value) / 100 : value;
  return Math.max(0, Math.round((price - off) * 100) / 100);
}

export function productRecord(product: TownProduct, vendor: TownVendor, asked: Asked): Product {
  const {language, origin} = asked;
  const seller = vendorRecord(vendor, asked);
  const {promotion} = product;
  const name = product.name[language];
  const square = picture(origin, 'square', product.emoji);
  const wide = picture(origin, 'cover', product.emoji);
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
    description_english: product.description[language],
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
    product_price: product.price,
    has_promotion: flag(promotion),
    promotion_type_id: promotion?.type,
    promotion_value: promotion?.value ?? 0,
    promotion_price: promotedPrice(product),
    discount: promotion?.value ?? 0,
    has_options: 0,
    use_stock_system: seller.use_stock_system,
    current_stock: product.stock ?? 100,
    soldout: flag(product.stock === 0),
    per_customer_limit: product.limit ?? undefined,
    tags: [],
    open: seller.open,
    is_pro_vendor: vendor.is_pro,
    multi_basket: seller.multi_basket,
    delivery_time_min: seller.delivery_time_min,
    delivery_time_max: seller.delivery_time_max,
    averageDeliveryTime: seller.averageDeliveryTime,
    eta: seller.eta,
    ...(hasStamps(vendor) && {
      num_stamps_earn: 1,
      stamps_icon: picture(origin, 'icon', '☕'),
    }),
    slogan_tag_english: seller.slogan_tag_english,
    share_product_message:
      [`${name} from ${seller.name}, on Movaro`, `${name} من ${seller.name} على موفارو`][
        language
      ] ?? '',
  };
}
