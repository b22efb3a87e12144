/*
 * Shows a Rating on a Playground stage, with controls below for its type and its review count. The
 * chosen type and the ticked content are held as state here; the controls write to it and the
 * stage reads it on the next render.
 */
import {useState} from 'react';

import {Rating} from '../../components/price/Rating';
import {ChecksRow} from '../controls/ChecksRow';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const TYPES = [
  {label: 'Ridir', value: 'stars'},
  {label: 'Percentage', value: 'percentage'},
] as const;
const CONTENT = [{label: 'Review count', value: 'count'}] as const;

export function RatingScreen({c, arabic}: ScreenProps) {
  // The union comes from TYPES, so a new entry there also widens this state. The sample value
  // follows it: 'stars' shows '4.5', 'percentage' shows '99%'.
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('stars');
  // The key has to match the `value` in CONTENT. Unticked, `count` goes to Rating as undefined
  // instead of '2'.
  const [content, setContent] = useState({count: true});

  return (
    <Playground
      c={c}
      stage={
        <Rating
          type={type}
          value={type === 'stars' ? '4.5' : '99%'}
          count={content.count ? '2' : undefined}
          arabic={arabic}
        />
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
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
RatingScreen.title = 'Rating';
