import {Keyboard, Pressable, StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {Fonts} from '@/components/theme/fonts';
import {BG_DEFAULT_V2, BLACK, SELECTED, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {isOutOfZoneFilter, type SearchFilter} from '@/records/search';
import {InfoTag, InfoTagRound, InfoTagSize} from '@/shop/tags/InfoTag';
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
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${item.label}_filter_button`}
      accessibilityHint="press to apply filter to the result"
      aria-selected={item.Selected}
      disabled={isDisabled}
      onPress={press}
      style={isDisabled && styles.disabled}>
      <InfoTag
        title={item.label}
        Size={InfoTagSize.LG}
        Round={InfoTagRound.LG}
        backgroundColor={item.Selected ? SELECTED : BG_DEFAULT_V2}
        textColor={item.Selected ? WHITE : BLACK}
        textSize={15}
        textStyle={styles.label}
      />
    </Pressable>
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
  disabled: {opacity: 0.3},
  label: {fontFamily: Fonts.SEMIBOLD},
});
