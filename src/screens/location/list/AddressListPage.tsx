import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {EmptyScreen} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {IconRowBones} from '@/screens/location/IconRow';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {selectPlaceInQuestion} from '@/store/app/appSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {AddressMenu} from './AddressMenu';
import {AddressRow} from './AddressRow';
import type {useAddressList} from './useAddressList';

type Props = {
  title: string;
  list: ReturnType<typeof useAddressList>;
  onChoose: (address: ListedAddress) => void;
  /** The bar with "Add new address"; without it only the empty list offers to add one. */
  onAdd?: () => void;
  onAddFirst: () => void;
};

/** Saved addresses to choose from, to edit and to add to. */
export function AddressListPage({title, list, onChoose, onAdd, onAddFirst}: Props) {
  const text = useText();
  const current = useAppSelector(selectPlaceInQuestion)?.address_id;
  const [inMenu, setInMenu] = useState<ListedAddress | null>(null);
  const {addresses, status} = list;
  const hasOldOnes = status === 'failed' && addresses.length > 0;
  const press = (action: () => void) => () => {
    haptic('impactLight');
    action();
  };

  const renderList = () =>
    addresses.length === 0 ? (
      <Nothing onAdd={press(onAddFirst)} />
    ) : (
      <PageList
        data={addresses}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <View style={styles.card}>
            <AddressRow
              address={item}
              isCurrent={item.id === current}
              onChoose={onChoose}
              onMenu={setInMenu}
            />
          </View>
        )}
      />
    );
  return (
    <>
      <Page
        title={title}
        isWhite={addresses.length === 0 && list.status === 'ready'}
        load={hasOldOnes ? undefined : list}
        bones={<Bones />}
        footer={
          onAdd && (
            <PageFooter>
              <ButtonV2 icon="plus" onPress={press(onAdd)}>
                {text('Add_New_in_Addresslist', 'Add new address')}
              </ButtonV2>
            </PageFooter>
          )
        }>
        {renderList}
      </Page>
      <AddressMenu address={inMenu} onClose={() => setInMenu(null)} />
    </>
  );
}

function Nothing({onAdd}: {onAdd: () => void}) {
  const goBack = useGoBack();
  const placeholder = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.my_address,
  );
  return (
    <EmptyScreen
      placeholderObject={placeholder}
      onPrimaryClicked={onAdd}
      onSecondaryClicked={() => {
        haptic('impactLight');
        goBack();
      }}
    />
  );
}

function Bones() {
  const text = useText();
  return (
    <View accessible accessibilityLabel={text('loading', 'Loading')} style={styles.bones}>
      {[1, 2, 3].map(row => (
        <IconRowBones key={row} style={styles.card} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bones: {gap: hp(12), paddingVertical: hp(12), paddingHorizontal: wp(16)},
  card: {borderRadius: normalize(24), backgroundColor: colors.white, overflow: 'hidden'},
});
