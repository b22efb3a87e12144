import {type RefObject, useRef} from 'react';

import type {TextField} from '@/components/CustomTextInput';
import {useText} from '@/hooks/useText';

import type {FieldsProps, WrongFields} from './profileForm';
import {TextInputCustom} from './TextInputCustom';

type NameFieldsProps = FieldsProps & {
  wrong: WrongFields;
  emailField?: RefObject<TextField | null>;
  /** A pill in the e-mail field. */
  emailButton?: {label: string; onPress: () => void};
};

/** The fields for first name, last name and e-mail address. */
export function NameFields({form, onChange, wrong, emailField, emailButton}: NameFieldsProps) {
  const text = useText();
  const lastName = useRef<TextField>(null);
  const ownEmail = useRef<TextField>(null);
  const email = emailField ?? ownEmail;
  const field = (name: keyof WrongFields) => ({
    text: form[name],
    isInvalid: wrong[name],
    onChangeText: (value: string) => onChange({[name]: value}),
  });
  return (
    <>
      <TextInputCustom
        {...field('first_name')}
        placeholder={text('first_name', 'First name')}
        autoComplete="given-name"
        autoCapitalize="words"
        returnKeyType="next"
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <TextInputCustom
        {...field('last_name')}
        ref={lastName}
        placeholder={text('last_name', 'Last name')}
        autoComplete="family-name"
        autoCapitalize="words"
        returnKeyType="next"
        onSubmitEditing={() => email.current?.focus()}
      />
      <TextInputCustom
        {...field('email_id')}
        ref={email}
        placeholder={text('email', 'Email')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        buttonLabel={emailButton?.label}
        onButtonPress={emailButton?.onPress}
      />
    </>
  );
}
