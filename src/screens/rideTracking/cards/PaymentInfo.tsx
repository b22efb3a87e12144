import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';
import type {Trip} from '@/records/ride';
import {useCancelRide} from '@/screens/rideTracking/cancel/useCancelRide';
import {useAppSelector} from '@/store/hooks';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import {TripCard} from './TripCard';
import {UiRows} from './UiRows';

/** What the ride costs and how it is paid, with the way to cancel it; below it what was ordered. */
export function PaymentInfo({ui, isCancelable, cancelText}: Partial<NonNullable<Trip['payment']>>) {
  const text = useText();
  const summary = useAppSelector(state => selectTrip(state)?.trip.summary);
  const openReasons = useCancelRide();
  return (
    <>
      <TripCard title={ui?.title ?? text('payment_summary', 'Payment Summery')}>
        <UiRows isTotalFirst items={ui?.items ?? []} />
        {isCancelable ? (
          <ButtonV2 size="medium" variant="error" onPress={openReasons}>
            {cancelText || text('cancel_ride', 'Cancel Ride')}
          </ButtonV2>
        ) : null}
      </TripCard>
      {summary && (
        <TripCard title={summary.title ?? text('trip_details', 'Trip Details')}>
          <UiRows items={summary.items} />
        </TripCard>
      )}
    </>
  );
}
