/*
 * Shows the text field in a set of ready-made situations, with checks for the lead icon and the
 * disabled state. The preset and the language together give a config; its text goes to the
 * editable text state and the rest goes to the field as props.
 */
import {useState} from 'react';

import {Input} from '../../components/input/Input';
import {Letter} from '../../icons/Letter';
import {ChecksRow} from '../controls/ChecksRow';
import {Chips} from '../controls/Chips';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {FIELD_PRESETS, type FieldPreset, type PresetConfig, usePresetText} from './fieldPresets';

const OPTIONS = [
  {label: 'Lead icon', value: 'leadIcon'},
  {label: 'Disabled', value: 'disabled'},
] as const;

/**
 * Returns only what differs from a plain field. There is no default branch, so under strict null
 * checks a new FieldPreset without a case fails to compile instead of showing an empty config.
 */
function presetConfig(preset: FieldPreset, arabic: boolean): PresetConfig {
  switch (preset) {
    case 'default':
      return {};
    case 'caption':
      return {caption: arabic ? 'تلميح' : 'We never share it'};
    case 'filled':
      return {text: arabic ? 'نورة' : 'Noura'};
    case 'error':
      return {
        text: 'not-an-email',
        error: true,
        errorMessage: arabic ? 'أدخل بريداً صالحاً' : 'Enter a valid email',
      };
    case 'errorEmpty':
      return {error: true, errorMessage: arabic ? 'هذا الحقل مطلوب' : 'This field is required'};
  }
}

export function InputScreen({c, arabic}: ScreenProps) {
  const [preset, setPreset] = useState<FieldPreset>('default');
  const [options, setOptions] = useState<{leadIcon?: boolean; disabled?: boolean}>({});
  // Splits the text from the props to spread: "error" gives "not-an-email" here and leaves `error`
  // and `errorMessage` in `message`. Presets without a text start from an empty field.
  const {text: presetText = '', ...message} = presetConfig(preset, arabic);
  // The language is part of the key because the sample itself can depend on it: "filled false"
  // goes with "Noura", "filled true" with the Arabic name.
  const [text, setText] = usePresetText(presetText, `${preset} ${arabic}`);

  return (
    <Playground
      c={c}
      stage={
        <Input
          value={text}
          onChangeText={setText}
          label={arabic ? 'الاسم' : 'Label'}
          arabic={arabic}
          disabled={options.disabled}
          leadIcon={options.leadIcon && <Letter />}
          {...message}
        />
      }>
      <StackRow label="Preset" c={c}>
        <Chips options={FIELD_PRESETS} value={preset} onChange={setPreset} c={c} />
      </StackRow>
      <ChecksRow
        label="Options"
        options={OPTIONS}
        value={options}
        onChange={setOptions}
        c={c}
        last
      />
    </Playground>
  );
}
InputScreen.title = 'Input';
