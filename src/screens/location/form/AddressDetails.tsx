import {type Ref, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import type {TextField} from '@/components/CustomTextInput';
import {Icon, IconOrDrawing} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {AddressType} from '@/records/address';
import {getAddressTypeName, typeIcon} from '@/screens/location/addressTypes';
import {hp, normalize, wp} from '@/utils/sizing';

import {type AddressForm, detailsOf, type Missing, withDetails} from './addressForm';
import {AddressItems} from './AddressItems';
import {FormField} from './FormField';
import {PhoneField} from './PhoneField';
import {SelectAddressType} from './SelectAddressType';

type Props = {
  form: AddressForm;
  onChange: (change: (form: AddressForm) => AddressForm) => void;
  missing: Missing;
  /** The form's first field. */
  ref?: Ref<TextField>;
  /** The cursor has entered one of the fields that every country has. */
  onFocus: () => void;
  onEntrance: () => void;
};

/** What the customer tells about a place: its kind, its name, and how a rider finds the door. */
export function AddressDetails({form, onChange, missing, ref, onFocus, onEntrance}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const [isChoosingType, setChoosingType] = useState(false);
  const type = getAddressTypeName(text, form.address_type);
  const isOutdoor = form.address_type === AddressType.OUTDOOR;
  const change = (fields: Partial<AddressForm>) => onChange(last => ({...last, ...fields}));
  const needed = (isMissing: true | undefined) =>
    isMissing && text('please_fill_in', 'Please fill this in');

  return (
    <View style={styles.panel}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${text('choose_address_type', 'Choose address type')}: ${type}`}
        style={styles.type}
        onPress={() => setChoosingType(true)}>
        <View style={styles.typeIcon}>
          <IconOrDrawing icon={typeIcon(form.address_type)} size={wp(18)} color={colors.primary} />
        </View>
        <CustomText type="P1_SB" color={colors.TextSelected} style={styles.typeName}>
          {type}
        </CustomText>
        <Icon name="arrow-down-s-line" size={wp(20)} color={colors.TextUnselected} />
      </TouchableOpacity>

      <FormField
        ref={ref}
        label={text('address_label', 'Name of this address')}
        value={form.Address_label}
        onChangeText={Address_label => change({Address_label})}
        onFocus={onFocus}
        error={needed(missing.address_label)}
      />
      <FormField
        label={
          isOutdoor
            ? text('address_place', 'Describe the place')
            : text('address_building', 'Building, floor, door')
        }
        value={detailsOf(form)}
        onChangeText={details => onChange(last => withDetails(last, details))}
        onFocus={onFocus}
        error={needed(missing.building)}
      />
      <AddressItems form={form} onChange={onChange} onEntrance={onEntrance} />
      <PhoneField
        value={form.Phone}
        onChangeText={Phone => change({Phone})}
        onFocus={onFocus}
        error={needed(missing.phone)}
      />
      <FormField
        multiline
        label={text('address_instructions', 'Note for the rider')}
        placeholder={text('address_instructions_hint', 'Such as: please do not ring')}
        value={form.Other_instructions}
        onChangeText={Other_instructions => change({Other_instructions})}
        onFocus={onFocus}
      />
      <Sheet isOpen={isChoosingType} onClose={() => setChoosingType(false)}>
        <View style={{paddingBottom: Math.max(bottom, hp(12))}}>
          <SelectAddressType
            onSelect={address_type => {
              change({address_type});
              setChoosingType(false);
            }}
          />
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: hp(20),
    // Over the lower edge of the map.
    marginTop: -hp(24),
    padding: wp(16),
    paddingTop: hp(20),
    borderTopStartRadius: normalize(28),
    borderTopEndRadius: normalize(28),
    backgroundColor: colors.white,
  },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(12),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: normalize(18),
  },
  typeIcon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(36),
    height: wp(36),
    borderRadius: wp(18),
    backgroundColor: '#F4ECFC',
  },
  typeName: {flex: 1},
});
