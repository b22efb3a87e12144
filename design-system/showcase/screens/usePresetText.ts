import {useState} from 'react';

/** A text to edit that starts anew with the preset's own whenever `key` changes. */
export function usePresetText(presetText: string, key: string) {
  const [state, setState] = useState({key, text: presetText});
  if (state.key !== key) {
    setState({key, text: presetText});
  }
  const text = state.key === key ? state.text : presetText;
  return [text, (edited: string) => setState({key, text: edited})] as const;
}
