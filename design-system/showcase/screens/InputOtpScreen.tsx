/*
 * Shows the one-time code field in a set of ready-made situations picked with chips. The chosen
 * preset supplies both the starting text and the extra props, while typing goes on working through
 * the text state. The preset is also the field's key, so each pick mounts a new field and
 * `autoFocus` can take effect.
 */
import {useState} from 'react';

import {InputOtp} from '../../components/input/InputOtp';
import {Chips} from '../controls/Chips';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {usePresetText} from './fieldPresets';

/**
 * The props are spread onto the field last, so "Error (Ar)" stays Arabic even while the showcase
 * is in English.
 */
const PRESETS = [
  {label: 'Default', value: 'default', text: '', props: {}},
  {label: 'Active', value: 'active', text: '555', props: {autoFocus: true}},
  {label: 'Filled', value: 'filled', text: '555555', props: {}},
  {label: 'Success', value: 'success', text: '555555', props: {success: true}},
  {label: 'Error', value: 'error', text: '555555', props: {error: true, errorMessage: 'Error'}},
  {
    label: 'Error (Ar)',
    value: 'errorArabic',
    text: '555555',
    props: {error: true, errorMessage: 'خطأ', arabic: true},
  },
  {label: 'Disabled', value: 'disabled', text: '555555', props: {disabled: true}},
] as const;

export function InputOtpScreen({c, arabic}: ScreenProps) {
  const [preset, setPreset] = useState<(typeof PRESETS)[number]['value']>('default');
  // Every possible `preset` comes from the list, so the fallback is there for the type of `find`,
  // which may be undefined.
  const {text: presetText, props} = PRESETS.find(({value}) => value === preset) ?? PRESETS[0];
  const [text, setText] = usePresetText(presetText, preset);

  return (
    <Playground
      c={c}
      stage={
        // A field takes the focus only when it first shows.
        <InputOtp key={preset} value={text} onChangeText={setText} arabic={arabic} {...props} />
      }>
      <StackRow label="Preset" c={c} last>
        <Chips options={PRESETS} value={preset} onChange={setPreset} c={c} />
      </StackRow>
    </Playground>
  );
}
InputOtpScreen.title = 'InputOtp';
