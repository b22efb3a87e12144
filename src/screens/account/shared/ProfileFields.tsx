import {type RefObject, useEffect, useRef, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import type {TextField} from '@/components/CustomTextInput';
import {useText} from '@/hooks/useText';
import {showDay} from '@/i18n/days';
import {getMobileCountryCodeListAction} from '@/store/app/appRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {ProfileForm} from '@/store/profile/profileSlice';
import {hp} from '@/utils/sizing';

import {BirthDateSheet} from './BirthDateSheet';
import {PickerSheet} from './PickerSheet';
import type {WrongFields} from './profileForm';
import {SelectField} from './SelectField';
import {TextInputCustom} from './TextInputCustom';

type FieldsProps = {form: ProfileForm; onChange: (part: Partial<ProfileForm>) => void};

type NameFieldsProps = FieldsProps & {
  wrong: WrongFields;
  emailField?: RefObject<TextField | null>;
  /** A pill in the e-mail field. */
  emailButton?: {label: string; onPress: () => void};
};

export function NameFields({form, onChange, wrong, emailField, emailButton}: NameFieldsProps) {
  const text = useText();
  const lastName = useRef<TextField>(null);
  const ownEmail = useRef<TextField>(null);
  const email = emailField ?? ownEmail;
  return (
    <View style={styles.fields}>
      <TextInputCustom
        placeholder={text('first_name', 'First name')}
        text={form.first_name}
        isInvalid={wrong.first_name}
        autoComplete="given-name"
        autoCapitalize="words"
        returnKeyType="next"
        onChangeText={first_name => onChange({first_name})}
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <TextInputCustom
        ref={lastName}
        placeholder={text('last_name', 'Last name')}
        text={form.last_name}
        isInvalid={wrong.last_name}
        autoComplete="family-name"
        autoCapitalize="words"
        returnKeyType="next"
        onChangeText={last_name => onChange({last_name})}
        onSubmitEditing={() => email.current?.focus()}
      />
      <TextInputCustom
        ref={email}
        placeholder={text('email', 'E-mail')}
        text={form.email_id}
        isInvalid={wrong.email_id}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        onChangeText={email_id => onChange({email_id})}
        buttonLabel={emailButton?.label}
        onButtonPress={emailButton?.onPress}
      />
    </View>
  );
}

/** Birth date, nationality and gender: each opens a sheet. */
export function DetailFields({form, onChange}: FieldsProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const countries = useAppSelector(state => state.app.countryMobileCodeList);
  const [open, setOpen] = useState<'birthDate' | 'nationality' | 'gender' | null>(null);
  const hasCountries = countries.length > 0;
  useEffect(() => {
    if (!hasCountries) {
      void dispatch(getMobileCountryCodeListAction());
    }
  }, [dispatch, hasCountries]);

  const show = (sheet: typeof open) => {
    Keyboard.dismiss();
    setOpen(sheet);
  };
  const close = () => setOpen(null);
  const genders = [
    {key: 1, label: text('Male', 'Male')} as const,
    {key: 2, label: text('Female', 'Female')} as const,
  ];
  const gender = genders.find(({key}) => key === form.selected_gender_value);
  const names = new Map(countries.map(country => [country.country_name, country]));

  return (
    <View style={styles.fields}>
      <SelectField
        label={text('date_of_birth', 'Date of birth')}
        value={form.selected_dob ? showDay(form.selected_dob) : ''}
        onPress={() => show('birthDate')}
      />
      <SelectField
        label={text('nationality', 'Nationality')}
        value={form.selected_nationality?.country_name ?? ''}
        onPress={() => show('nationality')}
      />
      <SelectField
        label={text('gender', 'Gender')}
        value={gender?.label ?? ''}
        onPress={() => show('gender')}
      />
      <BirthDateSheet
        isOpen={open === 'birthDate'}
        day={form.selected_dob}
        onPick={selected_dob => {
          onChange({selected_dob});
          close();
        }}
        onClose={close}
      />
      <PickerSheet
        isOpen={open === 'nationality'}
        title={text('nationality', 'Nationality')}
        searchHint={text('Search_mobile_country_code', 'Search')}
        options={[...names.values()].map(({id, country_name}) => ({key: id, label: country_name}))}
        chosenKey={form.selected_nationality?.id}
        onPick={({key, label}) => {
          onChange({selected_nationality: {id: key, country_name: label}});
          close();
        }}
        onClose={close}
      />
      <PickerSheet
        isOpen={open === 'gender'}
        title={text('gender', 'Gender')}
        options={genders}
        chosenKey={form.selected_gender_value}
        onPick={({key, label}) => {
          onChange({selected_gender_value: key, selected_gender: label});
          close();
        }}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({fields: {gap: hp(12)}});
