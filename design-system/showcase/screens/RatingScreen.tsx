import {useState} from 'react';

import {Rating} from '../../components/price/Rating';
import {Checks} from '../controls/Checks';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const TYPES = [
  {label: 'Ridir', value: 'stars'},
  {label: 'Percentage', value: 'percentage'},
] as const;
const CONTENT = [{label: 'Review count', value: 'count'}] as const;

export function RatingScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('stars');
  const [count, setCount] = useState(true);

  return (
    <Playground
      c={c}
      stage={
        <Rating
          type={type}
          value={type === 'stars' ? '4.5' : '99%'}
          count={count ? '2' : undefined}
          arabic={arabic}
        />
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
      <StackRow label="Content" c={c} last>
        <Checks
          options={CONTENT}
          value={{count}}
          onChange={(_, checked) => setCount(checked)}
          c={c}
        />
      </StackRow>
    </Playground>
  );
}
RatingScreen.title = 'Rating';
