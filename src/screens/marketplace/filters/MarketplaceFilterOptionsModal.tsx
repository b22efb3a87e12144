import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetScroll} from '@/components/sheet/SheetScroll';
import {useText} from '@/hooks/useText';
import {OptionItem, RadioOptionItem} from '@/screens/platform/shared/sheets/options';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {applyNestedSelection} from './filterEntries';
import type {FilterSheetProps} from './filterSheetProps';

const TITLE_AND_BUTTONS = wp(150);

/** The options of a filter. At most one is chosen. */
export function MarketplaceFilterOptionsModal(props: FilterSheetProps) {
  const {filter, selectedFilterBy, onApply, onClose} = props;
  const text = useText();
  const inForce = selectedFilterBy.find(({id}) => id === filter.id)?.item_id;
  const [chosenId, setChosenId] = useState(inForce);

  function apply() {
    // Applied once more, the option in force would switch its filter off.
    if (chosenId !== inForce) {
      onApply(applyNestedSelection(selectedFilterBy, filter.id, chosenId));
    }
    onClose();
  }

  const isPills = filter.items_type === 'pill';
  const Option = isPills ? OptionItem : RadioOptionItem;
  return (
    <Sheet
      isOpen
      onClose={onClose}
      title={filter.label}
      scrolls={false}
      footer={
        <PageFooter isFlat>
          <View style={styles.buttons}>
            <ButtonV2 flex variant="secondary" onPress={() => setChosenId(undefined)}>
              {text('Reset', 'Reset')}
            </ButtonV2>
            <ButtonV2 flex onPress={apply}>
              {text('apply_for_filter', 'Apply')}
            </ButtonV2>
          </View>
        </PageFooter>
      }>
      <SheetScroll
        accessibilityRole="radiogroup"
        style={styles.options}
        contentContainerStyle={isPills && styles.pills}>
        {filter.items.map(({id, text: words, name}) => (
          <Option
            key={id}
            item={{id, text: words ?? name ?? ''}}
            selected={id === chosenId}
            onSelect={() => setChosenId(id === chosenId ? undefined : id)}
          />
        ))}
      </SheetScroll>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  options: {maxHeight: 0.55 * SCREEN_HEIGHT - TITLE_AND_BUTTONS},
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: wp(8),
    paddingHorizontal: wp(16),
    paddingVertical: wp(8),
  },
  buttons: {flexDirection: 'row', gap: wp(12)},
});
