import {memo, type ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {RFastImage} from '@/components/images/RFastImage';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import type {Product} from '@/records/product';
import {DiscountBadge} from '@/shop/tags/DiscountBadge';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {unitPrice} from '@/utils/price/line';
import {isSoldOut} from '@/utils/productFacts';
import {normalize, wp} from '@/utils/sizing';

import {CartCounter} from './CartCounter';
import {filterTags} from './filterTags';
import {ProductPrice} from './ProductPrice';

type Props = {
  item: Product;
  onPress?: (item: Product) => void;
  /** The first unit of a product without options. Without it the card has no counter. */
  onAddToCart?: (item: Product) => void;
  /** Of the grid it sits in. With 1 the picture stands beside the texts. */
  columns?: number;
  width?: number;
  /** The picture takes what the texts leave; without a height it is square. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  showVendorDetails?: boolean;
  useDefaultTheme?: boolean;
  /** Stands where the counter would. */
  CustomCounter?: ReactNode;
  showStampIcon?: boolean;
};

/** A product of a menu, a rail or a grid. Give it the same handlers at every drawing. */
export const ProductCardWithCounter = memo(function ProductCardWithCounter(props: Props) {
  const {item, onPress, onAddToCart, columns, width, height, useDefaultTheme} = props;
  const {theme} = useVerticalTheme(undefined, useDefaultTheme);
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const {badgeTags, floatingTag} = filterTags(item.tags);
  const isRow = columns === 1;
  const open = () => onPress?.(item);
  const frame = isRow ? styles.besideTexts : height ? styles.fill : styles.square;
  const price = (
    <ProductPrice
      product_price={item.product_price}
      has_promotion={item.has_promotion}
      promotion_price={unitPrice(item)}
      isThreeColumns={columns === 3}
      useDefaultTheme={useDefaultTheme}
    />
  );

  return (
    <View style={[isRow && styles.row, {width, height}, props.style]}>
      {/* A button may not lie in a button, so this one lies behind the whole card. */}
      <Pressable
        accessibilityRole="button"
        aria-label={item.name_english}
        onPress={open}
        // VoiceOver would touch the middle instead, and there the counter's minus.
        onAccessibilityTap={open}
        style={StyleSheet.absoluteFill}
      />
      <View pointerEvents="box-none" style={frame}>
        <View style={[StyleSheet.absoluteFill, styles.untouched, isSoldOut(item) && styles.pale]}>
          <RFastImage
            key={item.id}
            source={productPicture(item, imageUrl)}
            style={styles.picture}
          />
          {floatingTag && <DiscountBadge tag={floatingTag} />}
          {props.showStampIcon && item.stamps_icon ? (
            <Picture source={item.stamps_icon} resizeMode="contain" style={styles.stamp} />
          ) : null}
        </View>
        <View pointerEvents={props.CustomCounter ? 'box-none' : 'auto'} style={styles.counter}>
          {props.CustomCounter ??
            (onAddToCart && (
              // By id: in a recycled row the number must not roll on from the last product's.
              <CartCounter
                key={item.id}
                item={item}
                onPress={open}
                onAddToCart={() => onAddToCart(item)}
                useDefaultTheme={useDefaultTheme}
              />
            ))}
        </View>
      </View>
      <View style={[styles.untouched, isRow ? styles.beside : styles.below]}>
        {!isRow && price}
        <View style={!isRow && styles.name}>
          <CustomText
            type={isRow ? 'P2_SB' : 'P3_MEDIUM'}
            line={height && badgeTags.length > 0 ? 1 : 2}
            color={theme.text.primary}>
            {item.name_english}
          </CustomText>
          {isRow && item.description_english ? (
            <CustomText type="P3" line={2} enableHighlight color={theme.text.secondary}>
              {item.description_english}
            </CustomText>
          ) : null}
          <InfoTagV2 tagConfigs={badgeTags} RenderProductsInsidePlatform />
        </View>
        {isRow && price}
        {props.showVendorDetails && (
          <View style={styles.vendor}>
            <Picture source={item.vendor_logo || item.restaurant_icon} style={styles.logo} />
            <CustomText type="P4" line={1} color={theme.text.secondary} style={styles.fill}>
              {item.vendor_name}
            </CustomText>
          </View>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: {flex: 1},
  untouched: {pointerEvents: 'none'},
  pale: {opacity: 0.5},
  row: {flexDirection: 'row-reverse', alignItems: 'center', gap: wp(12)},
  square: {width: '100%', aspectRatio: 1},
  besideTexts: {width: wp(110), height: wp(110)},
  picture: {flex: 1, borderRadius: normalize(16)},
  stamp: {position: 'absolute', top: wp(4), end: wp(4), width: wp(36), height: wp(36)},
  counter: {position: 'absolute', end: wp(6), bottom: wp(6)},
  beside: {flex: 1, gap: wp(6)},
  below: {paddingTop: wp(6), paddingHorizontal: wp(2)},
  // Two lines, also for a short name, so that the pictures of a row are equally tall.
  name: {minHeight: normalize(40)},
  vendor: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  logo: {width: wp(16), height: wp(16), borderRadius: wp(8)},
});
