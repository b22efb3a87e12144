import {BadgeIcon} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useInMarketCurrency} from '@/shop/cart/useCurrencyLabel';
import {selectProType} from '@/store/auth/authSlice';
import {selectCartTotal} from '@/store/cart/selectors';
import {useAppSelector} from '@/store/hooks';
import type {RootState} from '@/store/store';

import {progressText} from './progressRules';
import {ProgressBar, strip} from './stripParts';

const selectCartProgress = (state: RootState) => state.splash.splashData.cart_progress;

/**
 * What a member's total lacks for free delivery; the empty text for others, or without a minimum. `usual`
 * are other words for a server without its own.
 */
export function useProProgressText(
  total: number,
  minimum: number,
  usual: {missing?: string; reached?: string} = {},
): string {
  const text = useText();
  const inMarketCurrency = useInMarketCurrency();
  const words = useAppSelector(selectCartProgress);
  const isMember = Boolean(useAppSelector(selectProType));
  if (!minimum || !isMember) {
    return '';
  }
  return progressText(total, minimum, {
    description:
      words?.description ||
      inMarketCurrency(
        usual.missing ?? text('cart_pro_missing', 'Add QAR ### to get free delivery'),
      ),
    description_completed:
      words?.description_completed ||
      (usual.reached ?? text('cart_pro_reached', 'You got free delivery with Pro')),
  });
}

type Props = {min_order_value?: number; isCartScreen?: boolean; displayTotal?: number};

export function ProProgress({min_order_value = 0, isCartScreen = false, displayTotal = 0}: Props) {
  const {theme} = useVerticalTheme();
  const total = useAppSelector(selectCartTotal) || displayTotal;
  const message = useProProgressText(total, min_order_value);
  if (!message) {
    return null;
  }
  const row = (
    <View style={isCartScreen ? strip.bar : strip.row}>
      <BadgeIcon type="pro" style={styles.badge} />
      <CustomText
        type="P3_MEDIUM"
        color={isCartScreen ? colors.app.pro.dark : theme.text.secondary}
        textAlign={isCartScreen ? 'center' : undefined}
        style={strip.filling}>
        {message}
      </CustomText>
    </View>
  );
  return isCartScreen ? (
    row
  ) : (
    <View style={strip.inFooter}>
      {row}
      <ProgressBar share={total / min_order_value} color={colors.app.pro.main} />
    </View>
  );
}

const styles = StyleSheet.create({badge: {alignSelf: 'center'}});
