import {Platform, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

type Props = {title?: string; amount?: string; desc?: string};

/** What the customer still owes the driver, in cash. */
export function PaymentRemainder({title, amount, desc}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.body,
        {paddingBottom: hp(16) + bottom + (Platform.OS === 'android' ? 24 : 0)},
      ]}>
      <Card style={styles.card}>
        <CustomText type="P2_MEDIUM" textAlign="center" color={colors.TextUnselected}>
          {title ?? text('trip_cash_title', 'Please pay the driver in cash')}
        </CustomText>
        {amount ? (
          <CustomText type="H1" line={1} textAlign="center" color={colors.TextSelected}>
            {amount}
          </CustomText>
        ) : null}
      </Card>
      <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
        {desc ??
          text('trip_cash_note', 'Please pay in cash and check your belongings before leaving.')}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {gap: hp(12), paddingHorizontal: wp(16)},
  card: {alignItems: 'center'},
});
