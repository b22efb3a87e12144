import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {RFastImage} from '@/components/images/RFastImage';
import {typography} from '@/components/theme/typography';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {Counter} from '@/shop/productCard/Counter';
import {filterTags} from '@/shop/productCard/filterTags';
import {ProductPrice} from '@/shop/productCard/ProductPrice';
import {DiscountBadge} from '@/shop/tags/DiscountBadge';
import type {PageVendor} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {unitPrice} from '@/utils/price/line';
import {countsStock, currentStock, isSoldOut, needsChoice} from '@/utils/productFacts';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {useOrderAgainCart} from './useOrderAgainCart';

export const CARD_WIDTH = SCREEN_WIDTH * 0.75;
/** From here down the card says how many are left. */
const FEW = 5;
/**
 * A low screen, such as a phone's browser, has no room for a second line above the price's row, which can
 * spare two of its 40 points.
 */
const LINES = hp(62) < typography.P2_SB.lineHeight + 2 * typography.P3.lineHeight ? 1 : 2;

type Props = {item: Product; VendorDetails: PageVendor; onProductPress: (item: Product) => void};

export function OrderAgainItem({item, VendorDetails, onProductPress}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const cart = useOrderAgainCart(item, VendorDetails);
  const {floatingTag} = filterTags(item.tags);
  const left = countsStock(item) && !isSoldOut(item) ? currentStock(item) : Infinity;
  const open = () => onProductPress(item);

  return (
    <View style={[styles.card, {backgroundColor: theme.container}]}>
      {/* A button may not lie in a button, so this one lies behind the whole card. */}
      <Pressable
        accessibilityRole="button"
        aria-label={item.name_english}
        onPress={open}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.untouched}>
        <RFastImage source={productPicture(item, imageUrl)} style={styles.picture} />
        {floatingTag && <DiscountBadge tag={floatingTag} />}
        {left <= FEW && (
          <View style={styles.stock}>
            <CustomText type="P3_MEDIUM" line={1} color={colors.white}>
              {text('menu_items_left', '[COUNT] left').replace('[COUNT]', String(left))}
            </CustomText>
          </View>
        )}
      </View>
      <View pointerEvents="box-none" style={styles.texts}>
        <View style={styles.untouched}>
          <CustomText type="P2_SB" line={1} color={theme.text.primary}>
            {item.name_english}
          </CustomText>
          <CustomText type="P3" line={LINES} enableHighlight color={theme.text.secondary}>
            {item.description_english}
          </CustomText>
        </View>
        <View pointerEvents="box-none" style={styles.controls}>
          <View style={[styles.price, styles.untouched]}>
            <ProductPrice
              product_price={item.product_price}
              has_promotion={item.has_promotion}
              promotion_price={unitPrice(item)}
            />
          </View>
          <Counter
            name={item.name_english}
            quantity={cart.quantity}
            hasOptions={needsChoice(item)}
            isSoldOut={isSoldOut(item)}
            onPress={open}
            onAddToCart={cart.cartValidation}
            increase={cart.handleIncreaseQuantity}
            decrease={cart.handleDecreaseQuantity}
            remove={cart.handleRemoveFromCart}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    width: CARD_WIDTH,
    height: hp(120),
    paddingHorizontal: wp(8),
    borderRadius: wp(16),
  },
  untouched: {pointerEvents: 'none'},
  picture: {width: hp(100), height: hp(100), borderRadius: wp(10)},
  stock: {
    position: 'absolute',
    end: 5,
    bottom: 5,
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: wp(8),
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  texts: {flex: 1, justifyContent: 'space-between', height: hp(100)},
  controls: {flexDirection: 'row', alignItems: 'center', gap: wp(4), height: hp(40)},
  price: {flex: 1, overflow: 'hidden'},
});
