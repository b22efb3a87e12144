import {useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import type {TextField} from '@/components/CustomTextInput';
import {useCustomModal} from '@/components/feedback';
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
import {hp, wp} from '@/utils/sizing';

const FIELDS = {
  card_number: {name: 'Card Number', example: '12345678'},
  pin: {name: 'PIN', example: '1234'},
} as const;
type Field = keyof typeof FIELDS;

function faultsOf(values: Record<Field, string>): Record<Field, string> {
  const check = (fault: string, isWrong: (value: string) => boolean) => ({
    card_number: isWrong(values.card_number) ? `${FIELDS.card_number.name} ${fault}` : '',
    pin: isWrong(values.pin) ? `${FIELDS.pin.name} ${fault}` : '',
  });
  const missing = check('is required.', value => value === '');
  return missing.card_number || missing.pin
    ? missing
    : check('must be a number.', value => Number.isNaN(Number(value)));
}

/** Card number and PIN. Once they are accepted, the same sheet asks for the code. */
export function TamweenForm() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {closeModal} = useCustomModal();
  const {tellFailure} = useTamweenNotice();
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
    const {card_number, pin} = form.values;
    const faults = faultsOf(form.values);
    form.setErrors(faults);
    if (!faults.card_number && !faults.pin) {
      void send({
        request: () => dispatch(tamweenLoginAction({card_number, pin})).unwrap(),
        onDone({data}) {
          openCodeSheet({card_number, pin, remember: form.rememberMe, phone: data?.mobile_number});
          recordTamween('dazura_login_success', 'TAMWEEN_LOGIN');
        },
        onFailed: message => tellFailure(message),
      });
    }
  }

  const renderField = (field: Field) => (
    <Input
      ref={field === 'card_number' ? first : undefined}
      label={form.errors[field] || labels[field]}
      error={form.errors[field] !== ''}
      placeholder={text('tamween_example', 'Eg: #').replace('#', FIELDS[field].example)}
      keyboardType="number-pad"
      secureTextEntry={field === 'pin'}
      autoComplete="off"
      value={form.values[field]}
      onChangeText={typed => {
        form.setValues({...form.values, [field]: typed});
        form.setErrors({...form.errors, [field]: ''});
      }}
    />
  );

  return (
    <Form onSubmit={submit}>
      <View style={styles.form}>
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
        <ButtonV2 size="medium" variant="secondary" onPress={closeModal}>
          {text('cancel', 'Cancel')}
        </ButtonV2>
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  form: {gap: hp(12), padding: wp(16)},
  remember: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: hp(4)},
  words: {flex: 1},
});
