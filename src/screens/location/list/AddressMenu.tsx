import {useRef} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {usePopUpAlert} from '@/components/feedback';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {isLocalAddress} from '@/records/address';
import {readable} from '@/screens/location/addressTexts';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {hp, wp} from '@/utils/sizing';

import {useDeleteAddress} from './useDeleteAddress';

type Props = {
  /** Open while there is one. */
  address: ListedAddress | null;
  onClose: () => void;
  /** The address's form opens: a sheet that holds this menu has to close. */
  onEdit?: () => void;
};

/** What can be done with a saved address, besides choosing it. */
export function AddressMenu({address, onClose, onEdit}: Props) {
  const text = useText();
  const go = useGo();
  const {openAlert, closeAlert} = usePopUpAlert();
  const handleConfirmDelete = useDeleteAddress();
  const {bottom} = useSafeAreaInsets();
  // The chosen action waits until the menu has closed, which would cover the alert or form.
  const next = useRef<() => void>(undefined);

  const name = address?.delivery_address_shortname;
  const choose = (then: (chosen: ListedAddress) => void) => {
    haptic('impactLight');
    next.current = () => address && then(address);
    onClose();
  };
  const handleEdit = (chosen: ListedAddress) => {
    if (isLocalAddress(chosen)) {
      go('AddressModals', 'Locations', {from_setting: true, addressObject: chosen});
    } else {
      go('Common', 'NewAddress', {from_setting: true, addressObject: chosen});
    }
    onEdit?.();
  };
  const ask = (chosen: ListedAddress) =>
    openAlert({
      title: text('delete_address', 'Delete this address?'),
      message: readable(chosen.custumer_address),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {
          label: text('delete', 'Delete'),
          variant: 'danger_fill',
          onPress: () => {
            closeAlert();
            void handleConfirmDelete(chosen);
          },
        },
      ],
    });

  return (
    <Sheet
      isOpen={address !== null}
      label={name}
      onClose={onClose}
      onClosed={() => {
        next.current?.();
        next.current = undefined;
      }}>
      <View style={{paddingBottom: Math.max(bottom, hp(12))}}>
        <View style={styles.title}>
          <CustomText type="H4" line={1} color={colors.TextSelected}>
            {name}
          </CustomText>
          <CustomText type="P2" line={2} color={colors.TextUnselected}>
            {readable(address?.custumer_address)}
          </CustomText>
        </View>
        <MenuRow
          label={text('edit_address', 'Edit address')}
          icon="ri-pencil-line"
          color={colors.TextSelected}
          onPress={() => choose(handleEdit)}
        />
        <MenuRow
          label={text('delete', 'Delete')}
          icon="ri-delete-bin-line"
          color={colors.red.tag}
          onPress={() => choose(ask)}
        />
      </View>
    </Sheet>
  );
}

type MenuRowProps = {label: string; icon: string; color: string; onPress: () => void};

const MenuRow = ({label, icon, color, onPress}: MenuRowProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <Icon name={icon} size={wp(22)} color={color} />
    <CustomText type="P1_MEDIUM" color={color}>
      {label}
    </CustomText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  title: {
    gap: 4,
    paddingTop: hp(4),
    paddingBottom: hp(16),
    paddingHorizontal: wp(20),
    borderBottomWidth: 1,
    borderBottomColor: colors.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(14),
    paddingVertical: hp(16),
    paddingHorizontal: wp(20),
  },
});
