/*
 * Shows the form for one guest: a title picked in a sheet, and two names typed through a filter.
 * The entry belongs to the owner: each change leaves through `onChange` as a partial entry, which
 * the owner has to merge into its own. Whether the title sheet is open is the form's own state.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {Input} from '@/components/form/Input';
import {PickerSheet} from '@/components/form/PickerSheet';
import {useTypedText} from '@/components/form/useTypedText';
import {OptionRow} from '@/components/OptionRow';
import {useText} from '@/hooks/useText';
import {useTextSanitizer} from '@/hooks/useTextSanitizer';
import type {HotelGuestEntry} from '@/records/hotel';
import {englishLetters} from '@/utils/englishLetters';
import {hp} from '@/utils/sizing';

/**
 * A name of spaces alone counts as missing, since it trims to an empty string. The fields below
 * mark their errors by the same test, so an entry that fails here shows at least one mark once
 * `showsErrors` is on. Change both together.
 */
export const isNamed = ({firstName, lastName}: HotelGuestEntry) =>
  firstName.trim() !== '' && lastName.trim() !== '';

type Props = {
  entry: HotelGuestEntry;
  showsErrors: boolean;
  onChange: (fields: Partial<HotelGuestEntry>) => void;
};

/** Hotels and passports spell names in Latin letters: other signs do not get into the fields. */
export function GuestFields({entry, showsErrors, onChange}: Props) {
  const text = useText();
  const {sanitizeText} = useTextSanitizer();
  // The letter filter runs first, so the sanitizer works on what is left after it.
  const keep = (typed: string) => sanitizeText(englishLetters(typed));
  const first = useTypedText(entry.firstName, keep, firstName => onChange({firstName}));
  const last = useTypedText(entry.lastName, keep, lastName => onChange({lastName}));
  const [isChoosing, setChoosing] = useState(false);
  // The key goes into the entry and the label is only shown, so the stored title does not depend
  // on the language of the app.
  const titles = [
    {key: 'Mr', label: text('hotel_checkout_mr', 'Mr')},
    {key: 'Mrs', label: text('hotel_guest_mrs', 'Mrs')},
    {key: 'Ms', label: text('hotel_checkout_ms', 'Ms')},
  ];
  const heading = text('hotel_guest_title', 'Title');
  return (
    <View style={{gap: hp(12)}}>
      <OptionRow
        title={heading}
        value={titles.find(({key}) => key === entry.title)?.label}
        onPress={() => setChoosing(true)}
      />
      <Input
        label={`${text('name_english', 'Name in english')}*`}
        {...first}
        error={showsErrors && entry.firstName.trim() === ''}
        autoComplete="off"
        autoCorrect={false}
      />
      <Input
        label={`${text('surname_english', 'Surname in english')}*`}
        {...last}
        error={showsErrors && entry.lastName.trim() === ''}
        autoComplete="off"
        autoCorrect={false}
      />
      <PickerSheet
        isOpen={isChoosing}
        title={heading}
        options={titles}
        chosenKey={entry.title}
        onPick={({key}) => {
          onChange({title: key});
          setChoosing(false);
        }}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
}
