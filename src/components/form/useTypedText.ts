import {useState} from 'react';

/**
 * For a field that keeps something else than what is typed, such as "Jose" of "José". Phones' keyboards
 * write a word in one piece: whoever changes it in the middle gets "JoseJose". So the text stands as it
 * was typed until the field is left.
 */
export function useTypedText(
  value: string,
  keep: (typed: string) => string,
  onChange: (kept: string) => void,
) {
  const [typed, setTyped] = useState(value);
  return {
    // The field may have been filled by other means since. Text of which nothing is kept does not get in.
    value: value.trim() && keep(typed) === value ? typed : value,
    onChangeText: (next: string) => {
      setTyped(next);
      onChange(keep(next));
    },
    onBlur: () => setTyped(value),
  };
}
