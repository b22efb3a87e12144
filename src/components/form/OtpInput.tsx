import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CustomTextInput, type TextField} from '@/components/CustomTextInput';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {digitsOf} from '@/utils/digits';
import {wp} from '@/utils/sizing';

import {focusNext, useFocusWhenShown} from './fieldFocus';

type OtpInputProps = {
  ref?: Ref<{focus: () => void}>;
  pinCount?: number;
  boxWidth?: number;
  boxHeight?: number;
  boxSpacing?: number;
  /** The code, if the page holds it; otherwise the field does. */
  value?: string;
  onCodeChange?: (code: string) => void;
  /** Called when the last digit has come. */
  onCodeFilled?: (code: string) => void;
  showError?: boolean;
};

/** A one-time code: boxes that show what an unseen text field over them holds. */
export function OtpInput({
  ref,
  pinCount = 6,
  boxWidth = 48,
  boxHeight = 56,
  boxSpacing = 16,
  value,
  onCodeChange,
  onCodeFilled,
  showError = false,
}: OtpInputProps) {
  const text = useText();
  const field = useRef<TextField>(null);
  const [typed, setTyped] = useState('');
  const code = value ?? typed;
  useFocusWhenShown(field);
  useImperativeHandle(ref, () => ({focus: () => focusNext(field)}));

  const change = (entered: string) => {
    const next = digitsOf(entered).slice(0, pinCount);
    setTyped(next);
    onCodeChange?.(next);
    if (next.length === pinCount && next !== code) {
      onCodeFilled?.(next);
    }
  };

  const box = {
    width: wp(boxWidth),
    height: wp(boxHeight),
    marginHorizontal: wp(boxSpacing) / 2,
    borderColor: showError ? colors.red.tag : colors.background,
    backgroundColor: showError ? colors.red.light : colors.background,
  };
  return (
    <View>
      <View aria-hidden style={styles.row}>
        {Array.from({length: pinCount}, (_, position) => (
          <View key={position} style={[styles.box, box]}>
            <CustomText
              type="H2"
              fontWeight="500"
              color={position < code.length ? colors.black : colors.tertiary}>
              {code[position] ?? '•'}
            </CustomText>
          </View>
        ))}
      </View>
      <CustomTextInput
        ref={field}
        value={code}
        onChangeText={change}
        accessibilityLabel={text('enter_verification_code', 'Enter the code')}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
        caretHidden
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Digits are read from the left in Arabic too.
  row: {flexDirection: isRTL() ? 'row-reverse' : 'row', justifyContent: 'center'},
  box: {alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 12},
  field: {
    position: 'absolute',
    inset: 0,
    color: 'transparent',
    // A field that cannot be seen at all takes no touches on iOS, and offers no paste.
    opacity: 0.02,
  },
});
