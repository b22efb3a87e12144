import VerticalIds from '@/constants/enumerations';
import {useText} from '@/hooks/useText';
import type {BillRow, OrderSummary} from '@/records/verify';
import {Bill} from '@/screens/checkout/shared/sections/bill/Bill';
import {useAppSelector} from '@/store/hooks';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {mergeStarsVendors} from '@/store/orderPlacing/createVerifyPayload';
import {selectOrderPlacing, selectVerified} from '@/store/orderPlacing/orderPlacingSlice';
import {readVerify} from '@/store/orderPlacing/verify';

import {VendorBills} from './VendorBills';

type Props = {
  order: CheckoutOrder;
  due: number;
  /** What the courier costs. */
  shipping?: number;
  /** The express charge, while express delivery is on. */
  express?: number;
};

/** The verified bill, and what has been added to it on the screen. */
export function OrderBill({order, due, shipping = 0, express}: Props) {
  const text = useText();
  const reply = useAppSelector(selectVerified);
  const tip = useAppSelector(state => selectOrderPlacing(state).tip_amount);
  const donation = useAppSelector(state => state.cart.charity.cartTotalValue ?? 0);
  if (!reply) {
    return null;
  }
  // The express charge takes the place of the delivery charge, whose row stays.
  const surcharge = express === undefined ? 0 : express - reply.delivery_charge;
  const extras: BillRow[] = [
    {id: 'shipping', label: text('Shipping_cost_label'), value: shipping},
    {id: 'express', label: text('checkout_express', 'Express delivery'), value: surcharge},
  ].map(row => ({...row, is_visible: row.value !== 0}));
  const added = {due, charges: {tip, donation}, extras};
  const {rows, summaries} = readVerify(reply);
  return order.source === 'cart' ? (
    <Bill {...added} rows={rows} />
  ) : (
    <VendorBills
      {...added}
      orders={withRidirName(summaries, order, text('the_stars', 'The Ridir'))}
    />
  );
}

/** Ridir baskets are one order, which has no vendor to be named after. */
function withRidirName(summaries: OrderSummary[], {baskets}: CheckoutOrder, name: string) {
  const orders = mergeStarsVendors(baskets);
  const merged =
    orders.length < baskets.length
      ? orders.findIndex(({platformId}) => platformId === VerticalIds.STARS)
      : -1;
  return summaries.map((one, index) => (index === merged ? {...one, vendor_name: name} : one));
}
