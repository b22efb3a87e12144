/*
 * Shows a Separator in one of four states, picked with a segmented control. The chosen state is
 * turned into a boolean prop of the same name.
 */
import {useState} from 'react';

import {Separator} from '../../components/input/Separator';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const STATES = [
  {label: 'Default', value: 'default'},
  {label: 'Focus', value: 'focus'},
  {label: 'Error', value: 'error'},
  {label: 'Success', value: 'success'},
] as const;

export function SeparatorScreen({c}: ScreenProps) {
  // 'error' spreads `{error: true}` into the Separator. 'default' has no prop of its own: the
  // spread of false adds nothing. One value at a time means two flags can't be set together.
  const [state, setState] = useState<(typeof STATES)[number]['value']>('default');

  return (
    <Playground c={c} stage={<Separator {...(state !== 'default' && {[state]: true})} />}>
      <SegmentedRow label="State" options={STATES} value={state} onChange={setState} c={c} last />
    </Playground>
  );
}
SeparatorScreen.title = 'Separator';
