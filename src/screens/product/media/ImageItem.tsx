import {memo} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {useText} from '@/hooks/useText';
import type {ProductMedium} from '@/records/productDetails';
import {productImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

type Props = {
  item: ProductMedium;
  index: number;
  selected: boolean;
  onPress: (index: number, item: ProductMedium) => void;
};

/** One thumbnail of a product's gallery. */
export const ImageItem = memo(function ImageItem({item, index, selected, onPress}: Props) {
  const text = useText();
  const kind = item.link ? text('product_video', 'Video') : text('product_picture', 'Picture');
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`${kind} ${index + 1}`}
      {...chosen(selected)}
      activeOpacity={0.7}
      onPress={() => onPress(index, item)}
      style={styles.item}>
      <Picture source={productImageValidation(item.banner_url)} style={StyleSheet.absoluteFill} />
      {item.link ? (
        <View style={styles.play}>
          <Icon name="play-fill" size={wp(16)} color={colors.white} />
        </View>
      ) : null}
      {selected && <View style={[StyleSheet.absoluteFill, styles.frame]} />}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(70),
    height: wp(70),
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  frame: {borderWidth: 2, borderRadius: 20, borderColor: colors.button},
  play: {padding: wp(7), borderRadius: 999, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
});
