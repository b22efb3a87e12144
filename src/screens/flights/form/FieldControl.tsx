import {Keyboard, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Input} from '@/components/form/Input';
import {MultilineInput} from '@/components/form/MultilineInput';
import {PhoneInput} from '@/components/form/PhoneInput';
import {PickerInput} from '@/components/form/PickerInput';
import {useTypedText} from '@/components/form/useTypedText';
import {Segment, Segments} from '@/components/Segments';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import type {FormField} from '@/records/flight';
import {digitsOf, typedCode} from '@/utils/digits';
import {hp, wp} from '@/utils/sizing';

import {filterEnglishOnly} from './filterEnglishOnly';
import {PassportPhoto} from './PassportPhoto';
import type {FlightForm} from './useFlightForm';

export type ControlProps = {
  field: FormField;
  form: FlightForm;
  record: (what: string, component: string, more?: object) => void;
  /** The field is filled in a sheet. */
  onOpen: (field: FormField) => void;
};

const GENDERS = ['Male', 'Female'].map(value => ({value, label: value}));

/** The control of a field's type; a type that the app does not know is a line of text. */
export function FieldControl(props: ControlProps) {
  switch (props.field.type) {
    case 'phone':
      return <PhoneField {...props} />;
    case 'gender':
      return <GenderField {...props} />;
    case 'date':
    case 'nationality':
    case 'dropdown':
      return <OpenedField {...props} />;
    case 'passport_image':
      return <PhotoField {...props} />;
    default:
      return <TextField {...props} />;
  }
}

/** How the text of a type is typed, and what of it is kept. */
const TYPING: Partial<
  Record<
    string,
    {
      keyboardType?: 'email-address' | 'number-pad';
      autoCapitalize?: 'none' | 'characters';
      keep?: (typed: string) => string;
    }
  >
> = {
  email: {keyboardType: 'email-address', autoCapitalize: 'none'},
  number: {keyboardType: 'number-pad', keep: digitsOf},
  passport_number: {
    autoCapitalize: 'characters',
    keep: typed => typedCode(typed).toUpperCase(),
  },
};

function TextField({field, form}: ControlProps) {
  const {key, label, type, placeholder, englishOnly} = field;
  const {keep = String, ...keyboard} = TYPING[type] ?? {};
  const stored = form.values[key] ?? '';
  const typing = useTypedText(
    stored,
    typed => keep(englishOnly ? filterEnglishOnly(typed, field) : typed),
    text => form.handleFieldChange(key, text),
  );
  // Nothing but digits ever shows among digits.
  const written = type === 'number' ? {...typing, value: stored} : typing;
  const isWrong = Boolean(form.errors[key]);
  return key === 'Address' ? (
    <View style={styles.lines}>
      <CustomText
        aria-hidden
        type="P3"
        color={isWrong ? colors.red.tag : colors.TextUnselected}
        style={styles.label}>
        {label}
      </CustomText>
      <MultilineInput
        accessibilityLabel={label}
        placeholder={placeholder}
        {...written}
        style={isWrong && styles.wrong}
      />
    </View>
  ) : (
    <Input
      label={label}
      placeholder={placeholder}
      error={isWrong}
      autoCapitalize="words"
      autoCorrect={false}
      {...keyboard}
      {...written}
    />
  );
}

const PhoneField = ({field, form}: ControlProps) => (
  <PhoneInput
    key={form.phoneStart.turn}
    autoFocus={false}
    showError={Boolean(form.errors[field.key])}
    errorMessage={form.errors[field.key]}
    initialCallingCode={form.phoneStart.countryCode}
    initialPhoneNumber={form.phoneStart.mobile}
    onChangeNumber={form.handlePhoneChange}
  />
);

function GenderField({field: {key, label, options}, form, record}: ControlProps) {
  const text = useText();
  return (
    <View accessibilityLabel={label}>
      <Segments>
        {(options?.length ? options : GENDERS).map(({value}) => (
          <Segment
            key={value}
            label={
              value === 'Female' ? text('flights_female', 'Female') : text('flights_male', 'Male')
            }
            isSelected={form.values[key] === value}
            onPress={() => {
              record('gender_selected', 'gender_toggle', {field_key: key, value});
              form.handleFieldChange(key, value);
            }}
          />
        ))}
      </Segments>
    </View>
  );
}

function OpenedField({field, form, record, onOpen}: ControlProps) {
  const {key, label, type, placeholder = '', options} = field;
  const value = form.values[key] ?? '';
  const shown =
    type === 'date' ? dayText(value) : options?.find(option => option.value === value)?.label;
  return (
    <PickerInput
      label={label || placeholder}
      value={shown || value}
      error={Boolean(form.errors[key])}
      onPress={() => {
        // There is one nationality in a form, and its event names no field.
        record(`${type}_clicked`, `${type}_field`, type === 'nationality' ? {} : {field_key: key});
        Keyboard.dismiss();
        onOpen(field);
      }}
    />
  );
}

const PhotoField = ({field: {key, label}, form, record}: ControlProps) => (
  <PassportPhoto
    label={label}
    image={form.passportImage}
    isWrong={Boolean(form.errors[key])}
    onPress={() => {
      record('passport_image_clicked', 'passport_image_field');
      Keyboard.dismiss();
    }}
    onPicked={form.setPassportImage}
    onRemove={() => {
      record('remove_passport_image', 'remove_passport_image');
      form.setPassportImage(undefined);
    }}
  />
);

const styles = StyleSheet.create({
  lines: {gap: hp(6)},
  // In line with the words in the box.
  label: {marginHorizontal: wp(12)},
  wrong: {borderWidth: 1, borderColor: colors.red.light},
});
