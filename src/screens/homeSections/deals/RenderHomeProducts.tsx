import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {COUNTER_HEIGHT, TileCounter} from '@/shop/productTile/TileCounter';
import {TilePrice} from '@/shop/productTile/TilePrice';
import {DiscountBadge} from '@/shop/tags/DiscountBadge';
import {isFloating} from '@/shop/tags/InfoTagV2';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {isSoldOut, isStockExhausted} from '@/utils/productFacts';
import {wp} from '@/utils/sizing';

import {useDeal} from './useDeal';

export const DEAL_WIDTH = wp(128);
const INSET = wp(4);

export const RenderHomeProducts = memo(function RenderHomeProducts({item}: {item: Product}) {
  const text = useText();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const {count, openProductDetail, add, lower} = useDeal(item);
  const tag = item.tags.find(isFloating);
  const logo = item.vendor_logo || item.restaurant_icon;
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        onPress={openProductDetail}
        // VoiceOver would touch the middle instead, and there the counter's minus.
        onAccessibilityTap={openProductDetail}>
        <Picture source={productPicture(item, imageUrl)} style={styles.picture} />
        {tag && <DiscountBadge tag={tag} />}
        {logo && count === 0 ? <Picture source={logo} style={styles.logo} /> : null}
        <TilePrice product={item} />
        <CustomText type="P3_MEDIUM" color={colors.TextSelected} line={1}>
          {item.name_english}
        </CustomText>
      </Pressable>
      <View style={styles.corner}>
        {isSoldOut(item) && count === 0 ? (
          <CustomText type="P4_BOLD" color={WHITE} style={styles.soldOut}>
            {text('tile_sold_out', 'Sold out')}
          </CustomText>
        ) : (
          <TileCounter
            name={item.name_english}
            count={count}
            isAtEnd={count > 0 && isStockExhausted(item, count)}
            onAdd={add}
            onPlus={add}
            onMinus={lower}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {width: DEAL_WIDTH, overflow: 'hidden'},
  picture: {
    width: DEAL_WIDTH,
    height: DEAL_WIDTH,
    marginBottom: wp(8),
    borderRadius: wp(16),
    backgroundColor: BG_DEFAULT,
  },
  logo: {
    position: 'absolute',
    top: DEAL_WIDTH - wp(32) - INSET,
    start: INSET,
    width: wp(32),
    height: wp(32),
    borderRadius: wp(12),
    backgroundColor: WHITE,
  },
  corner: {
    position: 'absolute',
    top: DEAL_WIDTH - COUNTER_HEIGHT - INSET,
    end: INSET,
    height: COUNTER_HEIGHT,
    justifyContent: 'flex-end',
  },
  soldOut: {
    overflow: 'hidden',
    paddingHorizontal: wp(8),
    paddingVertical: wp(4),
    borderRadius: wp(12),
    backgroundColor: colors.black,
  },
});
