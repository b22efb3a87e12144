import {Deals} from '@brevant/design-system';
import {memo} from 'react';
import {Platform, Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors, WHITE} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {Product} from '@/records/product';
import {recordView} from '@/shop/productTile/useTileActions';
import {useAppSelector} from '@/store/hooks';
import {ProductImageValidation, toImageUrl, withoutStepUp} from '@/utils/pictures';
import {unitPrice} from '@/utils/price/line';

type Props = {
  RowItem: Product;
  width: number;
  height: number;
  openProductDetails: (product: Product) => void;
};

const isOnOffer = ({
  has_promotion,
  discount = 0,
  promotion_price = 0,
  product_price = 0,
}: Product) =>
  Boolean(has_promotion) ||
  discount > 0 ||
  (promotion_price > 0 && promotion_price < product_price);

/** The compact tile: a product's picture and its price. */
export const RecommendedProducts = memo(function RecommendedProducts(props: Props) {
  const {RowItem: item, width, height, openProductDetails} = props;
  const {currency} = useCurrencyFormatter();
  const {background_image: watermark, image_url} = useAppSelector(state => state.splash.splashData);
  const address = toImageUrl(item.product_img, image_url);
  const picture = withoutStepUp(ProductImageValidation(address));
  const backgroundColor = (!picture && watermark?.watermarkLogoColorCode) || WHITE;
  const price = Number(item.product_price) > 0 ? currency(unitPrice(item), {cents: 'ifAny'}) : '';
  return (
    <Pressable
      accessibilityRole="button"
      testID={`${item.name_english}_category`}
      accessibilityLabel={[item.name_english, price].filter(Boolean).join(', ')}
      onPress={() => {
        recordView(item);
        openProductDetails(item);
      }}
      style={[styles.tile, {width, height, backgroundColor}]}>
      <Picture
        source={picture || watermark?.watermarklogo}
        resizeMode="contain"
        priority={Platform.OS === 'ios' ? 'high' : 'low'}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil} />
      {isOnOffer(item) && (
        <View testID="offer_mark" style={styles.offer}>
          <Deals size={14} color={WHITE} />
        </View>
      )}
      {price !== '' && (
        <CustomText type="P3_BOLD" line={1} style={styles.price}>
          {price}
        </CustomText>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tile: {justifyContent: 'flex-end', padding: 8, overflow: 'hidden', borderRadius: 22},
  veil: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.03)'},
  offer: {
    position: 'absolute',
    top: 8,
    end: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.red.tag,
  },
  price: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: WHITE,
  },
});
