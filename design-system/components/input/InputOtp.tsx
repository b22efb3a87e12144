import {useRef, useState} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {sanitizeDigits} from '../base/digits';
import {FixedText} from '../base/FixedText';
import {MessageLine} from '../base/MessageLine';
import {rowFrom} from '../base/sides';
import {FieldPress} from './FieldPress';
import {FieldText} from './FieldText';
import {Underline} from './Separator';

type InputOtpProps = Pick<TextInputProps, 'autoFocus'> & {
  value: string;
  /** Gets the digits of every edit; a full code has one for each cell. */
  onChangeText: (digits: string) => void;
  /** Number of cells, from 4 to 6. */
  length?: number;
  arabic?: boolean;
  error?: boolean;
  errorMessage?: string;
  success?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A one-time code: cells that mirror an unseen text field over them. */
export function InputOtp({
  value,
  onChangeText,
  length = 6,
  arabic = false,
  error = false,
  errorMessage,
  success = false,
  disabled = false,
  style,
  ...textFieldProps
}: InputOtpProps) {
  const colors = useColors();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);

  const cellCount = Math.min(6, Math.max(4, length));
  const digits = sanitizeDigits(value, cellCount);
  const type = typography.bodyL.accent[arabic ? 'ar' : 'en'];
  const digitColor = disabled ? 'text/tertiary' : error ? 'text/error' : 'text/base';

  return (
    <View style={[styles.root, style]}>
      <FieldPress input={input} disabled={disabled} style={[styles.row, rowFrom('left')]}>
        {Array.from({length: cellCount}, (_, position) => (
          <View key={position} aria-hidden style={styles.cell}>
            {position < digits.length ? (
              <FixedText
                testID={`otp-digit-${position}`}
                style={[type, {color: colors[digitColor]}]}>
                {digits[position]}
              </FixedText>
            ) : (
              <View
                testID={`otp-dot-${position}`}
                style={[styles.dot, {backgroundColor: colors['icon/tertiary']}]}
              />
            )}
            <Underline
              {...cellSeparatorState(position, digits, focused, error, success, disabled)}
            />
          </View>
        ))}
        <FieldText
          ref={input}
          type={type}
          testID="otp-input"
          value={digits}
          // No greatest length: it would cut a pasted "123-456" before its dash is dropped.
          onChangeText={text => !disabled && onChangeText(sanitizeDigits(text, cellCount))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          editable={!disabled}
          keyboardType="number-pad"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          caretHidden
          aria-label={arabic ? 'رمز التحقق' : 'One-time password'}
          style={styles.input}
          {...textFieldProps}
        />
      </FieldPress>
      {error && errorMessage !== undefined && errorMessage !== '' && (
        <MessageLine isError message={errorMessage} arabic={arabic} testID="otp-error" />
      )}
    </View>
  );
}

/** What the underline of a cell tells; the first that applies. */
export function cellSeparatorState(
  position: number,
  digits: string,
  focused: boolean,
  error: boolean,
  success: boolean,
  disabled: boolean,
): {error?: true; success?: true; focus?: true} {
  if (disabled) {
    return {};
  }
  if (error) {
    return {error};
  }
  if (success) {
    return {success};
  }
  return focused && position < digits.length ? {focus: true} : {};
}

const styles = StyleSheet.create({
  root: {alignSelf: 'stretch', gap: semanticSpacing.component['2xs']},
  row: {alignItems: 'stretch'},
  cell: {
    flex: 1,
    height: semanticSize.component.xl,
    minWidth: semanticSize.component.l,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: {
    width: semanticSize.icon.xs,
    height: semanticSize.icon.xs,
    borderRadius: semanticCornerRadius.full,
  },
  input: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: '100%',
    height: '100%',
    color: 'transparent',
    // An invisible field takes no touches on iOS, and offers no paste then.
    opacity: 0.02,
  },
});
