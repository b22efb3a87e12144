import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import {Attention} from '../../icons/Attention';
import {VudivFlag} from '../../icons/VudivFlag';
import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {ClearButton} from '../base/ClearButton';
import {sanitizeDigits} from '../base/digits';
import {MessageLine} from '../base/MessageLine';
import {CountryButton} from './CountryButton';
import type {FieldHandle} from './fieldHandle';
import {FieldPress} from './FieldPress';
import {MaskedNumber} from './MaskedNumber';
import {nationalDigits} from './nationalDigits';
import {Underline} from './Separator';

const SIZES = {
  lg: {
    height: semanticSize.component.xl,
    flagSize: semanticSize.component.s,
    chevronSize: semanticSize.icon.s,
    actionIconSize: semanticSize.icon.m,
    dropdownGap: semanticSpacing.component.xs,
    textToken: 'bodyL',
  },
  md: {
    height: semanticSize.component.l,
    flagSize: semanticSize.icon.l,
    chevronSize: semanticSize.icon.xs,
    actionIconSize: semanticSize.icon.s,
    dropdownGap: semanticSpacing.component['2xs'],
    textToken: 'bodyM',
  },
} as const;

type PhoneInputProps = Pick<TextInputProps, 'autoFocus'> & {
  ref?: Ref<FieldHandle>;
  /** The national number; only its digits count. */
  value: string;
  onChangeText: (digits: string) => void;
  /** The calling code, with its plus. */
  countryCode?: string;
  countryFlag?: ReactNode;
  onCountryPress?: () => void;
  countryAccessibilityLabel?: string;
  /** How many digits a number of the country has. */
  digitCount?: number;
  caption?: string;
  error?: boolean;
  errorMessage?: string;
  arabic?: boolean;
  size?: keyof typeof SIZES;
  disabled?: boolean;
  /** Called after the clear button has emptied the number. */
  onClear?: () => void;
  onFocus?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A national phone number behind its country's calling code. */
export function PhoneInput({
  ref,
  value,
  onChangeText,
  countryCode = '+974',
  countryFlag,
  onCountryPress,
  countryAccessibilityLabel,
  digitCount = 8,
  caption,
  error = false,
  errorMessage,
  arabic = false,
  size = 'lg',
  disabled = false,
  onClear,
  onFocus,
  style,
  ...textFieldProps
}: PhoneInputProps) {
  const colors = useColors();
  const input = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);

  const {height, flagSize, chevronSize, actionIconSize, dropdownGap, textToken} = SIZES[size];
  const type = typography[textToken].medium[arabic ? 'ar' : 'en'];
  const digits = sanitizeDigits(value, digitCount);
  const showsError = error && errorMessage !== undefined && errorMessage !== '';
  const message = showsError ? errorMessage : caption;

  useImperativeHandle(ref, () => ({focus: () => input.current?.focus()}));

  const clear = () => {
    onChangeText('');
    onClear?.();
    input.current?.focus();
  };

  return (
    <View style={[styles.root, style]}>
      <FieldPress input={input} disabled={disabled} style={[styles.field, {height}]}>
        <CountryButton
          callingCode={countryCode}
          flag={countryFlag ?? <VudivFlag size={flagSize} />}
          type={type}
          chevronSize={chevronSize}
          gap={dropdownGap}
          accessibilityLabel={countryAccessibilityLabel ?? (arabic ? 'رمز الدولة' : 'Country code')}
          disabled={disabled}
          onPress={onCountryPress}
        />
        <MaskedNumber
          ref={input}
          type={type}
          digits={digits}
          digitCount={digitCount}
          onChangeText={text => onChangeText(nationalDigits(text, countryCode, digitCount))}
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          editable={!disabled}
          aria-label={arabic ? 'رقم الهاتف' : 'Phone number'}
          {...textFieldProps}
        />
        {showsError ? (
          <Attention size={actionIconSize} color={colors['icon/error']} />
        ) : (
          digits !== '' &&
          !disabled && <ClearButton arabic={arabic} size={actionIconSize} onPress={clear} />
        )}
        <Underline focus={focused && !error && !disabled} error={error} />
      </FieldPress>
      {message !== undefined && message !== '' && (
        <MessageLine message={message} isError={showsError} arabic={arabic} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: {alignSelf: 'stretch', gap: semanticSpacing.component['2xs']},
  field: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.s},
});
