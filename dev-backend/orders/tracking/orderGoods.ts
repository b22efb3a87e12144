import type {SignedIn} from '@dev-backend/guards';
import {EVENT_TICKETS, orderTotal, type TownLine, type TownOrder} from '@dev-backend/orders/order';
import {priceLine} from '@dev-backend/shops/priceLine';
import {findProduct} from '@dev-backend/shops/products';
import {money} from '@dev-backend/town/money';
import {scenePicture, warePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import type {orderedProduct, orderTrack, summaryRow} from '@/records/orderTrack';
import type {Sent} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

const chosen = <Entry extends {added?: boolean}>(entries: Entry[] = []) =>
  entries.filter(({added}) => added);

export function orderedLine(
  asked: SignedIn,
  order: TownOrder,
  line: TownLine,
): Sent<typeof orderedProduct> {
  const {world, language} = asked;
  const {product_id, quantity, price} = line;
  const product = findProduct(world, product_id)?.product;
  const priced = line.sent && priceLine(world, line.sent, language);
  return {
    product_id,
    name_english: say(line.name, asked),
    product_img:
      product_id === EVENT_TICKETS
        ? scenePicture(asked, 'square', '🎟️', line.name[0])
        : product && warePicture(asked, product),
    quantity,
    price: price.toFixed(2),
    original_price: priced ? roundToCents(priced.listedTotal / priced.quantity) : product?.price,
    comments: line.comments ?? null,
    product_message: order.missing.includes(product_id)
      ? say(['Out of stock', 'غير متوفر حالياً'], asked)
      : null,
    addons: chosen(priced?.adonsList).map(addon => ({
      name_english: addon.name_english,
      addon_cost: addon.price,
    })),
    options: (priced?.optionList ?? [])
      .map(group => ({
        group_english_name: group.english_name,
        options: chosen(group.options).map(option => ({
          option_english_name: option.english_name,
          option_cost: option.price,
        })),
      }))
      .filter(({options}) => options.length > 0),
    removes: chosen(priced?.removeList).map(({name_english}) => ({item_name: name_english})),
  };
}

export const goodsOf = ({lines}: TownOrder) =>
  roundToCents(lines.reduce((sum, {price, quantity}) => sum + price * quantity, 0));

export function billRows(asked: SignedIn, order: TownOrder, isDelivered: boolean) {
  const row = (id: string, english: string, arabic: string, value: number, always = false) => ({
    id,
    label: say([english, arabic], asked),
    value,
    is_visible: always || value !== 0,
  });
  const goods = goodsOf(order);
  const total = orderTotal(order);
  const [delivery, arabicDelivery] = order.is_express
    ? ['Express delivery', 'التوصيل السريع']
    : ['Delivery fee', 'رسوم التوصيل'];
  return [
    row('sub_total', 'Subtotal', 'المجموع الفرعي', goods, true),
    row('delivery_charge', delivery, arabicDelivery, order.delivery_charge, isDelivered),
    row('discount_voucher', 'Discount', 'الخصم', 0 - order.discount),
    row('tip', 'Rider tip', 'إكرامية المندوب', order.tip),
    row('total', 'Total', 'الإجمالي', total, true),
  ] satisfies Sent<typeof summaryRow>[];
}

const CASH = ['cod', 'Cash', 'نقداً'] as const;
const CARD = ['visa', 'Card', 'بطاقة'] as const;
const WALLET = ['wallet', 'Wallet', 'المحفظة'] as const;
const APPLE = ['apple_pay', 'Apple Pay', 'آبل باي'] as const;
const GOOGLE = ['google_pay', 'Google Pay', 'جوجل باي'] as const;
const LATER = ['pay_later', 'Pay later', 'الدفع لاحقاً'] as const;

/** By payment code, from 1. */
const MEANS = [
  [CASH],
  [CARD],
  [WALLET],
  [WALLET, CASH],
  [WALLET, CARD],
  [APPLE],
  [WALLET, APPLE],
  [GOOGLE],
  [WALLET, GOOGLE],
  [LATER],
  [WALLET, LATER],
];

/** The total, split between the wallet and the other means. */
export function paymentShares(order: TownOrder) {
  const means = MEANS[order.payment_mode - 1] ?? [CASH];
  const total = orderTotal(order);
  const fromWallet = order.wallet_share ?? 0;
  return means.map(([id, ...label], index) => ({
    id,
    label,
    amount: means.length === 1 ? total : index === 0 ? fromWallet : total - fromWallet,
  }));
}

/** In the order's own currency, from whichever market it is looked at. */
export const orderMoney = ({market = 1}: TownOrder, amount: number) =>
  money({market}, amount.toFixed(2));

export const paymentLines = (
  asked: SignedIn,
  order: TownOrder,
): Sent<typeof orderTrack>['payment_summary'] =>
  paymentShares(order).map(({id, label, amount}) => ({
    id,
    label: say(label, asked),
    amount: amount > 0 ? orderMoney(order, amount) : null,
  }));
