/*
 * Shows the phone number field in two sizes and in a set of ready-made situations. As the preset
 * or the language changes, a new config is worked out; its text feeds the editable text state and
 * its other entries are spread onto the field. The country button is given a handler that does
 * nothing, so pressing it has no effect here.
 */
import {useState} from 'react';

import {PhoneInput} from '../../components/input/PhoneInput';
import {Chips} from '../controls/Chips';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {FIELD_PRESETS, type FieldPreset, type PresetConfig, usePresetText} from './fieldPresets';

const SIZES = [
  {label: 'Large', value: 'lg'},
  {label: 'Medium', value: 'md'},
] as const;

/**
 * The sample numbers are the same in both languages; only the caption and the error messages
 * depend on `arabic`. A preset leaves out whatever it doesn't need, so "default" is an empty
 * object.
 */
function presetConfig(preset: FieldPreset, arabic: boolean): PresetConfig {
  switch (preset) {
    case 'default':
      return {};
    case 'caption':
      return {caption: arabic ? 'تسمية' : 'Caption'};
    case 'filled':
      return {text: '50700042'};
    case 'error':
      return {
        text: '507',
        error: true,
        errorMessage: arabic ? 'أدخل رقم هاتف صالحاً' : 'Enter a valid phone number',
      };
    case 'errorEmpty':
      return {error: true, errorMessage: arabic ? 'أدخل رقم هاتفك' : 'Enter your phone number'};
  }
}

export function PhoneInputScreen({c, arabic}: ScreenProps) {
  const [size, setSize] = useState<'lg' | 'md'>('lg');
  const [preset, setPreset] = useState<FieldPreset>('default');
  // For "error" this gives "507" as the text and leaves the flag and its message to spread; for
  // "errorEmpty" the text falls back to an empty string.
  const {text: presetText = '', ...message} = presetConfig(preset, arabic);
  const [text, setText] = usePresetText(presetText, `${preset} ${arabic}`);

  return (
    <Playground
      c={c}
      stage={
        <PhoneInput
          value={text}
          onChangeText={setText}
          size={size}
          arabic={arabic}
          onCountryPress={() => {}}
          {...message}
        />
      }>
      <SegmentedRow label="Size" options={SIZES} value={size} onChange={setSize} c={c} />
      <StackRow label="Preset" c={c} last>
        <Chips options={FIELD_PRESETS} value={preset} onChange={setPreset} c={c} />
      </StackRow>
    </Playground>
  );
}
PhoneInputScreen.title = 'PhoneInput';
