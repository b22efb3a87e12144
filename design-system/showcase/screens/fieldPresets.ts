/*
 * Lists the presets for field samples, the shape of a preset's settings, and a hook that keeps the
 * edited text for as long as the preset's key stays the same.
 */
import {useState} from 'react';

export const FIELD_PRESETS = [
  {label: 'Default', value: 'default'},
  {label: 'Caption', value: 'caption'},
  {label: 'Filled', value: 'filled'},
  {label: 'Error', value: 'error'},
  {label: 'Error empty', value: 'errorEmpty'},
] as const;

export type FieldPreset = (typeof FIELD_PRESETS)[number]['value'];
export type PresetConfig = {
  text?: string;
  caption?: string;
  error?: boolean;
  errorMessage?: string;
};

/** A text to edit that starts anew with the preset's own whenever `key` changes. */
export function usePresetText(presetText: string, key: string) {
  const [state, setState] = useState({key, text: presetText});
  // Setting state during render makes React render again at once, before children show the old
  // text. The key test ends the loop, since the next pass finds the keys equal.
  if (state.key !== key) {
    setState({key, text: presetText});
  }
  // In the pass where the key has just changed, `state` still holds the old text, so the preset's
  // own is returned.
  const text = state.key === key ? state.text : presetText;
  return [text, (edited: string) => setState({key, text: edited})] as const;
}
