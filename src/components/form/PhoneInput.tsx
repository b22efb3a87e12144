import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CustomTextInput, type TextField} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {countryLabel} from '@/store/app/phoneCountries';
import {hp, wp} from '@/utils/sizing';

import {CountryFlag} from './CountryFlag';
import {useFocusWhenShown} from './fieldFocus';
import {CountryCodeSheet} from './phone/CountryCodeSheet';
import {type PhoneNumberOptions, usePhoneNumber} from './phone/usePhoneNumber';

type PhoneInputProps = PhoneNumberOptions & {
  ref?: Ref<{focus: () => void}>;
  autoFocus?: boolean;
  /** Whose number it is, where a page asks for several. */
  placeholder?: string;
  showError?: boolean;
  errorMessage?: string;
  style?: StyleProp<ViewStyle>;
};

/** A calling code to pick and a number to type. */
export function PhoneInput({
  ref,
  autoFocus = true,
  placeholder,
  showError = false,
  errorMessage,
  style,
  ...options
}: PhoneInputProps) {
  const text = useText();
  const {country, number, change, pickCountry} = usePhoneNumber(options);
  const [isPicking, setPicking] = useState(false);
  const field = useRef<TextField>(null);
  useFocusWhenShown(field, autoFocus);
  useImperativeHandle(ref, () => ({focus: () => field.current?.focus()}));
  const hint = placeholder ?? text('Digit_Mobile_Number', 'Mobile number');

  return (
    <View style={style}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${countryLabel(country)} +${country.callingCode}`}
          onPress={() => {
            haptic('impactLight');
            field.current?.blur();
            setPicking(true);
          }}
          style={({pressed}) => [styles.pill, styles.code, pressed && styles.pressed]}>
          <CountryFlag country={country} />
          <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
            {leftToRight(`+${country.callingCode}`)}
          </CustomText>
          <Icon name="arrow-down-s-line" size={wp(18)} color={colors.TextUnselected} />
        </Pressable>
        <CustomTextInput
          ref={field}
          type="P1_MEDIUM"
          color={colors.TextSelected}
          value={number}
          onChangeText={change}
          placeholder={hint}
          accessibilityLabel={hint}
          accessibilityHint={showError ? errorMessage : undefined}
          keyboardType="phone-pad"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          style={[styles.pill, styles.number, showError && styles.wrong]}
        />
      </View>
      {showError && errorMessage ? (
        <CustomText
          type="P3_MEDIUM"
          color={colors.red.tag}
          accessibilityRole="alert"
          style={styles.error}>
          {errorMessage}
        </CustomText>
      ) : null}
      <CountryCodeSheet
        isOpen={isPicking}
        chosen={country}
        onPick={next => {
          pickCountry(next);
          setPicking(false);
        }}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(8)},
  pill: {
    height: hp(60),
    paddingHorizontal: wp(16),
    borderWidth: 1,
    borderColor: colors.background,
    borderRadius: hp(30),
    backgroundColor: colors.background,
  },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    minWidth: wp(120),
  },
  pressed: {opacity: 0.7},
  number: {flex: 1, minWidth: 0, paddingHorizontal: wp(20)},
  wrong: {borderColor: colors.red.tag, backgroundColor: colors.red.light},
  error: {marginTop: hp(8), marginHorizontal: wp(16)},
});
