import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {arabicLine} from '@/i18n/bidi';
import type {Trip} from '@/records/ride';
import {wp} from '@/utils/sizing';

import {TripCard} from './TripCard';

/** From where to where. */
export function RideFlow({ui, pickUp, dropOff}: Partial<NonNullable<Trip['ride']>>) {
  const text = useText();
  return (
    <TripCard title={ui?.title ?? text('ride_details', 'Ride Details')}>
      <View>
        <Stop
          icon="ri-map-pin-line"
          label={ui?.pickupLocation || text('pickup_location', 'Pickup Location')}
          address={pickUp?.address}
        />
        <Connector />
        <Stop
          icon="ri-flag-line"
          label={ui?.dropoffLocation || text('dropoff_location', 'Dropoff Location')}
          address={dropOff?.address}
        />
      </View>
    </TripCard>
  );
}

const Stop = ({icon, label, address}: {icon: string; label: string; address?: string}) => (
  <View style={styles.stop}>
    <CircleButtonV2 rounded={false} iconName={icon} />
    <View style={styles.texts}>
      <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
        {label}
      </CustomText>
      {address ? (
        <CustomText type="P3" color={colors.TextUnselected} style={styles.address}>
          {arabicLine(address)}
        </CustomText>
      ) : null}
    </View>
  </View>
);

/** Joins the icons of two stops. */
export const Connector = () => <View style={styles.connector} />;

const styles = StyleSheet.create({
  stop: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  texts: {flex: 1},
  address: {lineHeight: 20},
  connector: {
    width: 2,
    height: 32,
    marginStart: wp(20) - 1,
    marginVertical: 4,
    borderRadius: 1,
    backgroundColor: colors.border,
  },
});
