import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {RFastImage} from '@/components/images/RFastImage';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {CartProduct} from '@/records/cart';
import {useTamweenCart} from '@/screens/tamween/shared/useTamweenCart';
import {LineCounter} from '@/shop/cart/LineCounter';
import {useOpenProduct} from '@/shop/openProduct';
import {useAppSelector} from '@/store/hooks';
import {isOn} from '@/utils/isOn';
import {productPicture, withoutStepUp} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

/** A line of the ration card's cart. */
export function TamweenCartCard({item}: {item: CartProduct}) {
  const {currency} = useCurrencyFormatter();
  const {theme} = useVerticalTheme();
  const openProduct = useOpenProduct();
  const cart = useTamweenCart();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const isPromoted = isOn(item.has_promotion);
  return (
    <Card>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          onPress={() => openProduct(item, {cartType: 'tamween', isFromCart: true})}
          style={[styles.row, styles.filling]}>
          <RFastImage
            source={withoutStepUp(productPicture(item, imageUrl))}
            style={styles.picture}
          />
          <View style={[styles.filling, styles.texts]}>
            <CustomText type="P2_BOLD" line={2} color={colors.TextSelected}>
              {item.name_english}
            </CustomText>
            <View style={styles.prices}>
              <CustomText
                type="P2"
                del={isPromoted}
                color={isPromoted ? colors.TextUnselected : colors.TextSelected}>
                {currency(item.product_price ?? 0)}
              </CustomText>
              {isPromoted && item.promotion_price ? (
                <CustomText type="P2" color={theme.text.loweredPrice}>
                  {currency(item.promotion_price)}
                </CustomText>
              ) : null}
            </View>
          </View>
        </Pressable>
        <LineCounter
          line={item}
          handleDecreaseQuantity={cart.handleUpdateCart(item)}
          handleRemoveFromCart={cart.handleDeleteFromCart(item)}
          handleIncreaseQuantity={cart.handleAddToCart(item)}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  filling: {flex: 1},
  picture: {width: wp(64), height: wp(64), borderRadius: wp(12)},
  texts: {gap: wp(4)},
  prices: {flexDirection: 'row', flexWrap: 'wrap', columnGap: wp(6)},
});
