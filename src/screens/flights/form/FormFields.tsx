import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {DaySheet} from '@/components/form/fields/DaySheet';
import {colors} from '@/constants/palette';
import type {FormField, PassengerType} from '@/records/flight';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

import {isNationality, withNationality} from './definitions';
import {DropdownModal} from './DropdownModal';
import {type ControlProps, FieldControl} from './FieldControl';
import {NationalityModal} from './NationalityModal';
import {pickerDays} from './pickerDays';
import type {FlightForm} from './useFlightForm';

type Props = {
  fields: FormField[];
  form: FlightForm;
  traveller?: PassengerType;
  /** How the analytics name this form. */
  events: {prefix: 'flights_add_passenger' | 'flights_contact'; screen: string};
  /** Where a field stands, so that the page can bring it into view. */
  onPlace: (key: string, y: number) => void;
};

/** The photo and the number of a passport share a row, at the photo's place. */
function rowsOf(fields: FormField[]): FormField[][] {
  const image = fields.find(({type}) => type === 'passport_image');
  const number = fields.find(({type}) => type === 'passport_number');
  if (!image || !number) {
    return fields.map(field => [field]);
  }
  return fields
    .filter(field => field !== number)
    .map(field => (field === image ? [image, number] : [field]));
}

/** The fields that the back end asks for, each by the control of its type. */
export function FormFields({fields, form, traveller, events, onPlace}: Props) {
  const {values, errors, handleFieldChange} = form;
  const [opened, setOpened] = useState<FormField>();
  const close = () => setOpened(undefined);
  const {key = '', label = '', type, options = []} = opened ?? {};
  const value = values[key] ?? '';
  const sheet = {title: label, selectedValue: value, onClose: close};

  const record: ControlProps['record'] = (what, component, more) =>
    AnalyticService.recordEvent(`${events.prefix}_${what}`, null, {
      'Screen Name': events.screen,
      component,
      ...more,
    });

  return (
    <>
      {rowsOf(fields).map(row => (
        <View
          key={row[0]?.key}
          onLayout={({nativeEvent: {layout}}) => row.forEach(field => onPlace(field.key, layout.y))}
          style={styles.row}>
          {row.map(field => (
            <View
              key={field.key}
              style={[
                styles.field,
                row.length > 1 && field.type !== 'passport_image' && styles.wide,
              ]}>
              <FieldControl field={field} form={form} record={record} onOpen={setOpened} />
              {errors[field.key] && field.type !== 'phone' ? (
                <CustomText
                  type="P3_MEDIUM"
                  color={colors.red.tag}
                  accessibilityRole="alert"
                  style={styles.error}>
                  {errors[field.key]}
                </CustomText>
              ) : null}
            </View>
          ))}
        </View>
      ))}
      <DropdownModal
        {...sheet}
        isOpen={type === 'dropdown'}
        options={options}
        onSelect={choice => handleFieldChange(key, choice)}
      />
      <NationalityModal
        {...sheet}
        isOpen={type === 'nationality'}
        onSelect={({id, country_name: name}) => {
          const chosen =
            opened && isNationality(opened, fields)
              ? withNationality(fields, {}, {name, id})
              : {[key]: name};
          Object.entries(chosen).forEach(entry => handleFieldChange(...entry));
        }}
      />
      <DaySheet
        isOpen={type === 'date'}
        title={label}
        {...pickerDays(opened, value, traveller)}
        onPick={day => {
          handleFieldChange(key, day);
          close();
        }}
        onClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(8)},
  field: {flex: 1, minWidth: 0},
  /** Its label is longer than that of the photo beside it. */
  wide: {flex: 1.5},
  error: {marginTop: hp(6), marginHorizontal: wp(16)},
});
