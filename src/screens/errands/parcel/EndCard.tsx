import {useRef} from 'react';

import {Card} from '@/components/Card';
import type {TextField} from '@/components/CustomTextInput';
import {focusNext} from '@/components/form/fieldFocus';
import {Input} from '@/components/form/Input';
import {nationalDigits} from '@/components/form/phone/phoneNumber';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import type {ParcelEnd} from '@/store/app/appSlice';

import {getTheShortName} from './parcelForm';

type Props = {
  title: string;
  icon: string;
  end: ParcelEnd | null;
  onChoose: () => void;
  isMissing: boolean;
  name: string;
  nameLabel: string;
  onChangeName: (name: string) => void;
  number: string;
  isWrong: boolean;
  onChangeNumber: (number: string) => void;
};

/** One end of a parcel's way: the address, and who is there. */
export function EndCard({title, icon, end, onChoose, isMissing, ...contact}: Props) {
  const text = useText();
  const numberField = useRef<TextField>(null);
  const label = getTheShortName(end);
  const address = end?.AddressDetailsForEdit?.custumer_address || end?.address || '';
  return (
    <Card title={title}>
      <OptionRow
        icon={icon}
        iconColor={isMissing ? colors.red.tag : colors.primary}
        iconGround={isMissing ? colors.red.light : undefined}
        title={label || text('Select_Address', 'Choose an address')}
        subtitle={address === label ? '' : readable(address)}
        onPress={onChoose}
      />
      <Input
        label={contact.nameLabel}
        value={contact.name}
        autoComplete="name"
        onChangeText={contact.onChangeName}
        onSubmitEditing={() => focusNext(numberField)}
      />
      <Input
        ref={numberField}
        label={text('mobile_number', 'Mobile number')}
        value={contact.number}
        error={contact.isWrong}
        keyboardType="phone-pad"
        autoComplete="tel-national"
        onChangeText={number => contact.onChangeNumber(nationalDigits(number))}
      />
    </Card>
  );
}
