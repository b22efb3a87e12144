import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {RetryButton} from '@/components/RetryButton';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {RideQuote} from '@/records/ride';
import {askPrices} from '@/screens/rideBooking/askPrices';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  NO_VEHICLES,
  RideStep,
  selectRideBooking,
  selectRideOption,
  selectStep,
} from '@/store/rideBooking/rideBookingSlice';
import {hp, wp} from '@/utils/sizing';

import {CARD, vehicleName, VehicleCard} from './VehicleCard';

type Props = {
  selectedRide: RideQuote | null;
  setSelectedRide: (quote: RideQuote) => void;
};

/** The priced vehicles, or the news that there is none. */
export function RideSelection({selectedRide, setSelectedRide}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {bottom} = useSafeAreaInsets();
  const {estimatedQuotes, estimateError, pickUpAddress, dropAddress} =
    useAppSelector(selectRideBooking);
  const hasFailed = Boolean(estimateError);
  const hasNone = estimateError === NO_VEHICLES;
  const isWaiting = estimatedQuotes.length === 0 && !hasFailed;

  function retry() {
    if (pickUpAddress && dropAddress) {
      void askPrices(dispatch, pickUpAddress, dropAddress);
    }
  }
  function choose() {
    dispatch(selectRideOption(selectedRide));
    dispatch(selectStep(RideStep.map));
  }

  const label = selectedRide
    ? `${text('choose', 'Choose')} ${vehicleName(selectedRide)}`
    : text('no_vehicle_selected', 'No Vehicle Selected');
  return (
    <View style={[styles.panel, {paddingBottom: Math.max(bottom, hp(16))}]}>
      {estimateError ? (
        <View style={styles.none}>
          <Icon name="car-line" size={40} color={colors.TextUnselected} />
          <CustomText type="H4" textAlign="center" color={colors.TextSelected}>
            {hasNone
              ? text('no_driver_title', 'No Driver Found')
              : text('ride_prices_failed', 'We could not price this ride')}
          </CustomText>
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {hasNone
              ? text(
                  'no_driver_description',
                  "We're sorry, but no drivers are available at this moment. Please try again later.",
                )
              : estimateError}
          </CustomText>
        </View>
      ) : (
        <Sideways contentContainerStyle={styles.cards}>
          {isWaiting
            ? [0, 1, 2, 3].map(place => (
                <Bone key={place} radius={CARD.radius} width={CARD.width} height={CARD.height} />
              ))
            : estimatedQuotes.map((quote, index) => (
                <VehicleCard
                  key={quote.id ?? index}
                  quote={quote}
                  isChosen={quote === selectedRide}
                  onChoose={setSelectedRide}
                />
              ))}
        </Sideways>
      )}
      {estimateError ? (
        <RetryButton size="medium" failure={estimateError} onRetry={retry} style={styles.button} />
      ) : (
        <ButtonV2
          size="medium"
          isLoading={isWaiting}
          disabled={!isWaiting && !selectedRide}
          onPress={choose}
          style={styles.button}>
          {label}
        </ButtonV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {gap: hp(16), paddingTop: hp(16)},
  cards: {gap: wp(12), paddingHorizontal: wp(16)},
  none: {alignItems: 'center', gap: hp(8), paddingHorizontal: wp(32)},
  button: {marginHorizontal: wp(16)},
});
