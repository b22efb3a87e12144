import type {Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {TypeStyle} from '../../tokens/typography';
import {caretStyle} from './fieldFocus';

export type FieldTextProps = TextInputProps & {ref?: Ref<TextInput>; type: TypeStyle};

/** The platform's text field without a look of its own: it takes up its text and nothing more. */
export function FieldText({type, style, ...rest}: FieldTextProps) {
  const focusColor = useColors()['border/focus'];
  return (
    <TextInput
      allowFontScaling={false}
      selectionColor={focusColor}
      style={[type, styles.bare, caretStyle(focusColor), style]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  bare: {
    // With one, the phones place the text at different heights.
    lineHeight: undefined,
    includeFontPadding: false,
    textAlignVertical: 'center',
    paddingVertical: 0,
    paddingHorizontal: 0,
    margin: 0,
  },
});
