import {PageScroll} from '@/components/PageBody';
import {useText} from '@/hooks/useText';
import {PaymentInfo} from '@/screens/rideTracking/cards/PaymentInfo';
import {RideFlow} from '@/screens/rideTracking/cards/RideFlow';
import {RideInfo} from '@/screens/rideTracking/cards/RideInfo';
import {Tip} from '@/screens/rideTracking/tip/Tip';
import {useAppSelector} from '@/store/hooks';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

/** A ride that has reached its end: how it was, what it cost, and a tip for the driver. */
export function RideSummary() {
  const text = useText();
  const trip = useAppSelector(selectTrip);
  const ui = trip?.trip.ui;
  return (
    <PageScroll>
      <RideInfo
        isCompleted
        title={ui?.title ?? text('trip_completed', 'Trip Completed')}
        subtitle={ui?.subtitle ?? text('trip_arrived', 'You arrived')}
        rating={trip?.ratingStars}
        driver={trip?.driver}
        vehicle={trip?.vehicle}
        rebook={trip?.rebook}
      />
      <Tip />
      <RideFlow {...trip?.ride} />
      <PaymentInfo {...trip?.payment} />
    </PageScroll>
  );
}
