import type {TextStyle, ViewProps} from 'react-native';

/** A press beside the text field leaves the keyboard up by itself. */
export const keepsFocus: ViewProps = {};

/** The caret takes its colour from `selectionColor`. */
export function caretStyle(_color: string): TextStyle {
  return {};
}

/** The hint of a text field is read out, so that the line with the same text can be silent. */
export const readsHints = true;
