import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme';
import {colors, PRIMARY} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useInMarketCurrency} from '@/shop/cart/useCurrencyLabel';
import {sumOf} from '@/store/cart/lines';
import {selectCartTotal} from '@/store/cart/selectors';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {useAppSelector} from '@/store/hooks';
import {amountMissing} from '@/utils/price/cents';
import {wp} from '@/utils/sizing';

import {progressText} from './progressRules';
import {strip} from './stripParts';

const USUAL_MINIMUM = 50;

/** From which total on an order counts as a step of the customer's challenge; nothing without one. */
export function useChallengeStep() {
  const text = useText();
  const inMarketCurrency = useInMarketCurrency();
  const challenge = useAppSelector(state => state.home.gift_info);
  if (!challenge) {
    return null;
  }
  const {description, description_completed, image} = challenge.alerts?.cart_progress ?? {};
  const minimum = challenge.minimum_order_value || USUAL_MINIMUM;
  return {
    minimum,
    image,
    textFor: (total: number) =>
      progressText(total, minimum, {
        description:
          description ||
          inMarketCurrency(
            text('cart_challenge_missing', 'Add QAR ### more to unlock a Challenge Step'),
          ),
        description_completed:
          description_completed || text('cart_challenge_reached', '🔥 Challenge Qualified'),
      }),
  };
}

/** What the cart lacks for that. */
export function ChallengeCartProgress({isPrime = false}: {isPrime?: boolean}) {
  const go = useGo();
  const {theme} = useVerticalTheme();
  const step = useChallengeStep();
  const legacyTotal = useAppSelector(selectCartTotal);
  const grandTotal = useAppSelector(state =>
    sumOf(selectUnifiedBaskets(state), ({total}) => total),
  );
  if (!step) {
    return null;
  }
  const {minimum, image, textFor} = step;
  const total = amountMissing(grandTotal, minimum) === 0 ? grandTotal : legacyTotal || grandTotal;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => go('ChallengeModal', 'Challenge')}
      style={strip.row}>
      {image ? (
        <Picture source={image} resizeMode="contain" style={styles.picture} />
      ) : (
        <Icon name="gift" size={wp(24)} color={PRIMARY} />
      )}
      <CustomText
        type="P3_MEDIUM"
        textAlign="center"
        color={isPrime ? theme.text.secondary : colors.TextSelected}
        style={strip.filling}>
        {textFor(total)}
      </CustomText>
      <Icon name="information" size={wp(20)} color={PRIMARY} />
    </Pressable>
  );
}

const styles = StyleSheet.create({picture: {width: wp(24), height: wp(24)}});
