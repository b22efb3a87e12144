import {useState} from 'react';
import {Keyboard} from 'react-native';

import {useText} from '@/hooks/useText';
import {formatDateTime} from '@/i18n/dates';

import {BirthDateSheet} from './fields/BirthDateSheet';
import {SelectField} from './fields/SelectField';
import {PickerSheet} from './PickerSheet';
import type {FieldsProps} from './profileForm';
import {useDialCodes} from './useDialCodes';

type Props = FieldsProps & {
  /** The nationality is picked from the "Country List", which has them. */
  showsCallingCodes?: boolean;
};

/** Birth date, nationality and gender: each opens a sheet. */
export function DetailFields({form, onChange, showsCallingCodes = false}: Props) {
  const text = useText();
  const [open, setOpen] = useState<'birthDate' | 'nationality' | 'gender' | null>(null);
  const countries = useDialCodes(open === 'nationality');

  const show = (sheet: typeof open) => {
    Keyboard.dismiss();
    setOpen(sheet);
  };
  const close = () => setOpen(null);
  const pick = (part: Parameters<typeof onChange>[0]) => {
    onChange(part);
    close();
  };
  const genders = [
    {key: 1, label: text('Male', 'Male')} as const,
    {key: 2, label: text('Female', 'Female')} as const,
  ];
  const gender = genders.find(({key}) => key === form.selected_gender_value);
  // Some countries have several calling codes.
  const names = new Map(countries.map(country => [country.country_name, country]));

  return (
    <>
      <SelectField
        label={text('date_of_birth', 'Date of birth')}
        value={form.selected_dob ? formatDateTime(form.selected_dob) : ''}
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
        onPick={selected_dob => pick({selected_dob})}
        onClose={close}
      />
      <PickerSheet
        isOpen={open === 'nationality'}
        title={
          showsCallingCodes
            ? text('country_country_code_list', 'Country List')
            : text('nationality', 'Nationality')
        }
        searchHint={text('Search_mobile_country_code', 'Search')}
        options={[...names.values()].map(({id, country_name, country_mobile_code}) => ({
          key: id,
          label: country_name,
          detail: showsCallingCodes ? country_mobile_code : undefined,
        }))}
        chosenKey={form.selected_nationality?.id}
        onPick={({key, label}) => pick({selected_nationality: {id: key, country_name: label}})}
        onClose={close}
      />
      <PickerSheet
        isOpen={open === 'gender'}
        title={text('gender', 'Gender')}
        options={genders}
        chosenKey={form.selected_gender_value}
        onPick={({key, label}) => pick({selected_gender_value: key, selected_gender: label})}
        onClose={close}
      />
    </>
  );
}
