import {useState} from 'react';

/**
 * The props of a field in a sheet whose text is kept outside it. A sheet is drawn a moment after its
 * owner; a field that waited for that would lose its caret with every letter.
 */
export function useDraft(initial: string, onChange: (typed: string) => void) {
  const [value, setValue] = useState(initial);
  return {
    value,
    onChangeText: (typed: string) => {
      setValue(typed);
      onChange(typed);
    },
  };
}
