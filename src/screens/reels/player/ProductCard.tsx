import {
  BadgePill,
  Basket,
  Price,
  semanticSize,
  ThemeContext,
  typography,
} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButton} from '@/components/buttons/CircleButton';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import type {Product} from '@/records/product';
import {
  REEL_PRODUCT_CARD_RADIUS,
  REEL_PRODUCT_IMAGE_RADIUS,
  REEL_PRODUCT_IMAGE_SIZE,
  SPACE,
} from '@/screens/reels/constants';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';

import {INK, LIGHT} from './overVideo';

const DARK = {isDark: true};

function ProductPrice({
  product: {has_promotion, promotion_price, product_price},
}: {
  product: Product;
}) {
  const text = useText();
  const {isArabic} = useDesignSystem();
  const currency = useCurrency();
  const price = (has_promotion ? promotion_price : product_price) ?? 0;
  return price > 0 ? (
    <ThemeContext value={DARK}>
      <Price
        amount={formatNumber(price)}
        oldAmount={has_promotion && product_price ? formatNumber(product_price) : undefined}
        currency={currency}
        size="m"
        layout="stacked"
        arabic={isArabic}
      />
    </ThemeContext>
  ) : (
    <TokenText type={typography.bodyS.medium} color="text/base-inverse-constant" numberOfLines={1}>
      {text('Label_price_on_selection', 'Price on Selection')}
    </TokenText>
  );
}

export function ProductCard({product, onPress}: {product: Product; onPress: () => void}) {
  const {name_english, description_english, tags} = product;
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const picture = productPicture(product, imageUrl);
  const text = useText();
  const {isArabic} = useDesignSystem();
  const discount = tags.find(({type}) => type === 'discount')?.text;
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        testID="reel_product"
        onPress={onPress}
        style={styles.card}>
        <View style={styles.square}>
          {picture ? (
            <View style={styles.picture}>
              <Picture source={picture} style={StyleSheet.absoluteFill} />
              <View style={[StyleSheet.absoluteFill, styles.scrim]} />
            </View>
          ) : null}
          {discount ? (
            <View style={styles.badge}>
              <BadgePill type="percentageDiscount" label={discount} arabic={isArabic} />
            </View>
          ) : null}
        </View>
        <View style={styles.content}>
          <View>
            <TokenText
              type={typography.bodyS.medium}
              color="text/base-inverse-constant"
              numberOfLines={1}>
              {name_english}
            </TokenText>
            {description_english ? (
              <TokenText type={typography.caption.regular} numberOfLines={1} style={styles.faint}>
                {description_english}
              </TokenText>
            ) : null}
          </View>
          <View style={styles.price}>
            <ProductPrice product={product} />
          </View>
        </View>
      </Pressable>
      {/* Beside the card, not in it: a screen reader does not find a button inside another. */}
      <CircleButton
        testID="add_to_cart_button"
        accessibilityLabel={`${text('add', 'Add')}: ${name_english ?? ''}`}
        onPress={onPress}
        styles={styles.basket}>
        <Basket size={semanticSize.icon.m} color={INK} />
      </CircleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    padding: SPACE['2xs'],
    borderRadius: REEL_PRODUCT_CARD_RADIUS,
    backgroundColor: LIGHT['overlay/l-inverse'],
  },
  square: {width: REEL_PRODUCT_IMAGE_SIZE, height: REEL_PRODUCT_IMAGE_SIZE},
  picture: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: REEL_PRODUCT_IMAGE_RADIUS,
    backgroundColor: LIGHT['surface/base-constant'],
  },
  scrim: {backgroundColor: LIGHT['overlay/2xs-inverse-constant']},
  badge: {position: 'absolute', top: SPACE.xs, end: SPACE.xs},
  content: {
    flex: 1,
    justifyContent: 'space-between',
    gap: SPACE['2xs'],
    height: REEL_PRODUCT_IMAGE_SIZE,
    paddingTop: SPACE['2xs'],
  },
  faint: {color: '#FFFFFF80'},
  price: {paddingBottom: SPACE['2xs'], paddingEnd: semanticSize.component['2xl']},
  basket: {
    position: 'absolute',
    end: SPACE.xs,
    bottom: SPACE.xs,
    borderWidth: 0,
    backgroundColor: '#FFFFFF1A',
  },
});
