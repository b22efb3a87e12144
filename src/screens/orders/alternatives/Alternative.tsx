import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {AlternativeItem} from '@/records/alternatives';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {itemsEqual} from '@/store/suggestions/suggestionsSlice';
import {wp} from '@/utils/sizing';

export const promotedPrice = (item: AlternativeItem) =>
  item.has_promotion ? item.promotion_price : undefined;

type Props = {
  item: AlternativeItem;
  selectedItem?: AlternativeItem;
  onSelect: (item: AlternativeItem) => void;
};

const SIDE = wp(107);

export function Alternative({item, selectedItem, onSelect}: Props) {
  const {currency} = useCurrencyFormatter();
  const isSelected = itemsEqual(selectedItem, item);
  const promoted = promotedPrice(item);
  const price = promoted ?? item.product_price;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => {
        haptic('impactLight');
        onSelect(item);
      }}
      style={styles.column}>
      <View style={styles.tile}>
        <Picture source={item.product_image} resizeMode="contain" style={styles.picture} />
        <View style={[styles.mark, isSelected && styles.marked]}>
          {isSelected && <View style={styles.dot} />}
        </View>
      </View>
      <CustomText type="P3_MEDIUM" line={2} color={colors.TextSelected}>
        {item.product_name}
      </CustomText>
      {price !== undefined && (
        <CustomText type="P3_BOLD" color={colors.TextSelected}>
          {currency(price, {cents: true, codeLast: true})}
        </CustomText>
      )}
      {promoted !== undefined && item.product_price !== undefined && (
        <CustomText del type="P3" color={colors.TextUnselected}>
          {currency(item.product_price, {cents: true, codeLast: true})}
        </CustomText>
      )}
      <InfoTagV2
        multiline
        useRoundedCorners
        tagConfigs={item.tags}
        width={SIDE}
        containerStyle={styles.tags}
      />
    </Pressable>
  );
}

const CENTRED = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  column: {width: SIDE, gap: 2},
  tile: {
    ...CENTRED,
    height: SIDE,
    marginBottom: 6,
    borderRadius: 24,
    backgroundColor: colors.background,
  },
  picture: {width: wp(85), height: wp(85), borderRadius: 24},
  mark: {
    ...CENTRED,
    position: 'absolute',
    top: 6,
    end: 6,
    width: 25,
    height: 25,
    borderWidth: 2,
    borderRadius: 13,
    borderColor: colors.tertiary,
    backgroundColor: colors.white,
  },
  marked: {borderColor: colors.primary, backgroundColor: colors.primary},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white},
  tags: {marginTop: 6},
});
