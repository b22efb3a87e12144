import {RowBoundary} from '@/components/RowBoundary';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

import {CurrentBlock} from './Blocks';
import {PastList} from './PastList';
import {RidesItem} from './RidesItem';
import {useRidePages} from './useRidePages';

export function RideSegment() {
  const text = useText();
  const go = useGo();
  const {active, loadMore, ...pages} = useRidePages();
  const image = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.current_orders?.image,
  );
  return (
    <PastList
      {...pages}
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
      renderPast={trip => <RidesItem item={trip} />}
      empty={{
        image,
        title: text('orders_no_rides', 'No rides yet'),
        message: text('orders_no_rides_line', 'Your rides appear here, ready to be booked again.'),
        show_primary_btn: true,
        primary_btn_text: text('orders_book_ride', 'Book a ride'),
      }}
      onStart={() => go('RIDE_NAVIGATOR', 'Ride')}
      onEndReached={loadMore}
    />
  );
}
