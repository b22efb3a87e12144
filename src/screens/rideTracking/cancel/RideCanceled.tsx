import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {HasFooter, PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {PaymentInfo} from '@/screens/rideTracking/cards/PaymentInfo';
import {RideFlow} from '@/screens/rideTracking/cards/RideFlow';
import {RideInfo} from '@/screens/rideTracking/cards/RideInfo';
import {useBookAgain} from '@/screens/rideTracking/useBookAgain';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import {CanceledDetails} from './CanceledDetails';

/** A trip that nobody drives any more, whoever ended it, and the way to another one. */
export function RideCanceled() {
  const text = useText();
  const trip = useAppSelector(selectTrip);
  const bookAgain = useBookAgain();
  const handleNavigate = () => {
    haptic('impactLight');
    AnalyticService.recordEvent('go_rebook', null, {screen_name: 'ride_canceled'});
    bookAgain(trip?.ride);
  };
  return (
    <View style={styles.fill}>
      <HasFooter value>
        <PageScroll contentContainerStyle={styles.cards}>
          <RideInfo
            isCanceled
            isCompleted
            subtitle={trip?.trip.ui?.subtitle}
            vehicle={{displayModel: text('trip_was_canceled', 'Trip was canceled')}}
            rebook={{isEnabled: true}}
          />
          <CanceledDetails {...trip?.cancelReason} />
          <RideFlow {...trip?.ride} />
          <PaymentInfo {...trip?.payment} />
        </PageScroll>
      </HasFooter>
      <PageFooter>
        <ButtonV2 size="medium" onPress={handleNavigate}>
          {text('book_again', 'Book Again')}
        </ButtonV2>
      </PageFooter>
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}, cards: {gap: 8}});
