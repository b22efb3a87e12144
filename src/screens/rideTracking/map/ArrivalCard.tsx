import {TripStatus} from '@/constants/trip';
import {useText} from '@/hooks/useText';
import type {Trip} from '@/records/ride';
import {RideInfo} from '@/screens/rideTracking/cards/RideInfo';
import {useRideStatusLine} from '@/screens/rideTracking/shared/useRideStatusLine';

const TIMED: unknown[] = [TripStatus.ACCEPTED, TripStatus.IN_PROGRESS];

/** When the car will be there, as home's card tells it, how far the trip has come, and in which car. */
export function ArrivalCard({trip: {trip, vehicle}}: {trip: Trip}) {
  const text = useText();
  const {id, status} = trip;
  const line = useRideStatusLine({id: String(id), status: {progress: status, text: undefined}});
  if (!vehicle) {
    // While a driver is looked for, the map tells all there is.
    return null;
  }
  return (
    <RideInfo
      title={TIMED.includes(status) ? (line ?? text('arriving', 'Arriving')) : undefined}
      status={status}
      vehicle={vehicle}
    />
  );
}
