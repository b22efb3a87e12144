import {Fragment} from 'react';

import {Card} from '@/components/Card';
import {useText} from '@/hooks/useText';
import type {OrderSummary} from '@/records/verify';
import type {BillProps} from '@/screens/checkout/shared/sections/bill/Bill';
import {
  BillLines,
  BillSeparator,
  TotalLine,
} from '@/screens/checkout/shared/sections/bill/BillLines';
import {NO_CHARGES, vendorBillsOf} from '@/screens/checkout/shared/sections/bill/billRows';
import PearlsPoints from '@/screens/orders/shared/bill/PearlsPoints';

type Props = BillProps & {orders: readonly OrderSummary[]};

/** One bill for each order, and what they come to together. */
export function VendorBills({orders, due, charges = NO_CHARGES, extras = []}: Props) {
  const text = useText();
  return (
    <Card title={text('checkout_bill', 'Payment summary')}>
      {vendorBillsOf(orders, charges).map(({vendor_name, summary, total}, index) => (
        <Fragment key={`${vendor_name}-${index}`}>
          <TotalLine label={vendor_name} value={total?.value} />
          <BillLines rows={summary} />
          <PearlsPoints items={summary} inline />
          <BillSeparator />
        </Fragment>
      ))}
      <BillLines rows={extras} />
      <TotalLine label={text('Total_in_track')} value={due} />
    </Card>
  );
}
