import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {useUnreadGuard} from '@/components/secondPress';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import type {CartProduct} from '@/records/cart';
import {TreasureProgress} from '@/shop/cart/progress/TreasureProgress';
import {cents} from '@/utils/price/cents';

type Props = {
  /** As it is shown; a charity order has words here. */
  total: string;
  /** What `total` stands for. With nothing to pay the button is off. */
  amount: number;
  /** Keeps the button on without an amount: for a free order, or a charity order. */
  mayBeFree?: boolean;
  /** Struck through under the total. */
  sub_total?: string;
  buttonColor?: string;
  buttonText: string;
  onButtonPress: () => void;
  isTreasureApplied?: boolean;
  /** The lines whose treasure level is named. */
  lines?: readonly CartProduct[];
};

/** The pay bar of several baskets: in their hub, and in their checkout. */
export function PaymentFooter({
  total,
  amount,
  mayBeFree = false,
  sub_total,
  buttonColor = colors.primary_light,
  buttonText,
  onButtonPress,
  isTreasureApplied = false,
  lines,
}: Props) {
  const isReady = cents(amount) > 0 || mayBeFree;
  // "Checkout All" stands where "Place Order" comes up.
  useUnreadGuard(isReady);
  return (
    <PageFooter
      total={total}
      was={sub_total}
      strip={isTreasureApplied && <TreasureProgress infoOnly lines={lines} />}>
      <ButtonV2
        size="medium"
        disabled={!isReady}
        onPress={() => onButtonPress()}
        style={[styles.button, {backgroundColor: buttonColor}]}>
        {buttonText}
      </ButtonV2>
    </PageFooter>
  );
}

const styles = StyleSheet.create({button: {...shadows.floating, borderRadius: 30}});
