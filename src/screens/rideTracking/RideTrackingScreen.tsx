import {type RouteProp, useRoute} from '@react-navigation/native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useCustomModal} from '@/components/feedback';
import {LoadFailure, Waiting} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {TripStatus} from '@/constants/trip';
import {useText} from '@/hooks/useText';
import type {RideParams} from '@/navigation/verticalParams';
import AnalyticService from '@/services/analytics/AnalyticService';

import {RideCanceled} from './cancel/RideCanceled';
import {RideTracking} from './map/RideTracking';
import {PlaceholderLayout} from './PlaceholderLayout';
import {RideSummary} from './summary/RideSummary';
import {useFollowedTrip} from './useFollowedTrip';
import {useTripSheets} from './useTripSheets';

const LIVE: unknown[] = [
  TripStatus.REQUESTED,
  TripStatus.CREATED,
  TripStatus.ACCEPTED,
  TripStatus.ARRIVED_AT_PICKUP,
  TripStatus.IN_PROGRESS,
  TripStatus.ARRIVED_AT_DROP_OFF,
  TripStatus.DRIVER_NOT_FOUND,
];

const CANCELLED: unknown[] = [
  TripStatus.CANCELED_RIDER,
  TripStatus.CANCELED_DRIVER,
  TripStatus.SYSTEM_CANCELLED,
  TripStatus.EXPIRED,
];

/** A booked ride, from the search for a driver to its end. */
export default function RideTrackingScreen() {
  const {params} = useRoute<RouteProp<RideParams, 'RideTrackingMap'>>();
  const tripId = String(params.trip_id);
  const text = useText();
  const {openContactSheet} = useCustomModal();
  const {trip, load} = useFollowedTrip(tripId);
  useTripSheets(trip);

  const {page, help} = trip ?? {};
  const getHelp = () =>
    openContactSheet('go_movaro', () =>
      AnalyticService.recordEvent('go_chat_support', null, {chatClose: true}),
    );

  function renderBody() {
    const status = trip?.trip.status;
    if (LIVE.includes(status)) {
      return <RideTracking tripId={tripId} onNews={load.retry} />;
    }
    if (CANCELLED.includes(status)) {
      return <RideCanceled />;
    }
    if (status === TripStatus.COMPLETED) {
      return <RideSummary />;
    }
    if (!trip && load.status === 'failed') {
      return <LoadFailure message={load.failure} onRetry={load.retry} />;
    }
    return (
      <Waiting onRetry={load.retry}>
        <PlaceholderLayout />
      </Waiting>
    );
  }
  return (
    <Page
      title={page?.title || text('matching', 'Matching')}
      subtitle={page?.subTitle}
      action={
        help?.isEnabled && (
          <ButtonV2 size="xs" variant="secondary" onPress={getHelp}>
            {help.ui?.title ?? text('help', 'Help')}
          </ButtonV2>
        )
      }>
      {renderBody()}
    </Page>
  );
}
