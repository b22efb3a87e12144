import type {TextStyle, ViewProps} from 'react-native';

import type {TypeStyle} from '../../tokens/typography';

/** A press beside the text field leaves the keyboard up by itself. */
export const keepsFocus: ViewProps = {};

/** How far a text field reaches above its line, and below it. */
export const LETTER_ROOM = 0;

/** The caret takes its colour from `selectionColor`. */
export function fieldStyle(_type: TypeStyle, _caretColor: string): TextStyle {
  // With a line height, the phones place the text at different heights.
  return {lineHeight: undefined};
}

/** The hint of a text field is read out, so that the line with the same text can be silent. */
export const readsHints = true;
