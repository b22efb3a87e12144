import {Checkmark, semanticSize} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import type {Product} from '@/records/product';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

export const TILE_WIDTH = wp(140);
const CHECKBOX_VISUAL = semanticSize.icon.xl;

function SelectionCheckbox({checked}: {checked: boolean}) {
  const {colors} = useDesignSystem();
  const look = {
    borderColor: colors[checked ? 'border/selected' : 'border/strong'],
    backgroundColor: colors[checked ? 'surface/selected' : 'surface/base'],
  };
  return (
    <View style={[styles.box, look]}>
      {checked && <Checkmark size={semanticSize.icon.m} color={colors['icon/on-brand']} />}
    </View>
  );
}

type Props = {product: Product; checked: boolean; disabled: boolean; onToggle: () => void};

/** A drink that may be taken free. The whole tile is its checkbox. */
export function RedeemProductCard({product, checked, disabled, onToggle}: Props) {
  const {colors} = useDesignSystem();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={checked}
      disabled={disabled}
      onPress={onToggle}
      style={({pressed}) => [styles.tile, pressed && styles.pressed, disabled && styles.disabled]}>
      <View style={[styles.plate, {backgroundColor: colors['surface/secondary']}]}>
        <Picture source={productPicture(product, imageUrl)} style={StyleSheet.absoluteFill} />
        <View style={styles.shade} />
        <SelectionCheckbox checked={checked} />
      </View>
      <CustomText type="P2" line={2} color={colors['text/base']}>
        {product.name_english}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {width: TILE_WIDTH, gap: wp(6)},
  pressed: {opacity: 0.75, transform: [{scale: 0.98}]},
  disabled: {opacity: 0.5},
  plate: {height: TILE_WIDTH, borderRadius: wp(16), overflow: 'hidden'},
  shade: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.03)'},
  box: {
    position: 'absolute',
    bottom: wp(8),
    end: wp(8),
    alignItems: 'center',
    justifyContent: 'center',
    width: CHECKBOX_VISUAL,
    height: CHECKBOX_VISUAL,
    borderWidth: 2,
    borderRadius: 8,
  },
});
