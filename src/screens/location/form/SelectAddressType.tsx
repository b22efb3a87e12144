import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {AddressType} from '@/records/address';
import {getAddressTypeName, typeIcon} from '@/screens/location/shared/addressTypes';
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
    <View style={styles.panel}>
      <View style={styles.title}>
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {text('choose_address_type', 'Choose address type')}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {text('address_type_desc', 'It will help us deliver faster and more accurately')}
        </CustomText>
      </View>
      {TYPES.map(({id, key, english}, index) => {
        const name = getAddressTypeName(text, id);
        return (
          <TouchableOpacity
            key={id}
            accessibilityRole="button"
            accessibilityLabel={name}
            style={[styles.row, index > 0 && styles.divided]}
            onPress={() => onSelect(id)}>
            <CircleButtonV2 Icon={typeIcon(id)} iconColor="#6C7993" />
            <View style={styles.texts}>
              <CustomText type="P1_SB" color={colors.TextSelected}>
                {name}
              </CustomText>
              <CustomText type="P2" color={colors.TextUnselected}>
                {text(key, english)}
              </CustomText>
            </View>
            <Icon
              name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
              size={wp(20)}
              color={colors.TextUnselected}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {paddingHorizontal: wp(16)},
  title: {gap: 4, paddingVertical: hp(12)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: hp(16)},
  divided: {borderTopWidth: 1, borderTopColor: colors.background},
  texts: {flex: 1, gap: 2},
});
