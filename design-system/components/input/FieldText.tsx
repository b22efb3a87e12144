import type {Ref} from 'react';
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';

import {useColors} from '../../theme/useColors';
import type {TypeStyle} from '../../tokens/typography';
import {fieldStyle} from './fieldPlatform';

export type FieldTextProps = TextInputProps & {ref?: Ref<TextInput>; type: TypeStyle};

/** The platform's text field without a look of its own: it takes up its text and nothing more. */
export function FieldText({type, style, ...rest}: FieldTextProps) {
  const focusColor = useColors()['border/focus'];
  return (
    <TextInput
      allowFontScaling={false}
      selectionColor={focusColor}
      style={[type, styles.bare, fieldStyle(type, focusColor), style]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  bare: {
    includeFontPadding: false,
    textAlignVertical: 'center',
    paddingVertical: 0,
    paddingHorizontal: 0,
    margin: 0,
  },
});
