import {Price} from '@brevant/design-system';
import {Pressable, StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

type FavouriteProductProps = {
  product: Product;
  onOpen: (product: Product) => void;
  onRemove: (product: Product) => void;
};

const amount = (price: number) => price.toLocaleString('en', {maximumFractionDigits: 2});

export function FavouriteProduct({product, onOpen, onRemove}: FavouriteProductProps) {
  const text = useText();
  const currency = useAppSelector(state => state.splash.splashData.crncy_qtn);
  const {product_price = 0, promotion_price = 0} = product;
  const isReduced = product.has_promotion === 1 && promotion_price < product_price;
  return (
    <View style={styles.tile}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[product.name_english, product.vendor_name].filter(Boolean).join(', ')}
        onPress={() => onOpen(product)}
        style={({pressed}) => pressed && styles.pressed}>
        <Picture source={product.product_img} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText type="P2_MEDIUM" line={1} color={colors.TextSelected}>
            {product.name_english}
          </CustomText>
          <CustomText type="P3" line={1} color={colors.TextUnselected}>
            {product.vendor_name}
          </CustomText>
          <Price
            size="s"
            amount={amount(isReduced ? promotion_price : product_price)}
            oldAmount={isReduced ? amount(product_price) : undefined}
            currency={currency}
            arabic={isRTL()}
          />
        </View>
      </Pressable>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${text('remove_favourite', 'Remove')} ${product.name_english}`}
        hitSlop={6}
        onPress={() => onRemove(product)}
        style={styles.heart}>
        <Icon name="heart-fill" size={wp(18)} color={colors.red.tag} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    borderRadius: normalize(20),
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  pressed: {opacity: 0.8},
  picture: {width: '100%', aspectRatio: 1, backgroundColor: colors.bgColor},
  texts: {gap: hp(2), padding: wp(12)},
  heart: {
    position: 'absolute',
    top: wp(8),
    end: wp(8),
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(34),
    height: wp(34),
    borderRadius: wp(17),
    backgroundColor: colors.white,
  },
});
