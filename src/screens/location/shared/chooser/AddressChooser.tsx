/*
 * Shows the first few saved addresses in a sheet, with a link to the full list and a menu for a
 * single address. The addresses come from `useAddressList`, while the delivery details in the
 * store tell which row is the current one. Choosing and leaving are handed to the owner through
 * callbacks; only the open menu is kept here.
 */
import {useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {AddressMenu} from '@/screens/location/shared/AddressMenu';
import {AddressRow} from '@/screens/location/shared/AddressRow';
import {useAddressList} from '@/screens/location/shared/useAddressList';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

/** As many as the sheet shows; the others are one tap away. */
const SHOWN = 4;

/**
 * The owner does the work behind these: nothing here changes the delivery place or navigates.
 */
type Props = {
  onChoose: (address: ListedAddress) => void;
  onShowAll: () => void;
  /** Another page opens. */
  onLeave: () => void;
};

/** The saved addresses as the sheet offers them. */
export function AddressChooser({onChoose, onShowAll, onLeave}: Props) {
  const text = useText();
  // Opening the sheet marks the list as loading, which makes the hook fetch it again even if
  // addresses are already in the store.
  const {addresses, isLoading} = useAddressList({isAlwaysFresh: true});
  const details = useAppSelector(state => state.app.deliveryDetails);
  // The address whose menu is open, or null while it is closed. One menu below the rows serves
  // them all.
  const [inMenu, setInMenu] = useState<ListedAddress | null>(null);

  // Tested before `isLoading`, so a refresh keeps the known rows on screen; bones appear only when
  // there is nothing to show yet. A customer without addresses sees the present delivery place
  // instead, as a row that cannot be pressed.
  if (addresses.length === 0) {
    return isLoading ? (
      <Bones />
    ) : (
      <LinkRow
        icon="navigation-fill"
        title={text('current_location', 'Current Location')}
        below={details?.address || details?.delivery_address_shortname}
      />
    );
  }
  // The link to the whole list stays even if there are no more than four addresses, since it also
  // leads to editing.
  return (
    <View>
      {addresses.slice(0, SHOWN).map(address => (
        <AddressRow
          key={address.id}
          address={address}
          isCurrent={address.id === details?.address_id}
          onChoose={onChoose}
          onMenu={setInMenu}
        />
      ))}
      <LinkRow
        icon="list-check"
        title={text('show_all_my_address', 'Show all my address')}
        below={text('choose_edit_your_addresss', 'Choose or edit your addresses')}
        onPress={onShowAll}
      />
      <AddressMenu address={inMenu} onClose={() => setInMenu(null)} onEdit={onLeave} />
    </View>
  );
}

/**
 * Without `onPress` the row only informs.
 */
type LinkProps = {icon: string; title: string; below?: string | null; onPress?: () => void};

/**
 * `onPress` decides three things together: whether the row can be pressed, whether it is announced
 * as a button and whether it has an arrow. The arrow points left in right-to-left languages.
 */
function LinkRow({icon, title, below, onPress}: LinkProps) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={title}
      disabled={!onPress}
      style={styles.link}
      onPress={onPress}>
      <View style={styles.icon}>
        <Icon name={icon} size={wp(20)} color={colors.primary} />
      </View>
      <View style={styles.texts}>
        <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
        {below ? (
          <CustomText type="P2" line={2} color={colors.TextUnselected}>
            {below}
          </CustomText>
        ) : null}
      </View>
      {onPress && (
        <Icon
          name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
          size={wp(20)}
          color={colors.TextUnselected}
        />
      )}
    </TouchableOpacity>
  );
}

/**
 * Borrows the row and text styles of `LinkRow`, so a change of its padding or gap moves the
 * placeholders too.
 */
const Bones = () => (
  <View>
    {[1, 2].map(row => (
      <View key={row} style={styles.link}>
        <Bone width={wp(44)} height={wp(44)} />
        <View style={[styles.texts, styles.bones]}>
          <Bone width="34%" height={14} />
          <Bone width="76%" height={10} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: hp(14),
    paddingHorizontal: wp(16),
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: wp(44),
    borderRadius: wp(22),
    backgroundColor: '#F4ECFC',
  },
  texts: {flex: 1, gap: 2},
  bones: {gap: 12},
});
