import {useState} from 'react';
import {View} from 'react-native';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {IconRow, IconRowBones} from '@/screens/location/IconRow';
import {AddressMenu} from '@/screens/location/list/AddressMenu';
import {AddressRow} from '@/screens/location/list/AddressRow';
import {useAddressList} from '@/screens/location/list/useAddressList';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {selectPlaceInQuestion} from '@/store/app/appSlice';
import {useAppSelector} from '@/store/hooks';

/** As many as the sheet shows; the others are one tap away. */
const SHOWN = 4;

/** Sets the rows that are no addresses apart. */
const ACCENT = {iconColor: colors.primary, iconGround: '#F4ECFC'};

type Props = {
  /** Only a saved address will do. */
  isForReward: boolean;
  onChoose: (address: ListedAddress) => void;
  onShowAll: () => void;
  /** Another page opens. */
  onLeave: () => void;
};

/** The saved addresses as the sheet offers them. */
export function AddressChooser({isForReward, onChoose, onShowAll, onLeave}: Props) {
  const text = useText();
  const {addresses, status, retry} = useAddressList({isAlwaysFresh: true});
  const details = useAppSelector(selectPlaceInQuestion);
  const [inMenu, setInMenu] = useState<ListedAddress | null>(null);

  if (addresses.length === 0) {
    if (status === 'loading') {
      return [1, 2].map(row => <IconRowBones key={row} />);
    }
    if (status === 'failed') {
      return (
        <IconRow
          {...ACCENT}
          icon="restart-line"
          title={text('addresses_failed', 'We could not load your addresses')}
          below={text('retry', 'Try again')}
          onPress={retry}
        />
      );
    }
    return isForReward ? null : (
      <IconRow
        {...ACCENT}
        icon="navigation-fill"
        title={text('current_location', 'Current Location')}
        below={readable(details?.address || details?.delivery_address_shortname)}
      />
    );
  }
  const first = addresses.slice(0, SHOWN);
  const current = addresses.find(({id}) => id === details?.address_id);
  const shown = current && !first.includes(current) ? [current, ...first.slice(0, -1)] : first;
  return (
    <View>
      {shown.map(address => (
        <AddressRow
          key={address.id}
          address={address}
          isCurrent={address === current}
          onChoose={onChoose}
          // An edit would lead away from the reward. The list of all addresses does not.
          onMenu={isForReward ? undefined : setInMenu}
        />
      ))}
      <IconRow
        {...ACCENT}
        icon="list-check"
        title={text('show_all_my_address', 'Show all my address')}
        below={text('choose_edit_your_addresss', 'Choose or edit your addresses')}
        onPress={onShowAll}
      />
      <AddressMenu address={inMenu} onClose={() => setInMenu(null)} onEdit={onLeave} />
    </View>
  );
}
