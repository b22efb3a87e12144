import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {colors} from '@/constants/palette';
import type {CartProduct} from '@/records/cart';
import {TreasureProgress} from '@/shop/cart/progress/TreasureProgress';
import {cents} from '@/utils/price/cents';
import {hp, wp} from '@/utils/sizing';

type Props = {
  /** As it is shown; a charity order has words here. */
  total: string;
  /** What `total` stands for. With nothing to pay the button is off. */
  amount: number;
  /** Keeps the button on without an amount: for a free order, or a charity order. */
  mayBeFree?: boolean;
  /** Struck through under the total. */
  sub_total?: string | null;
  buttonColor?: string;
  buttonText: string;
  onButtonPress: () => void;
  isTreasureApplied?: boolean;
  /** The lines whose treasure level is named. */
  lines?: readonly CartProduct[];
};

/** The pay bar at the foot of the basket hub and of a checkout. */
export function PaymentFooter(props: Props) {
  const {total, amount, mayBeFree = false, sub_total, buttonColor} = props;
  const covered = useTabBarSpace();
  return (
    <View style={[styles.bar, {paddingBottom: covered + hp(12)}]}>
      {props.isTreasureApplied && <TreasureProgress infoOnly lines={props.lines} />}
      <View style={styles.row}>
        <View style={styles.amounts}>
          <CustomText type="H4" line={1} color={colors.black}>
            {total}
          </CustomText>
          {sub_total ? (
            <CustomText type="P2_MEDIUM" del line={1} color={colors.TextUnselected}>
              {sub_total}
            </CustomText>
          ) : null}
        </View>
        <ButtonV2
          size="medium"
          disabled={cents(amount) <= 0 && !mayBeFree}
          onPress={() => props.onButtonPress()}
          style={[
            styles.button,
            buttonColor !== undefined && [styles.raised, {backgroundColor: buttonColor}],
          ]}>
          {props.buttonText}
        </ButtonV2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {backgroundColor: colors.white, boxShadow: '0 -4px 16px rgba(41, 48, 65, 0.08)'},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: wp(16),
    paddingTop: hp(12),
    paddingHorizontal: wp(16),
  },
  amounts: {flexShrink: 1, alignItems: 'flex-start'},
  button: {minWidth: wp(168), borderRadius: 30},
  raised: {boxShadow: '0 4px 12px rgba(41, 48, 65, 0.2)'},
});
