import {useLayoutEffect, useState} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SectionCard} from '@/components/SectionCard';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import type {RideBanner, RideQuote, RideVehicle} from '@/records/ride';
import {useAppSelector} from '@/store/hooks';
import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {guardSecondPress} from '@/utils/secondPress';
import {hp, normalize} from '@/utils/sizing';

import {LocationSelectionScreen} from './LocationSelectionScreen';
import {DiscountLabel} from './payment/DiscountLabel';
import {PaymentScreen} from './payment/PaymentScreen';
import {RideSelection} from './vehicles/RideSelection';
import {selectedQuote} from './vehicles/selectedQuote';

type Props = {
  /** The landing page's banner that the customer came by. */
  selected_banner?: RideBanner;
  onBannerUsed: () => void;
  /** The class that the customer came by, from the landing page or an earlier booking. */
  rideSelected?: Pick<RideVehicle, 'vehicleType'>;
  /** How much of the map the panel covers. */
  onHeight: (points: number) => void;
};

/** Lays the panel of the current step over the map. */
export function RideFlowRenderer({selected_banner, onBannerUsed, rideSelected, onHeight}: Props) {
  const {step, estimatedQuotes, estimateDiscountLabel} = useAppSelector(selectRideBooking);
  useLayoutEffect(guardSecondPress, [step]);
  const [tapped, setTapped] = useState<RideQuote | null>(null);
  const selectedRide = selectedQuote(estimatedQuotes, tapped, rideSelected);

  const foot = Math.max(useSafeAreaInsets().bottom, hp(16));
  const measure = ({nativeEvent}: LayoutChangeEvent) => onHeight(nativeEvent.layout.height);

  switch (step) {
    case RideStep.places:
      return (
        <LocationSelectionScreen
          selected_banner={selected_banner}
          onBannerUsed={onBannerUsed}
          onLayout={measure}
        />
      );
    case RideStep.vehicles:
      return (
        <View onLayout={measure} style={styles.panel}>
          <DiscountLabel discount={estimateDiscountLabel} />
          <View style={[styles.card, shadows.footer]}>
            <RideSelection selectedRide={selectedRide} setSelectedRide={setTapped} />
          </View>
        </View>
      );
    case RideStep.map:
      // The map itself has the pin, and the panel that takes the place under it.
      return null;
    case RideStep.payment:
      return (
        <View onLayout={measure} style={styles.panel}>
          <SectionCard
            noVerticalMargin
            isRounded={false}
            style={[styles.card, shadows.footer, styles.payment, {paddingBottom: foot}]}>
            <PaymentScreen />
          </SectionCard>
        </View>
      );
  }
}

const styles = StyleSheet.create({
  panel: {position: 'absolute', start: 0, end: 0, bottom: 0},
  card: {
    borderTopStartRadius: normalize(24),
    borderTopEndRadius: normalize(24),
    backgroundColor: colors.white,
  },
  payment: {paddingTop: hp(16)},
});
