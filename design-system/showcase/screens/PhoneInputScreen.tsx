import {useState} from 'react';

import {PhoneInput} from '../../components/input/PhoneInput';
import {Chips} from '../controls/Chips';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {usePresetText} from './usePresetText';

const SIZES = [
  {label: 'Large', value: 'lg'},
  {label: 'Medium', value: 'md'},
] as const;
const PRESETS = [
  {label: 'Default', value: 'default'},
  {label: 'Caption', value: 'caption'},
  {label: 'Filled', value: 'filled'},
  {label: 'Error', value: 'error'},
  {label: 'Error empty', value: 'errorEmpty'},
] as const;

type Preset = (typeof PRESETS)[number]['value'];
type PresetConfig = {text?: string; caption?: string; error?: boolean; errorMessage?: string};

function presetConfig(preset: Preset, arabic: boolean): PresetConfig {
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
  const [preset, setPreset] = useState<Preset>('default');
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
        <Chips options={PRESETS} value={preset} onChange={setPreset} c={c} />
      </StackRow>
    </Playground>
  );
}
PhoneInputScreen.title = 'PhoneInput';
