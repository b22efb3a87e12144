import {RowBoundary} from '@/components/RowBoundary';
import {useGo} from '@/hooks/useGo';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';

import {CurrentBlock} from './Blocks';
import {PastList} from './PastList';
import {RidesItem} from './RidesItem';

export function RideSegment() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const history = useAppSelector(selectRidesHistory);
  const image = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.current_orders?.image,
  );
  const first = useLoad(
    async signal => isSeen && dispatch(ridesHistoryAPI(recentRides(), {signal})).unwrap(),
    isSeen,
  );
  const active = history?.activeTrips ?? [];
  return (
    <PastList
      first={first}
      isLoaded={history !== null}
      current={
        active.length > 0 ? (
          <CurrentBlock title={text('Current_Order', 'Current orders')}>
            {active.map((trip, index) => (
              <RowBoundary key={trip.id ?? index}>
                <RidesItem currentRide item={trip} />
              </RowBoundary>
            ))}
          </CurrentBlock>
        ) : null
      }
      past={history?.completedTrips ?? []}
      renderPast={trip => <RidesItem item={trip} />}
      empty={{
        image,
        title: text('orders_no_rides', 'No rides yet'),
        message: text('orders_no_rides_line', 'Your rides appear here, ready to be booked again.'),
        show_primary_btn: true,
        primary_btn_text: text('orders_book_ride', 'Book a ride'),
      }}
      onStart={() => go('RIDE_NAVIGATOR', 'Ride')}
    />
  );
}
