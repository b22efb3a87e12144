import {Sideways} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Sheet} from '@/components/Sheet';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import {useListingControls} from '@/shop/listingTarget';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {type FilterSelections, setFilterSelectionsObject} from '@/store/modal/modalSlice';
import {wp} from '@/utils/sizing';

import {OptionItem, RadioOptionItem} from './options';
import {ModalFooter} from './sheetParts';

/** The options of a chip, such as the sort orders. At most one is chosen. */
export default function FilterSelectionsModal() {
  const chip = useAppSelector(state => state.modal.filterSelectionsObject);
  return chip?.option_items.length ? <Selections key={chip.filter_id} chip={chip} /> : null;
}

function Selections({chip}: {chip: FilterSelections}) {
  const {filter_id, title, option_items, items_type, listing} = chip;
  const text = useText();
  const dispatch = useAppDispatch();
  const {bottom} = useSafeAreaInsets();
  const {selections, actions, reloadIfListed} = useListingControls(listing);
  const selectedFilterBy = useAppSelector(state => selections(state).selectedFilterBy);
  const [chosenId, setChosenId] = useState(option_items.find(({selected}) => selected)?.id);

  const close = () => dispatch(setFilterSelectionsObject());
  const handleSelect = (id: Id) => setChosenId(id === chosenId ? undefined : id);

  function handleReset() {
    haptic('impactMedium');
    setChosenId(undefined);
  }

  function handleApply() {
    haptic('impactMedium');
    // The action would take back an option that is stored already.
    if (chosenId !== selectedFilterBy.find(({id}) => id === filter_id)?.item_id) {
      dispatch(actions.setListingSelectedFilterByAction({id: filter_id, item_id: chosenId}));
    }
    reloadIfListed();
    close();
  }

  const isPills = items_type === 'pill';
  const Option = isPills ? OptionItem : RadioOptionItem;
  const options = option_items.map(item => (
    <Option key={item.id} item={item} selected={item.id === chosenId} onSelect={handleSelect} />
  ));
  return (
    <Sheet
      isOpen
      onClose={close}
      title={title}
      action={
        chosenId === undefined ? undefined : {label: text('Reset', 'Reset'), onPress: handleReset}
      }
      height={isPills ? wp(230) + bottom : undefined}
      footer={
        <ModalFooter
          hasSelection={chosenId !== undefined || selectedFilterBy.length > 0}
          onApply={handleApply}
        />
      }>
      {isPills ? (
        <Sideways accessibilityRole="radiogroup" contentContainerStyle={styles.pills}>
          {options}
        </Sideways>
      ) : (
        <View accessibilityRole="radiogroup" style={styles.rows}>
          {options}
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  pills: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    paddingHorizontal: wp(16),
  },
  rows: {paddingVertical: wp(8)},
});
