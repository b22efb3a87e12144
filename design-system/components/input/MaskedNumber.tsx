import {StyleSheet, Text, View} from 'react-native';

import {useColors} from '../../theme/useColors';
import {computeGroupLengths, formatDigits} from '../base/digits';
import {inputStyle, sidePaddings, textStyle} from '../base/sides';
import {FieldText, type FieldTextProps} from './FieldText';

// Behind a full number the caret needs room, or the field scrolls its text away from the mask.
const CARET_WIDTH = 4;

type MaskedNumberProps = Omit<FieldTextProps, 'value' | 'style'> & {
  digits: string;
  digitCount: number;
};

/** A number in groups, with a zero for each digit to come. */
export function MaskedNumber({digits, digitCount, type, ...rest}: MaskedNumberProps) {
  const colors = useColors();
  const groups = computeGroupLengths(digitCount);
  const typed = formatDigits(digits, groups);
  const toCome = formatDigits(digits.padEnd(digitCount, '0'), groups).slice(typed.length);

  return (
    <View style={styles.inputArea}>
      <View style={[styles.number, sidePaddings(0, CARET_WIDTH)]}>
        <Text
          aria-hidden
          numberOfLines={1}
          allowFontScaling={false}
          style={[
            type,
            styles.steady,
            styles.maskGroup,
            textStyle(false),
            {color: colors['text/base']},
          ]}>
          {/* Alone in its element, or a browser's translator would keep the old digits. */}
          <Text>{typed}</Text>
          <Text style={{color: colors['text/tertiary']}}>{toCome}</Text>
        </Text>
        {/* Shows the caret alone: its text lies unseen over the same characters of the mask. */}
        <FieldText
          type={type}
          value={typed}
          keyboardType="number-pad"
          textContentType="telephoneNumber"
          autoComplete="tel-national"
          style={[styles.steady, styles.input, inputStyle(false)]}
          {...rest}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  inputArea: {flex: 1, minWidth: 0, justifyContent: 'center'},
  // As wide as the mask, so that both texts begin at the same place in either layout.
  number: {alignSelf: 'flex-start', maxWidth: '100%'},
  maskGroup: {
    lineHeight: undefined,
    includeFontPadding: false,
    writingDirection: 'ltr',
    pointerEvents: 'none',
  },
  input: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: '100%',
    height: '100%',
    color: 'transparent',
  },
  // Digits of one width: what follows a typed one does not move.
  steady: {fontVariant: ['tabular-nums']},
});
