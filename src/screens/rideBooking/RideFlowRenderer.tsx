import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CenterPin} from '@/components/map/CenterPin';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import type {RideBanner, RideVehicle} from '@/records/ride';
import {useAppSelector} from '@/store/hooks';
import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {wp} from '@/utils/sizing';

import {LocationSelectionScreen, type Visit} from './LocationSelectionScreen';
import {RideSelection} from './vehicles/RideSelection';
import {selectedQuote} from './vehicles/selectedQuote';

type Props = {
  /** The landing page's banner that the customer came by. */
  selected_banner?: RideBanner;
  /** The landing page's vehicle that the customer came by. */
  rideSelected?: RideVehicle;
};

/** Lays the panel of the current step over the map. */
export function RideFlowRenderer({selected_banner, rideSelected}: Props) {
  const {step, estimatedQuotes} = useAppSelector(selectRideBooking);
  const [tappedClass, setTappedClass] = useState<string | null>(null);
  const selectedRide = selectedQuote(estimatedQuotes, tappedClass, rideSelected?.vehicleType);
  const [visit, setVisit] = useState<Visit>({});

  switch (step) {
    case RideStep.places:
      return (
        <LocationSelectionScreen
          selected_banner={selected_banner}
          visit={visit}
          setVisit={setVisit}
        />
      );
    case RideStep.vehicles:
      return (
        <View style={styles.foot}>
          <View style={[styles.panel, shadows.footer]}>
            <RideSelection
              selectedRide={selectedRide}
              setSelectedRide={({vehicleType}) => setTappedClass(vehicleType)}
            />
          </View>
        </View>
      );
    case RideStep.map:
      return <CenterPin isLifted={false} />;
    case RideStep.payment:
      return null;
  }
}

const styles = StyleSheet.create({
  foot: {position: 'absolute', start: 0, end: 0, bottom: 0},
  panel: {
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.white,
  },
});
