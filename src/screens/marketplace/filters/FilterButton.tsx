import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import PromoOffer from '@/components/icons/PromoOffer';
import ProSvg from '@/components/icons/ProSvg';
import {Picture} from '@/components/Picture';
import {ChipId} from '@/constants/listing';
import {BG_DEFAULT_V2, BLACK, colors, SELECTED, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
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

export const CHIP_HEIGHT = wp(36);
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
  return id === ChipId.SORT && items.length > 0 && <Icon name="sort" size={18} color={ink} />;
}

/** One chip of the filter bar. */
export function FilterButton({filter, title, isSelected, disabled, onPress, onClear}: Props) {
  const text = useText();
  const ink = isSelected ? WHITE : BLACK;
  const canClear = isSelected && onClear !== undefined;
  const label = `${title.replace(PICTOGRAPHS, '')}_button`;
  return (
    <View style={[styles.chip, isSelected && styles.selected, disabled && styles.disabled]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityHint="press to apply filter"
        aria-selected={isSelected}
        testID={label}
        disabled={disabled}
        onPress={onPress}
        style={styles.body}>
        {filter.category_img ? (
          <Picture source={filter.category_img} resizeMode="contain" style={styles.picture} />
        ) : null}
        {drawnIconOf(filter, isSelected)}
        <CustomText type="P2_MEDIUM" lineHeight={wp(16)} color={ink}>
          {title}
        </CustomText>
        {!canClear && filter.items.length > 0 && <Icon name="chevron-down" size={18} color={ink} />}
      </Pressable>
      {canClear && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('listing_clear_filter', 'Clear filter')}
          hitSlop={wp(8)}
          onPress={onClear}
          style={styles.clear}>
          <Icon name="close" size={wp(14)} color={WHITE} />
        </Pressable>
      )}
    </View>
  );
}

const centredRow = {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  chip: {...centredRow, borderRadius: CHIP_HEIGHT / 2, backgroundColor: BG_DEFAULT_V2},
  selected: {backgroundColor: SELECTED},
  disabled: {opacity: 0.3},
  body: {...centredRow, gap: wp(4), minWidth: 80, height: CHIP_HEIGHT, paddingHorizontal: wp(12)},
  picture: {width: 20, height: 20},
  clear: {
    ...centredRow,
    width: wp(20),
    height: wp(20),
    marginStart: -wp(4),
    marginEnd: wp(8),
    borderRadius: wp(10),
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
});
