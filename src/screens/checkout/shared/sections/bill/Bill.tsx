import {CheckoutCard} from '@/components/CheckoutCard';
import {useText} from '@/hooks/useText';
import PearlsPoints from '@/screens/orders/shared/bill/PearlsPoints';

import {BillLines, BillSeparator, TotalLine} from './BillLines';
import {splitBill} from './billRows';
import {type BillProps, useBill} from './useBill';

/** The bill of one order. */
export function Bill({due, ...delivery}: BillProps) {
  const text = useText();
  const {verified, charges, deliveryRows} = useBill(delivery);
  if (!verified) {
    return null;
  }
  const {summary, total} = splitBill(verified.rows, charges);
  return (
    <CheckoutCard title={text('checkout_bill', 'Payment summary')}>
      <BillLines rows={[...summary, ...deliveryRows]} />
      <BillSeparator />
      <TotalLine label={total?.label || text('Total_in_track')} value={due} />
      <PearlsPoints items={summary} inline />
    </CheckoutCard>
  );
}
