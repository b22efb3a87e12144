import type {TextStyle, ViewProps} from 'react-native';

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

/** The field draws its own focus; its text may be transparent, and the caret with it. */
export function caretStyle(color: string): TextStyle {
  const style: {outlineStyle: string; caretColor: string} = {
    outlineStyle: 'none',
    caretColor: color,
  };
  return style as TextStyle;
}

export const readsHints = false;
