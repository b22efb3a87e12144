/*
 * Lets the primary button be tried with its types, states and optional content. Type and state are
 * single choices, while the content is a record of ticks, each of which switches one prop of the
 * button.
 */
import {useState} from 'react';

import {ButtonPrimary} from '../../components/button/ButtonPrimary';
import {Stub} from '../../icons/Stub';
import {ChecksRow} from '../controls/ChecksRow';
import {SegmentedRow} from '../controls/SegmentedRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {BUTTON_STATES, type ButtonState, stateProps} from './buttonState';

const TYPES = [
  {label: 'Hero', value: 'hero'},
  {label: 'Default', value: 'default'},
] as const;
const CONTENT = [
  {label: 'Left icon', value: 'leftIcon'},
  {label: 'Right icon', value: 'rightIcon'},
  {label: 'Full width', value: 'fullWidth'},
  {label: 'Second label', value: 'secondLabel'},
] as const;

export function ButtonPrimaryScreen({c, arabic}: ScreenProps) {
  const [type, setType] = useState<'hero' | 'default'>('default');
  const [state, setState] = useState<ButtonState>('default');
  // Starts empty, and a missing key counts as off. Ticking Left icon makes it `{leftIcon: true}`,
  // and clearing it again `{leftIcon: false}`. The keys are plain strings to the compiler, so the
  // names read below must be kept in step with `CONTENT` by hand.
  const [content, setContent] = useState<Partial<Record<string, boolean>>>({});
  // Serves as the second label too, when that is ticked.
  const label = arabic ? 'مثال' : 'Button';

  return (
    <Playground
      c={c}
      stage={
        <ButtonPrimary
          label={label}
          secondLabel={content.secondLabel ? label : undefined}
          type={type}
          arabic={arabic}
          {...stateProps(state)}
          fullWidth={content.fullWidth}
          leftIcon={content.leftIcon && <Stub />}
          rightIcon={content.rightIcon && <Stub />}
        />
      }>
      <SegmentedRow label="Type" options={TYPES} value={type} onChange={setType} c={c} />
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
ButtonPrimaryScreen.title = 'ButtonPrimary';
