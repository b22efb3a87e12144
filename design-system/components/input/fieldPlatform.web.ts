import type {TextStyle, ViewProps} from 'react-native';

import type {TypeStyle} from '../../tokens/typography';

// react-native-web hands these on to the page; the types know only what a phone understands.
type WebProps = ViewProps & {onMouseDown: (event: MouseEvent) => void};

const webProps: WebProps = {
  onMouseDown: event => {
    // Else the press takes the focus, and what shows only in a focused field goes before the click.
    if (!(event.target instanceof HTMLInputElement)) {
      event.preventDefault();
    }
  },
};
export const keepsFocus: ViewProps = webProps;

/** A browser cuts what is typed at the height of its line, and Arabic letters with it. */
export const LETTER_ROOM = 3;

/** The field draws its own focus; its text may be transparent, and the caret with it. */
export function fieldStyle({lineHeight}: TypeStyle, caretColor: string): TextStyle {
  const style: {outlineStyle: string; caretColor: string; lineHeight: number} = {
    outlineStyle: 'none',
    caretColor,
    lineHeight: lineHeight + 2 * LETTER_ROOM,
  };
  return style as TextStyle;
}

export const readsHints = false;
