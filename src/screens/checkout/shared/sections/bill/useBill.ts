import {useText} from '@/hooks/useText';
import type {BillRow} from '@/records/verify';
import {useAppSelector} from '@/store/hooks';
import {selectOrderPlacing, selectVerified} from '@/store/orderPlacing/orderPlacingSlice';
import {readVerify} from '@/store/orderPlacing/verify';

export type BillProps = {
  /** The payment engine's amount, so that the bill and the pay button cannot differ. */
  due: number;
  /** What the courier costs. */
  shipping?: number;
  /** The express charge, while express delivery is on. */
  express?: number;
};

/** The verified bill, and what has been added to it on the screen. */
export function useBill({shipping, express}: Omit<BillProps, 'due'>) {
  const text = useText();
  const reply = useAppSelector(selectVerified);
  const tip = useAppSelector(state => selectOrderPlacing(state).tip_amount);
  const donation = useAppSelector(state => state.cart.charity.cartTotalValue ?? 0);
  // The express charge takes the place of the delivery charge, whose row stays.
  const surcharge = express === undefined ? 0 : express - (reply?.delivery_charge ?? 0);
  const deliveryRows: BillRow[] = [
    {id: 'shipping', label: text('Shipping_cost_label'), value: shipping ?? 0},
    {id: 'express', label: text('checkout_express', 'Express delivery'), value: surcharge},
  ].map(row => ({...row, is_visible: row.value !== 0}));
  return {verified: reply && readVerify(reply), charges: {tip, donation}, deliveryRows};
}
