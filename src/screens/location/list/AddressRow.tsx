import {memo} from 'react';
import {Pressable, StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon, IconOrDrawing} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {isLocalAddress} from '@/records/address';
import {getAddressTypeName, typeIcon} from '@/screens/location/addressTypes';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {hp, wp} from '@/utils/sizing';

type Props = {
  address: ListedAddress;
  /** The next orders go here. */
  isCurrent: boolean;
  onChoose: (address: ListedAddress) => void;
  /** Offers to edit and delete; without it the row can only be chosen. */
  onMenu?: (address: ListedAddress) => void;
};

/** A saved address in a list or sheet. */
export const AddressRow = memo(function AddressRow({address, isCurrent, onChoose, onMenu}: Props) {
  const text = useText();
  const {type, address_type} = isLocalAddress(address) ? address : {};
  const name = address.delivery_address_shortname || getAddressTypeName(text, type, address_type);
  const accent = isCurrent ? colors.primary : colors.TextSelected;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="radio"
        aria-checked={isCurrent}
        accessibilityLabel={`${name}. ${address.custumer_address}`}
        onPress={() => onChoose(address)}
        style={({pressed}) => [styles.choice, pressed && styles.pressed]}>
        <View style={[styles.icon, isCurrent && styles.currentIcon]}>
          <IconOrDrawing
            icon={typeIcon(type ?? address_type)}
            size={wp(18)}
            color={isCurrent ? colors.white : '#6C7993'}
          />
        </View>
        <View style={styles.texts}>
          <View style={styles.nameRow}>
            <CustomText type="P1_SB" line={1} color={accent} style={styles.name}>
              {name}
            </CustomText>
            {isCurrent && <Icon name="check-line" size={wp(18)} color={accent} />}
          </View>
          <CustomText type="P2" line={2} color={colors.TextUnselected}>
            {readable(address.custumer_address)}
          </CustomText>
        </View>
      </Pressable>
      {onMenu && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${text('more_for', 'More for')} ${name}`}
          hitSlop={8}
          style={styles.more}
          onPress={() => onMenu(address)}>
          <Icon name="more-2-fill" size={wp(20)} color={colors.TextUnselected} />
        </TouchableOpacity>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: hp(14),
    paddingStart: wp(16),
  },
  pressed: {opacity: 0.6},
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: wp(44),
    borderRadius: wp(22),
    backgroundColor: colors.background,
  },
  currentIcon: {backgroundColor: colors.primary},
  texts: {flex: 1, gap: 2},
  nameRow: {flexDirection: 'row', alignItems: 'center', gap: 6},
  name: {flexShrink: 1},
  more: {paddingVertical: hp(16), paddingHorizontal: wp(16)},
});
