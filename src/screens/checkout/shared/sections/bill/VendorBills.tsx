import {Fragment} from 'react';

import {CheckoutCard} from '@/components/CheckoutCard';
import VerticalIds from '@/constants/enumerations';
import {useText} from '@/hooks/useText';
import PearlsPoints from '@/screens/orders/shared/bill/PearlsPoints';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {mergeStarsVendors} from '@/store/orderPlacing/createVerifyPayload';

import {BillLines, BillSeparator, TotalLine} from './BillLines';
import {vendorBillsOf} from './billRows';
import {type BillProps, useBill} from './useBill';

type Props = BillProps & {baskets: readonly UnifiedBasket[]};

/** One bill for each order, and what they come to together. */
export function VendorBills({due, baskets, ...delivery}: Props) {
  const text = useText();
  const {verified, charges, deliveryRows} = useBill(delivery);
  if (!verified) {
    return null;
  }
  const orders = mergeStarsVendors(baskets);
  const mergedIndex =
    orders.length < baskets.length
      ? orders.findIndex(({platformId}) => platformId === VerticalIds.STARS)
      : -1;
  return (
    <CheckoutCard title={text('checkout_bill', 'Payment summary')}>
      {vendorBillsOf(verified.summaries, charges).map(({vendor_name, summary, total}, index) => (
        <Fragment key={`${vendor_name}-${index}`}>
          <TotalLine
            label={
              index === mergedIndex ? text('checkout_ridir_order', 'Ridir order') : vendor_name
            }
            value={total?.value}
          />
          <BillLines rows={summary} />
          <PearlsPoints items={summary} inline />
          <BillSeparator />
        </Fragment>
      ))}
      <BillLines rows={deliveryRows} />
      <TotalLine label={text('Total_in_track')} value={due} />
    </CheckoutCard>
  );
}
