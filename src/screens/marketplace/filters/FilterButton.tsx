import {StyleSheet} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import PromoOffer from '@/components/icons/PromoOffer';
import ProSvg from '@/components/icons/ProSvg';
import {ChipId} from '@/constants/listing';
import {BG_DEFAULT_V2, BLACK, colors, SELECTED, WHITE} from '@/constants/palette';
import type {MarketFilter} from '@/records/marketplace';
import {wp} from '@/utils/sizing';

type Props = {
  filter: MarketFilter;
  title: string;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
  onClear?: () => void;
};

const PICTOGRAPHS = /[\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{1F7FF}\u{1F910}-\u{1F9FF}]/gu;

function drawnIconOf({id, items, prefixIconEnabled}: MarketFilter, isSelected: boolean) {
  const [ink, ground] = isSelected ? [WHITE, BLACK] : [BLACK, WHITE];
  if (id === ChipId.OFFERS && prefixIconEnabled) {
    return <PromoOffer width={wp(16)} height={wp(16)} primaryColor={ink} secondaryColor={ground} />;
  }
  if (id === ChipId.PRO && prefixIconEnabled) {
    const look = isSelected
      ? {background: BG_DEFAULT_V2, color: SELECTED}
      : {background: colors.app.pro.main, color: BG_DEFAULT_V2};
    return <ProSvg {...look} width={wp(24)} height={wp(24)} />;
  }
  return id === ChipId.SORT && items.length > 0 && 'sort';
}

/** One chip of the filter bar. */
export function FilterButton({filter, title, isSelected, disabled, onPress, onClear}: Props) {
  const words = title.replace(PICTOGRAPHS, '');
  const canClear = isSelected && onClear !== undefined;
  return (
    <FilterChip
      label={title}
      isSelected={isSelected}
      disabled={disabled}
      prefixIconUri={filter.category_img}
      prefixIcon={drawnIconOf(filter, isSelected)}
      suffixIcon={!canClear && filter.items.length > 0 && 'chevron-down'}
      onPress={onPress}
      onClear={canClear ? onClear : undefined}
      accessibilityLabel={words}
      testID={`${words}_button`}
      isQuiet
      selectedColor={SELECTED}
      style={styles.chip}
    />
  );
}

const styles = StyleSheet.create({
  chip: {minWidth: 80},
});
