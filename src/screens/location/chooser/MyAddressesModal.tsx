import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

import {AddressChooser} from './AddressChooser';
import {MovedPhonePanel} from './MovedPhonePanel';
import {RenderSelectedAddress} from './RenderSelectedAddress';
import {useAddressSheet} from './useAddressSheet';
import {useMovedPhone} from './useMovedPhone';

/**
 * Switches the delivery place over any screen. It is always mounted, so it also notices when the
 * phone has moved away from that place.
 */
export default function MyAddressesModal() {
  const text = useText();
  const isOpen = useAppSelector(state => state.modal.isMyAddressModalOpen);
  const current = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const moved = useMovedPhone();
  const {isForReward, close, choose, showAll, handleOnAddNewAddress} = useAddressSheet();

  if (isOpen && moved.isAsking) {
    return (
      <MovedPhonePanel
        onConfirm={() => {
          moved.answer(current ?? null);
          close();
        }}
        onChange={() => moved.answer()}
        onClose={() => {
          moved.answer();
          close();
        }}
      />
    );
  }
  return (
    <Sheet
      isOpen={isOpen}
      // The first address that is pressed counts, and a reward leaves for it at once.
      asks
      onClose={close}
      label={text('My_Places_in_addresslist', 'My addresses')}
      header={
        <View style={styles.header}>
          <RenderSelectedAddress onClose={close} />
        </View>
      }
      footer={
        <PageFooter isFlat>
          <ButtonV2 icon="plus" variant="secondary" onPress={handleOnAddNewAddress}>
            {text('Add_New_in_Addresslist', 'Add new address')}
          </ButtonV2>
        </PageFooter>
      }>
      <AddressChooser
        isForReward={isForReward}
        onChoose={choose}
        onShowAll={showAll}
        onLeave={close}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {
    borderBottomWidth: 1,
    borderBottomColor: colors.background,
  },
});
