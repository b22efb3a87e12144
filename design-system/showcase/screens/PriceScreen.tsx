/*
 * Shows a price with controls for its size, layout and amount, and a check that adds the old
 * price. The old price isn't chosen on its own but looked up from the current amount, so the pair
 * on the stage always belongs together.
 */
import {useState} from 'react';

import {Price} from '../../components/price/Price';
import {ChecksRow} from '../controls/ChecksRow';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const SIZES = [
  {label: 'L', value: 'l'},
  {label: 'M', value: 'm'},
  {label: 'S', value: 's'},
] as const;
const LAYOUTS = [
  {label: 'Inline', value: 'inline'},
  {label: 'Stacked', value: 'stacked'},
] as const;
/**
 * Amounts are ready-formatted strings, handed to the component as they are, with the thousands
 * already set apart.
 */
const AMOUNTS = [
  {label: '49', value: '49'},
  {label: '2 837', value: '2 837'},
] as const;
const CONTENT = [{label: 'Old price', value: 'discounted'}] as const;
/**
 * The keys have to match the amounts above character for character, the space included; an amount
 * without an entry here would have no old price. "49" gives "60", and "2 837" gives "3 299".
 */
const OLD_AMOUNTS = {'49': '60', '2 837': '3 299'};

export function PriceScreen({c, arabic}: ScreenProps) {
  const [size, setSize] = useState<(typeof SIZES)[number]['value']>('m');
  const [layout, setLayout] = useState<(typeof LAYOUTS)[number]['value']>('inline');
  const [amount, setAmount] = useState<(typeof AMOUNTS)[number]['value']>('49');
  // On from the start, so the first render shows "49" with the old price "60"; turning it off
  // passes undefined.
  const [content, setContent] = useState({discounted: true});

  return (
    <Playground
      c={c}
      stage={
        <Price
          amount={amount}
          oldAmount={content.discounted ? OLD_AMOUNTS[amount] : undefined}
          size={size}
          layout={layout}
          arabic={arabic}
        />
      }>
      <SegmentedRow label="Size" options={SIZES} value={size} onChange={setSize} c={c} />
      <SegmentedRow label="Layout" options={LAYOUTS} value={layout} onChange={setLayout} c={c} />
      <SegmentedRow label="Amount" options={AMOUNTS} value={amount} onChange={setAmount} c={c} />
      <ChecksRow
        label="Content"
        options={CONTENT}
        value={content}
        onChange={setContent}
        c={c}
        last
      />
    </Playground>
  );
}
PriceScreen.title = 'Price';
