/*
 * Puts a secondary button on the playground stage and lets the viewer change its props with the
 * rows below it. Type, size, interaction state and content flags are kept in separate pieces of
 * local state, so a choice in one row leaves the others alone. A row writes its state, the screen
 * renders again, and the button gets the new props. The chosen type is used twice: by the button
 * itself and by OverlayStage, which needs it to pick the backdrop.
 */
import {useState} from 'react';

import {ButtonSecondary} from '../../components/button/ButtonSecondary';
import {Stub} from '../../icons/Stub';
import {ChecksRow} from '../controls/ChecksRow';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {BUTTON_SIZES, BUTTON_STATES, type ButtonState, stateProps} from './buttonState';
import {OverlayStage} from './OverlayStage';

/**
 * `as const` keeps each value a literal type, so the type of the `type` state is derived from this
 * list and follows any entry added here.
 */
const TYPES = [
  {label: 'Default', value: 'default'},
  {label: 'Outline', value: 'outline'},
  {label: 'Overlay', value: 'overlay'},
  {label: 'Elevated', value: 'elevated'},
] as const;
const CONTENT = [
  {label: 'Left icon', value: 'leftIcon'},
  {label: 'Right icon', value: 'rightIcon'},
  {label: 'Full width', value: 'fullWidth'},
] as const;

export function ButtonSecondaryScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<(typeof TYPES)[number]['value']>('default');
  const [size, setSize] = useState<(typeof BUTTON_SIZES)[number]['value']>('lg');
  const [state, setState] = useState<ButtonState>('default');
  // Starts empty, so a flag reads as undefined until its check is first used; `undefined && <Stub
  // />` is undefined too, and the button then gets no icon.
  const [content, setContent] = useState<Partial<Record<string, boolean>>>({});

  return (
    <Playground
      c={c}
      stage={
        <OverlayStage overlay={type === 'overlay'}>
          <ButtonSecondary
            label={arabic ? 'مثال' : 'Button'}
            type={type}
            size={size}
            arabic={arabic}
            {...stateProps(state)}
            fullWidth={content.fullWidth}
            leftIcon={content.leftIcon && <Stub />}
            rightIcon={content.rightIcon && <Stub />}
          />
        </OverlayStage>
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
      <SegmentedRow label="Size" options={BUTTON_SIZES} value={size} onChange={setSize} c={c} />
      <SegmentedRow label="State" options={BUTTON_STATES} value={state} onChange={setState} c={c} />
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
ButtonSecondaryScreen.title = 'ButtonSecondary';
