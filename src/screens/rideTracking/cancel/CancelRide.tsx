import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';
import {selectRideTracking} from '@/store/rideTracking/rideTrackingSlice';

/** What it costs to cancel now. A fee that nobody has named is not shown as free. */
export function CancelRide() {
  const text = useText();
  const check = useAppSelector(state => selectRideTracking(state).cancellationData);
  if (!check) {
    return null;
  }
  const {cancellationFee, ui} = check;
  return (
    <View style={styles.panel}>
      {cancellationFee !== undefined && (
        <View style={styles.fee}>
          <CustomText
            type="H3"
            line={1}
            textAlign="center"
            color={colors.TextSelected}
            style={styles.amount}>
            {formatCurrency(cancellationFee)}
          </CustomText>
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {ui?.warning || text('cancellation_fees_apply', 'Cancelation fees apply')}
          </CustomText>
        </View>
      )}
      <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
        {ui?.message ||
          text(
            'cancellation_fees_why',
            'If you cancel now, there will be cancellation fees since the driver is already on the way, are you sure you want to cancel ?',
          )}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {gap: 12, padding: 16, borderRadius: 24, backgroundColor: colors.white},
  fee: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.background,
  },
  amount: {minWidth: 120},
});
