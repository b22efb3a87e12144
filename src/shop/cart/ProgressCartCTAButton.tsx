import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {RIGHT_TO_LEFT_MARK} from '@/i18n/bidi';
import {formatCurrency, formatNumber} from '@/i18n/money';
import type {TreasureDiscountLevel} from '@/records/vendorPage';
import {useEarnedPearls} from '@/shop/pearls/useEarnedPearls';
import {hp, wp} from '@/utils/sizing';

import {DIM_WHITE, MyBaskets, pills} from './cartButton/pill';
import {priceTotals} from './cartButton/priceTotals';
import {ProductLoyaltyBadges} from './ProductLoyaltyBadges';
import {useCurrencyLabel} from './useCurrencyLabel';

type Props = {
  displayTotal: number;
  displayOriginalTotal: number;
  displayPromotionalDiscount?: number;
  displayEta?: string;
  currentDiscountLevel?: TreasureDiscountLevel | null;
  onPress: () => void;
  marginBottom?: number;
  /** A pill at the trailing edge in place of a bar. */
  floating?: boolean;
  /** A floating pill then tells the number of baskets, and no price. */
  basketCount?: number;
};

export function ProgressCartCTAButton({
  displayTotal: promotionalTotal,
  displayOriginalTotal: originalTotal,
  displayPromotionalDiscount: discount = 0,
  displayEta,
  currentDiscountLevel,
  onPress,
  marginBottom = 0,
  floating = false,
  basketCount,
}: Props) {
  const text = useText();
  const currency = useCurrencyLabel(floating ? 'QAR' : '');
  const {showStrikethrough, strikethroughTotal, finalTotal} = priceTotals(
    {promotionalTotal, originalTotal, discount},
    currentDiscountLevel?.discount,
  );
  const pearls = useEarnedPearls(finalTotal);
  const look = [floating ? pills.floating : pills.wide, {marginBottom}];

  if (floating && basketCount !== undefined) {
    return (
      <Pressable
        accessibilityRole="button"
        testID="cross_vertical_my_baskets_button"
        onPress={onPress}
        style={look}>
        <MyBaskets count={basketCount} />
      </Pressable>
    );
  }

  const type = floating ? 'P3_MEDIUM' : 'P2_BOLD';
  // Or the currency's Latin letters would turn the line, and take the minutes to their side.
  const mark = isRTL() ? RIGHT_TO_LEFT_MARK : '';
  const price = (
    <CustomText type={type} color={WHITE} line={1}>
      {mark}
      {showStrikethrough && (
        <CustomText type={type} color={DIM_WHITE} del>
          {formatNumber(strikethroughTotal, {cents: true})}
        </CustomText>
      )}
      {showStrikethrough && ' '}
      {formatCurrency(finalTotal, currency, {cents: true, codeLast: true})}
      {floating && displayEta ? `${mark} • ${displayEta}` : ''}
    </CustomText>
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={text('cart_button_hint', 'Press to check cart items')}
      testID="open_cart_button"
      onPress={onPress}
      style={look}>
      {floating ? (
        <>
          <CustomText type="P1_BOLD" color={WHITE} line={1}>
            {text('Basket_cart_title') || text('your_order', 'Basket')}
          </CustomText>
          {price}
          <View style={styles.pearls}>
            <ProductLoyaltyBadges pearls={pearls} backgroundColor={WHITE} />
          </View>
        </>
      ) : (
        <>
          <Icon name="shopping-bag" color={WHITE} size={wp(20)} />
          <CustomText type="P1_BOLD" color={WHITE} line={1} style={pills.filling}>
            {text('your_order', 'Your Order')}
          </CustomText>
          {price}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pearls: {position: 'absolute', top: -hp(8), end: wp(4)},
});
