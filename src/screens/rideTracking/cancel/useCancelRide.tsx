import {useCustomModal, useSnackbar} from '@/components/feedback';
import {hasEnded, TripStatus} from '@/constants/trip';
import {haptic} from '@/device/haptics';
import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {CancelCheck} from '@/records/ride';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {defaultErrorText, isCancelled, unlessIt} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';
import {
  rideTrackingAction,
  rideTrackingCancelAction,
} from '@/store/rideTracking/rideTrackingRequests';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import {CancelRide} from './CancelRide';
import {RideCancelReasons} from './RideCancelReasons';
import {useCancelFailure} from './useCancelFailure';

/** The way from "Cancel ride" to the end of the trip, on the app's one sheet: why, at what price, done. */
export function useCancelRide() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openModal, closeModal} = useCustomModal();
  const {openSnackbar} = useSnackbar();
  const tellFailure = useCancelFailure();
  const {send} = useSend();
  const isPresent = usePresence();
  const tripId = useAppSelector(state => selectTrip(state)?.trip.id);

  const handleCancelRide = (cancellation_reason_id: Id, trip_id: Id) => {
    const fetchTrip = () => dispatch(rideTrackingAction({tripId: String(trip_id)}));
    const cancellation = {cancellation_reason_id, trip_id};
    AnalyticService.recordEvent('go_cancel_trip', null, {
      ...cancellation,
      screen_name: 'ride_tracking',
    });
    const isCancelledAnyway = async () => {
      const fetched = await fetchTrip();
      return (
        rideTrackingAction.fulfilled.match(fetched) &&
        fetched.payload.trip.status === TripStatus.CANCELED_RIDER
      );
    };
    return send({
      request: () =>
        dispatch(rideTrackingCancelAction(cancellation))
          .unwrap()
          .catch(unlessIt(isCancelledAnyway))
          .catch((error: unknown) => {
            // Whoever has left the page must know as well that the driver still comes.
            if (!isCancelled(error)) {
              const message = replyText(error, defaultErrorText());
              tellFailure(message, text('cancel_failed', 'Failed to cancel ride'));
            }
            throw error;
          }),
      keep: async () => {
        const isWatched = isPresent();
        const fetched = await fetchTrip();
        const hasNews =
          rideTrackingAction.fulfilled.match(fetched) && hasEnded(fetched.payload.trip.status);
        if (!isWatched || !hasNews) {
          // No page tells it: the customer must not wait for the ride, or cancel it again.
          openSnackbar({
            message: text('ride_is_cancelled', 'Your ride is cancelled'),
            variant: 'success',
            position: 'top',
          });
        }
        void dispatch(ridesHistoryAPI(recentRides()));
      },
      onDone: closeModal,
      // The trip may have gone on too far.
      onFailed: () => void fetchTrip(),
    });
  };

  const openConfirmation = (reasonId: Id, trip_id: Id, {canCancel, ui}: CancelCheck) =>
    openModal({
      title: ui?.title || text('confirm_cancellation', 'Confirm Cancellation'),
      fullFlow: true,
      children: <CancelRide />,
      secondaryButton: {
        size: 'medium',
        variant: 'error',
        label: canCancel ? text('cancel_anyways', 'Cancel anyways') : text('close', 'Close'),
        onPress: () => {
          haptic('impactMedium');
          return canCancel ? handleCancelRide(reasonId, trip_id) : closeModal();
        },
      },
    });

  return () => {
    haptic('impactLight');
    if (!tripId) {
      return;
    }
    openModal({
      title: text('cancellation_reason', 'Cancellation Reason'),
      fullFlow: true,
      children: (
        <RideCancelReasons
          tripId={String(tripId)}
          onChecked={(reasonId, check) => openConfirmation(reasonId, tripId, check)}
        />
      ),
      primaryButton: {
        size: 'medium',
        label: text('keep_my_ride', 'Keep my ride'),
        onPress: () => {
          haptic('impactMedium');
          closeModal();
        },
      },
    });
  };
}
