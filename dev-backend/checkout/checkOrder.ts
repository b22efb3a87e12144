import {readNumber} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {PRO_MINIMUM, TREASURE_STEPS} from '@dev-backend/shops/page/details';
import {STAMPS_PER_DRINK, stampsIn} from '@dev-backend/shops/page/stamps';
import {priceLine} from '@dev-backend/shops/priceLine';
import {findProduct, productChangesIn} from '@dev-backend/shops/products';
import {type TownVendor, vendorsIn} from '@dev-backend/shops/town';
import {grantsTreasure} from '@dev-backend/shops/treasure';
import {faultOfRations} from '@dev-backend/tamween/cards';
import {RATION_SHOP} from '@dev-backend/tamween/rations';
import {money} from '@dev-backend/town/money';
import type {Words} from '@dev-backend/words';
import type {World} from '@dev-backend/world';

import {DeliveryType, PlatformType} from '@/constants/enumerations';
import type {Params} from '@/records/common';
import {cents, roundToCents} from '@/utils/price/cents';

import type {SentOrder} from './sentOrders';

/** Its products become dearer when they are first verified. */
const NEW_PRICE_VENDOR = 1018;
const PRICE_RISE = 2;
/** The menu of 1019 still offers these two, but no order of them goes through. */
const SOLD_OUT_MEANWHILE = 1_019_002;
const REMOVED_MEANWHILE = 1_019_003;

export type CheckedLine = NonNullable<ReturnType<typeof priceLine>> & {sent: Params};
export type LostLine = {id: number; isRemoved: boolean; stock: number};
export type Fault = {kind: 'products' | 'closed' | 'zone' | 'minimum' | 'other'; words: Words};

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const productIdOf = (line: Params) => readNumber(line.product_id) ?? readNumber(line.id) ?? 0;

function raisePrice(world: World, id: number) {
  const found = findProduct(world, id);
  const changes = productChangesIn(world);
  if (found?.vendor.id === NEW_PRICE_VENDOR && changes[id]?.price === undefined) {
    changes[id] = {...changes[id], price: found.product.price + PRICE_RISE};
  }
}

/** The products of these lines that cannot be sold. Lines of one product share its stock. */
export function lostLines(world: World, lines: Params[]): LostLine[] {
  return [...new Set(lines.map(productIdOf))].flatMap((id): LostLine[] => {
    const found = findProduct(world, id);
    if (!found || id === REMOVED_MEANWHILE) {
      return [{id, isRemoved: true, stock: 0}];
    }
    const stock = id === SOLD_OUT_MEANWHILE ? 0 : found.product.stock;
    const own = lines.filter(line => productIdOf(line) === id);
    const wanted = sum(own.map(line => readNumber(line.Quantity ?? line.quantity) ?? 1));
    return stock !== null && wanted > stock ? [{id, isRemoved: false, stock}] : [];
  });
}

function faultOfLines({world, account}: SignedIn, lines: CheckedLine[]): Words | undefined {
  for (const {product, vendor, quantity, isComplete} of lines) {
    const [english, arabic] = product.name;
    const wanted = sum(lines.filter(one => one.product.id === product.id).map(one => one.quantity));
    const drinks = lines.filter(one => one.isFreeDrink && one.vendor.id === vendor.id);
    const stamps = stampsIn(world)[account.id]?.[vendor.id] ?? 0;
    if (!Number.isInteger(quantity) || quantity < 1 || !isComplete) {
      return [`Please choose ${english} again.`, `يرجى اختيار ${arabic} من جديد.`];
    }
    if (product.limit !== null && wanted > product.limit) {
      const {limit} = product;
      return [
        `You can order up to ${limit} of ${english}.`,
        `يمكنك طلب ${limit} من ${arabic} كحد أقصى.`,
      ];
    }
    if (sum(drinks.map(one => one.quantity)) * STAMPS_PER_DRINK > stamps) {
      return ['You do not have enough stamps for a free drink.', 'أختامك لا تكفي لمشروب مجاني.'];
    }
  }
  return undefined;
}

function faultOfVendor(
  vendor: TownVendor,
  isTakeaway: boolean,
  mayBeClosed: boolean,
): Fault | undefined {
  const [english, arabic] = vendor.name;
  if (!vendor.is_open && !mayBeClosed) {
    return {kind: 'closed', words: [`${english} is closed right now.`, `${arabic} مغلق حالياً.`]};
  }
  if (isTakeaway && !vendor.has_takeaway) {
    const words: Words = [`${english} does not offer takeaway.`, `${arabic} لا يوفّر الاستلام.`];
    return {kind: 'other', words};
  }
  if (!isTakeaway && !vendor.delivers_here) {
    const words: Words = [
      `${english} does not deliver to your area.`,
      `${arabic} لا يوصّل إلى منطقتك.`,
    ];
    return {kind: 'zone', words};
  }
  return undefined;
}

