/*
 * Lets the secondary icon button be tried in its types, sizes and states. Each row sets one value,
 * and the stage itself depends on the type as well as the button does.
 */
import {useState} from 'react';

import {ButtonIconSecondary} from '../../components/button/ButtonIconSecondary';
import {Stub} from '../../icons/Stub';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {BUTTON_SIZES, BUTTON_STATES, type ButtonState, stateProps} from './buttonState';
import {OverlayStage} from './OverlayStage';

const TYPES = [
  {label: 'Default', value: 'default'},
  {label: 'Elevated', value: 'elevated'},
  {label: 'Overlay', value: 'overlay'},
] as const;

export function ButtonIconSecondaryScreen({c}: ScreenProps) {
  // The type is read off the options, so a new entry in `TYPES` is accepted here without a second
  // edit.
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('default');
  const [size, setSize] = useState<(typeof BUTTON_SIZES)[number]['value']>('lg');
  const [state, setState] = useState<ButtonState>('default');

  // `OverlayStage` wraps the button for every type and only its flag changes, so the tree built
  // here keeps its shape when the type is switched.
  return (
    <Playground
      c={c}
      stage={
        <OverlayStage overlay={type === 'overlay'}>
          <ButtonIconSecondary
            icon={<Stub />}
            accessibilityLabel="Example"
            type={type}
            size={size}
            {...stateProps(state)}
          />
        </OverlayStage>
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
      <SegmentedRow label="Size" options={BUTTON_SIZES} value={size} onChange={setSize} c={c} />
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
ButtonIconSecondaryScreen.title = 'ButtonIconSecondary';
