import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Trip} from '@/records/ride';
import {TripCard} from '@/screens/rideTracking/cards/TripCard';
import {wp} from '@/utils/sizing';

/** Why the ride was cancelled. */
export function CanceledDetails({title, reasonText}: Partial<NonNullable<Trip['cancelReason']>>) {
  const text = useText();
  return (
    reasonText && (
      <TripCard title={title ?? text('selected_reason', 'Selected Reason')}>
        <View style={styles.row}>
          <CircleButtonV2 rounded={false} iconName="ri-route-line" />
          <CustomText type="P2_MEDIUM" color={colors.TextSelected} style={styles.text}>
            {reasonText}
          </CustomText>
        </View>
      </TripCard>
    )
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  text: {flex: 1},
});
