/*
 * Lets one icon button be tried in its types and states. The rows below the stage set the state
 * held here, and the button is drawn from it.
 */
import {useState} from 'react';

import {ButtonIconPrimary} from '../../components/button/ButtonIconPrimary';
import {Stub} from '../../icons/Stub';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {BUTTON_STATES, type ButtonState, stateProps} from './buttonState';

const TYPES = [
  {label: 'Hero', value: 'hero'},
  {label: 'Primary', value: 'primary'},
] as const;

/**
 * The language is left out, since the button shows an icon and its spoken label is fixed.
 */
export function ButtonIconPrimaryScreen({c}: ScreenProps) {
  const [type, setType] = useState<'hero' | 'primary'>('primary');
  // Only a name; `stateProps` turns it into props, which are spread last and so win over those
  // written before them.
  const [state, setState] = useState<ButtonState>('default');

  return (
    <Playground
      c={c}
      stage={
        <ButtonIconPrimary
          icon={<Stub />}
          accessibilityLabel="Example"
          type={type}
          {...stateProps(state)}
        />
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
      <SegmentedRow
        label="State"
        options={BUTTON_STATES}
        value={state}
        onChange={setState}
        c={c}
        last
      />
    </Playground>
  );
}
ButtonIconPrimaryScreen.title = 'ButtonIconPrimary';
