import {Keyboard, StyleSheet} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import {List} from '@/components/List';
import {typography} from '@/components/theme';
import {SELECTED} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {isOutOfZoneFilter, type SearchFilter} from '@/records/search';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setIsUnlimitedModalShow} from '@/store/modal/modalSlice';
import {isExcluded, isOutOfZoneChosen} from '@/store/search/filterRules';
import {selectSearch} from '@/store/search/searchSlice';
import {wp} from '@/utils/sizing';

type Props = {SelectFilters: (index: number) => void};
type ChipProps = Props & {item: SearchFilter; indexpassed: number};

const useFilters = () => useAppSelector(state => selectSearch(state).Search_filters);

function RenderFilter({item, indexpassed, SelectFilters}: ChipProps) {
  const dispatch = useAppDispatch();
  const filters = useFilters();
  const isDisabled = isExcluded(item, filters);

  function press() {
    haptic('impactLight');
    Keyboard.dismiss();
    if (isOutOfZoneFilter(item) && !item.Selected) {
      // The screen selects the chip when the pop-up is confirmed.
      dispatch(
        setIsUnlimitedModalShow({
          isUnlimitedModalShow: true,
          item,
          indexpassed,
          id: item.id,
          entry_source: 'search_vendor_filter',
          started_at_ms: Date.now(),
        }),
      );
      return;
    }
    if (isOutOfZoneFilter(item) || !isOutOfZoneChosen(filters)) {
      dispatch(updateOutOfZone(false));
    }
    SelectFilters(indexpassed);
  }

  return (
    <FilterChip
      label={item.label}
      isSelected={item.Selected}
      disabled={isDisabled}
      onPress={press}
      testID={`${item.label}_filter_button`}
      selectedColor={SELECTED}
      labelStyle={styles.label}
    />
  );
}

export function FilterList({SelectFilters}: Props) {
  const filters = useFilters();
  if (filters.length === 0) {
    return null;
  }
  return (
    <List
      // A chosen chip moves to the front, and the row returns there with it.
      key={filters[0]?.key}
      horizontal
      data={filters}
      keyExtractor={({key}) => key}
      gap={wp(8)}
      contentContainerStyle={styles.row}
      renderItem={({item, index}) => (
        <RenderFilter item={item} indexpassed={index} SelectFilters={SelectFilters} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: wp(16), paddingVertical: wp(10)},
  label: typography.P15_SB,
});
