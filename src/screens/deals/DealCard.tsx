import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors, WHITE} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

export const CARD_WIDTH = SCREEN_WIDTH / 2 - 24;
const INSET = wp(8);

function DealPrice({deal: {product_price, promotion_price}}: {deal: Product}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const price = promotion_price ?? product_price;
  if (price === undefined) {
    return null;
  }
  return (
    <View style={styles.prices}>
      <CustomText type="P2_BOLD" color={colors.primary}>
        {product_price === 0
          ? text('Label_price_on_selection', 'Price on Selection')
          : currency(price, {cents: true, codeLast: true})}
      </CustomText>
      {product_price && promotion_price !== undefined ? (
        <CustomText type="P3" del color={colors.TextUnselected}>
          {currency(product_price, {cents: true, codeLast: true})}
        </CustomText>
      ) : null}
    </View>
  );
}

type Props = {deal: Product; onOpen: (deal: Product) => void};

export const DealCard = memo(function DealCard({deal, onOpen}: Props) {
  const text = useText();
  const {background_image, image_url} = useAppSelector(state => state.splash.splashData);
  return (
    <Pressable
      accessibilityRole="button"
      testID="deal_card"
      onPress={() => onOpen(deal)}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}>
      <View>
        <Picture
          source={productPicture(deal, image_url) || background_image?.watermarklogo}
          style={styles.picture}
        />
        {deal.free_delivery_text !== null && (
          <View style={styles.pill}>
            <CustomText type="P4_BOLD" line={1} color={WHITE}>
              {deal.free_delivery_text || text('deals_free_delivery', 'Free Delivery')}
            </CustomText>
          </View>
        )}
        {deal.vendor_logo ? (
          <View style={styles.frame}>
            <Picture source={deal.vendor_logo} style={styles.logo} />
          </View>
        ) : null}
        <View style={styles.plus}>
          <Icon name="add-line" size={wp(20)} color={colors.primary} />
        </View>
      </View>
      <CustomText type="P2_MEDIUM" line={2} color={colors.TextSelected} style={styles.name}>
        {deal.name_english}
      </CustomText>
      <DealPrice deal={deal} />
    </Pressable>
  );
});

const onPicture = {position: 'absolute', bottom: INSET, backgroundColor: WHITE} as const;
const styles = StyleSheet.create({
  card: {width: CARD_WIDTH},
  pressed: {opacity: 0.75},
  picture: {height: CARD_WIDTH, borderRadius: wp(20), backgroundColor: BG_DEFAULT},
  pill: {
    position: 'absolute',
    top: INSET,
    start: INSET,
    maxWidth: CARD_WIDTH - 2 * INSET,
    paddingHorizontal: wp(8),
    paddingVertical: wp(4),
    borderRadius: 999,
    backgroundColor: colors.primary,
  },
  frame: {...onPicture, start: INSET, padding: 2, borderRadius: wp(14)},
  logo: {width: wp(36), height: wp(36), borderRadius: wp(12)},
  plus: {...onPicture, end: INSET, padding: wp(8), borderRadius: 999},
  name: {marginTop: wp(8), marginBottom: wp(2)},
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: wp(6)},
});
