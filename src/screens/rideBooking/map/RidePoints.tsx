import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import LocationPurplePin from '@/components/icons/LocationPurplePin';
import {colors} from '@/constants/palette';
import {MapLine, MapMarker} from '@/device/map';
import type {RideAddress} from '@/records/ride';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {decodeLine} from '@/utils/geo';

import {pointOf} from './spotRules';
import {useMapMode} from './useMapMode';

const TIP = {x: 0.5, y: 1};
const LONGEST = 15;

const shorten = (title: string) =>
  title.length > LONGEST ? `${title.slice(0, LONGEST)}...` : title;

/** Both ends of the ride, and the way between them. */
export function RidePoints() {
  const {pickUpAddress, confirmPickUp, dropAddress, estimatedRoute} =
    useAppSelector(selectRideBooking);
  const mode = useMapMode();
  const polyline = estimatedRoute?.polyline ?? '';
  const way = useMemo(() => decodeLine(polyline), [polyline]);
  const pickUp = confirmPickUp ?? pickUpAddress;
  return (
    <>
      {way.length > 0 && mode === null && <MapLine points={way} color={colors.primary} width={4} />}
      {/* The pin in the middle stands for it while its exact spot is chosen. */}
      {pickUp && mode === null && <End address={pickUp} />}
      {dropAddress && <End address={dropAddress} isLast />}
    </>
  );
}

function End({address, isLast = false}: {address: RideAddress; isLast?: boolean}) {
  return (
    <MapMarker point={pointOf(address)} anchor={TIP} zIndex={2} label={address.title}>
      <View style={styles.end}>
        {address.title ? (
          <View style={styles.label}>
            <CustomText type="P2_MEDIUM" line={1} color={colors.white}>
              {shorten(address.title)}
            </CustomText>
          </View>
        ) : null}
        <LocationPurplePin
          width={32}
          height={40}
          color={isLast ? colors.TextSelected : colors.primary}
        />
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  end: {alignItems: 'center', gap: 4},
  label: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: colors.primary,
  },
});
