import type {SignedIn} from '@dev-backend/guards';
import {cashbackOf, pearlsOf} from '@dev-backend/pearls/earning';
import {say} from '@dev-backend/words';

import type {BillRow} from '@/records/verify';

import {type CheckedOrder, discountOf, totalOf} from './checkOrder';

const paidForGoods = (order: CheckedOrder) =>
  order.isCharity ? 0 : order.goods - discountOf(order);

export const pearlsFor = ({account}: SignedIn, order: CheckedOrder) =>
  account.pearls ? pearlsOf(paidForGoods(order)) : 0;

export const cashbackFor = ({account}: SignedIn, order: CheckedOrder) =>
  cashbackOf(paidForGoods(order), account.pearls?.tier);

const WAIVED = {
  vendor: ['free_delivery', 'Free delivery', 'توصيل مجاني'],
  code: ['free_delivery_voucher', 'Free delivery with your code', 'توصيل مجاني بالرمز'],
  pro: ['free_delivery_pro', 'Free delivery', 'توصيل مجاني'],
} as const;

/** The rows of tip and donation are empty: the checkout fills in what the customer chooses. */
export function billOf(asked: SignedIn, order: CheckedOrder): BillRow[] {
  const row = (
    id: string,
    english: string,
    arabic: string,
    value: number,
    is_visible = value !== 0,
  ) => ({
    id,
    label: say([english, arabic], asked),
    value,
    is_visible,
  });
  const [id, english, arabic] = order.waiver
    ? WAIVED[order.waiver]
    : ['delivery_charge', 'Delivery fee', 'رسوم التوصيل'];
  return [
    row('sub_total', 'Subtotal', 'المجموع الفرعي', order.goods, true),
    row(id, english, arabic, order.fee, order.isDelivered),
    row('discount_treasure', 'Treasure discount', 'خصم الكنز', 0 - order.treasure),
    row('discount_voucher', 'Promo code', 'رمز الخصم', 0 - order.codeDiscount),
    row('tip', 'Rider tip', 'إكرامية المندوب', 0),
    row('donation', 'Donation', 'التبرع', 0),
    row('total', 'Total', 'الإجمالي', totalOf(order), true),
    row('pearls_earned', 'Pearls you earn', 'اللآلئ التي تكسبها', pearlsFor(asked, order)),
    row('cashback_earned', 'Cashback', 'الاسترداد النقدي', cashbackFor(asked, order)),
  ];
}
