import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {AddressType} from '@/records/address';
import {getAddressTypeName, typeIcon} from '@/screens/location/addressTypes';
import {IconRow} from '@/screens/location/IconRow';
import {hp, wp} from '@/utils/sizing';

const TYPES = [
  {
    id: AddressType.HOME,
    key: 'addressListHomeDesc',
    english: 'Multi-unit residential building',
  },
  {
    id: AddressType.OFFICE,
    key: 'addressListOfficeDesc',
    english: 'Workplace with entry restrictions',
  },
  {id: AddressType.OUTDOOR, key: 'Outdoor_addressDesc', english: 'Parks, open areas, etc.'},
];

/** The kinds of places that a new address can be. */
export function SelectAddressType({onSelect}: {onSelect: (type: AddressType) => void}) {
  const text = useText();
  return (
    <View>
      <View style={styles.title}>
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {text('choose_address_type', 'Choose address type')}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {text('address_type_desc', 'It will help us deliver faster and more accurately')}
        </CustomText>
      </View>
      {TYPES.map(({id, key, english}, index) => (
        <IconRow
          key={id}
          icon={typeIcon(id)}
          title={getAddressTypeName(text, id)}
          below={text(key, english)}
          onPress={() => onSelect(id)}
          style={index > 0 && styles.divided}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {gap: 4, paddingVertical: hp(12), paddingHorizontal: wp(16)},
  divided: {borderTopWidth: 1, borderTopColor: colors.background},
});
