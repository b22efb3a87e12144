import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import {hp} from '@/utils/sizing';

import type {CrossVerticalCTA} from './cartButton/buttonState';
import {MyBaskets, pills} from './cartButton/pill';

type Props = {
  mode: CrossVerticalCTA['mode'];
  count?: number;
  total?: number;
  currency?: string;
  onPress: () => void;
  marginBottom?: number;
};

export function CrossVerticalCartCTAButton({
  mode,
  count = 0,
  total = 0,
  currency,
  onPress,
  marginBottom = 0,
}: Props) {
  const text = useText();
  const isSeveral = mode === 'multi';
  return (
    <Pressable
      accessibilityRole="button"
      testID={isSeveral ? 'cross_vertical_my_baskets_button' : 'cross_vertical_view_basket_button'}
      onPress={onPress}
      style={[pills.wide, {marginBottom}]}>
      {isSeveral ? (
        <MyBaskets count={count} />
      ) : (
        <>
          <View style={styles.count}>
            <CustomText type="P2_BOLD" color={PRIMARY}>
              {count}
            </CustomText>
          </View>
          <CustomText type="P1_BOLD" color={WHITE} line={1} style={pills.filling}>
            {text('view_basket', 'View Basket')}
          </CustomText>
          <CustomText type="P2_BOLD" color={WHITE}>
            {formatCurrency(total, currency, {cents: true, codeLast: true})}
          </CustomText>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    width: hp(28),
    height: hp(28),
    borderRadius: hp(14),
    backgroundColor: WHITE,
  },
});
