import {Card} from '@/components/Card';
import {useText} from '@/hooks/useText';
import type {BillRow} from '@/records/verify';
import PearlsPoints from '@/screens/orders/shared/bill/PearlsPoints';

import {BillLines, BillSeparator, TotalLine} from './BillLines';
import {type LocalCharges, NO_CHARGES, splitBill} from './billRows';

export type BillProps = {
  /** The payment engine's amount, so that the bill and the pay button cannot differ. */
  due: number;
  charges?: LocalCharges;
  /** What else has been added on the screen, such as a courier. */
  extras?: readonly BillRow[];
};

type Props = BillProps & {rows: readonly BillRow[]};

/** The bill of one order. */
export function Bill({rows, due, charges = NO_CHARGES, extras = []}: Props) {
  const text = useText();
  const {summary, total} = splitBill(rows, charges);
  return (
    <Card title={text('checkout_bill', 'Payment summary')}>
      <BillLines rows={[...summary, ...extras]} />
      <BillSeparator />
      <TotalLine label={total?.label || text('Total_in_track')} value={due} />
      <PearlsPoints items={summary} inline />
    </Card>
  );
}