const LOST: Words = ['Some items are no longer available.', 'بعض المنتجات لم تعد متوفرة.'];
const belowMinimum = (asked: SignedIn, {name, minimum_order}: TownVendor): Words => [
  `The minimum order at ${name[0]} is ${money(asked, minimum_order)}.`,
  `الحد الأدنى للطلب من ${name[1]} هو ${money(asked, minimum_order)}.`,
];

/** Who pays for the delivery, if the customer does not. */
function waiverOf({account}: SignedIn, vendor: TownVendor, goods: number) {
  if (account.pro && vendor.is_pro && cents(goods) >= cents(PRO_MINIMUM)) {
    return 'pro';
  }
  const limit = vendor.free_delivery_above;
  return limit > 0 && cents(goods) >= cents(limit) ? 'vendor' : undefined;
}

/**
 * Prices one order from the world's products and says what speaks against it. Nothing for a vendor
 * that the town does not have. `maySchedule`: a closed vendor is no fault, the order just has to wait.
 */
export function checkOrder(asked: SignedIn, sent: SentOrder, maySchedule: boolean) {
  const {world, language} = asked;
  const vendor = vendorsIn(world)[sent.vendor_id ?? 0];
  if (!vendor) {
    return undefined;
  }
  sent.ProductList.forEach(line => raisePrice(world, productIdOf(line)));
  const lost = lostLines(world, sent.ProductList);
  const lines = sent.ProductList.flatMap((line): CheckedLine[] => {
    const priced = priceLine(world, line, language);
    return priced && !lost.some(({id}) => id === priced.product.id)
      ? [{...priced, sent: line}]
      : [];
  });
  const isTakeaway = sent.delivery_type === DeliveryType.TAKE_AWAY;
  const isCharity = vendor.platform === PlatformType.CHARITY;
  const goods = roundToCents(sum(lines.map(line => (line.isFreeDrink ? 0 : line.total))));
  const hasFreeDrink = lines.some(line => line.isFreeDrink);
  const isTooSmall = !isCharity && !hasFreeDrink && cents(goods) < cents(vendor.minimum_order);
  const lineFault = faultOfLines(asked, lines);
  const rationFault = vendor.id === RATION_SHOP && faultOfRations(asked, lines);
  const mayBeClosed = maySchedule || sent.is_pre_order === true;
  const faults: (Fault | false | undefined)[] = [
    // A Ridir order has lines of several vendors.
    ...[vendor, ...lines.map(line => line.vendor)].map(one =>
      faultOfVendor(one, isTakeaway, mayBeClosed),
    ),
    lost.length > 0 && {kind: 'products', words: LOST},
    lineFault && {kind: 'other', words: lineFault},
    rationFault && {kind: 'other', words: rationFault},
    isTooSmall && {kind: 'minimum', words: belowMinimum(asked, vendor)},
  ];
  const hasTreasure = grantsTreasure(asked, vendor.id);
  const step = TREASURE_STEPS.findLast(({min}) => cents(goods) >= cents(min));
  const isDelivered = !isTakeaway && !isCharity && asked.market === 1;
  const fee = isDelivered ? vendor.delivery_charge : 0;
  return {
    sent,
    vendor,
    lines,
    lost,
    fault: faults.find(fault => fault !== false && fault !== undefined),
    isTakeaway,
    isCharity,
    isDelivered,
    /** After the promotions of the products. */
    goods,
    /** The vendor's delivery charge, whether or not somebody waives it. */
    fee,
    waiver: (fee > 0 ? waiverOf(asked, vendor, goods) : undefined) as
      | 'pro'
      | 'vendor'
      | 'code'
      | undefined,
    treasure: hasTreasure ? (step?.discount ?? 0) : 0,
    /** This order's share of the promo code. */
    codeDiscount: 0,
  };
}
export type CheckedOrder = NonNullable<ReturnType<typeof checkOrder>>;

export const deliveryChargeOf = ({fee, waiver}: CheckedOrder) => (waiver ? 0 : fee);
export const discountOf = ({treasure, codeDiscount}: CheckedOrder) => treasure + codeDiscount;
export const totalOf = (order: CheckedOrder) =>
  roundToCents(order.goods + deliveryChargeOf(order) - discountOf(order));
