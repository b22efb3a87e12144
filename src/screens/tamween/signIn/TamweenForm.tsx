import {useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import type {TextField} from '@/components/CustomTextInput';
import {CheckBox} from '@/components/form/CheckBox';
import {useFocusWhenShown} from '@/components/form/fieldFocus';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useResizingWindow} from '@/device/softInputMode';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {recordTamween} from '@/screens/tamween/shared/events';
import {useCodeSheet} from '@/screens/tamween/shared/useCodeSheet';
import {useDazuraFrom} from '@/screens/tamween/shared/useDazuraFrom';
import {useTamweenNotice} from '@/screens/tamween/shared/useTamweenNotice';
import {useAppDispatch} from '@/store/hooks';
import {tamweenLoginAction} from '@/store/tamween/tamweenRequests';
import {typedCode} from '@/utils/digits';
import {hp, wp} from '@/utils/sizing';

const EXAMPLES = {card_number: '12345678', pin: '1234'};
type Field = keyof typeof EXAMPLES;
type Faults = Record<Field, string>;

/** The first of the two rules that either field breaks, in the words for each. */
function faultsOf(values: Record<Field, string>, missing: Faults, notNumber: Faults): Faults {
  const check = (words: Faults, isWrong: (value: string) => boolean) => ({
    card_number: isWrong(values.card_number) ? words.card_number : '',
    pin: isWrong(values.pin) ? words.pin : '',
  });
  return values.card_number === '' || values.pin === ''
    ? check(missing, value => value === '')
    : check(notNumber, value => Number.isNaN(Number(value)));
}

/** Card number and PIN. Once they are accepted, the same sheet asks for the code. */
export function TamweenForm() {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const {tellFailure, closeNotice} = useTamweenNotice();
  const openCodeSheet = useCodeSheet();
  const {send, isBusy} = useSend();
  const form = useDazuraFrom();
  const first = useRef<TextField>(null);
  useFocusWhenShown(first);
  useResizingWindow();
  const labels = {
    card_number: text('enter_tamween_card', 'Enter your Tamween (Card Number).'),
    pin: text('tamween_pin', 'Tamween PIN'),
  };

  function submit() {
    haptic();
    closeNotice();
    const {card_number, pin} = form.values;
    const missing = {
      card_number: text('tamween_card_missing', 'Card Number is required.'),
      pin: text('tamween_pin_missing', 'PIN is required.'),
    };
    const notNumber = {
      card_number: text('tamween_card_not_number', 'Card Number must be a number.'),
      pin: text('tamween_pin_not_number', 'PIN must be a number.'),
    };
    const faults = faultsOf(form.values, missing, notNumber);
    form.setErrors(faults);
    if (!faults.card_number && !faults.pin) {
      void send({
        keepsSession: true,
        request: () => dispatch(tamweenLoginAction({card_number, pin})).unwrap(),
        onDone({data}) {
          openCodeSheet({card_number, pin, remember: form.rememberMe, phone: data?.mobile_number});
          recordTamween('dazura_login_success', 'TAMWEEN_LOGIN');
        },
        // The button stays in reach.
        onFailed: message => tellFailure(message, 'top'),
      });
    }
  }

  const renderField = (field: Field) => (
    <Input
      ref={field === 'card_number' ? first : undefined}
      label={form.errors[field] || labels[field]}
      error={form.errors[field] !== ''}
      placeholder={text('tamween_example', 'Eg: #').replace('#', EXAMPLES[field])}
      keyboardType="number-pad"
      secureTextEntry={field === 'pin'}
      autoComplete="off"
      value={form.values[field]}
      onChangeText={typed => {
        form.setValues({...form.values, [field]: typedCode(typed)});
        form.setErrors({...form.errors, [field]: ''});
      }}
    />
  );

  return (
    <Form onSubmit={submit}>
      <View style={[styles.form, {paddingBottom: Math.max(bottom, hp(16))}]}>
        {renderField('card_number')}
        {renderField('pin')}
        <ButtonV2 size="medium" isLoading={isBusy} onPress={submit}>
          {text('submit', 'Submit')}
        </ButtonV2>
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={form.rememberMe}
          onPress={form.toggleRememberMe}
          style={styles.remember}>
          <CheckBox variant="primary" isChecked={form.rememberMe} />
          <CustomText type="P2" color={colors.TextSelected} style={styles.words}>
            {text('remember_me', 'Save my login details for future use.')}
          </CustomText>
        </Pressable>
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  form: {gap: hp(12), padding: wp(16), borderRadius: 24, backgroundColor: colors.white},
  remember: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: hp(4)},
  words: {flex: 1},
});
