import {type RouteProp, useRoute} from '@react-navigation/native';

import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {RootParams} from '@/navigation/params';
import {BookedFlight} from '@/screens/flights/pay/BookedFlight';
import {getFlightBookingDetailAction} from '@/store/flights/flightRequests';
import {useAppDispatch} from '@/store/hooks';

/** One booked flight, opened from elsewhere by its id. */
export default function FlightBookingDetailScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {params} = useRoute<RouteProp<RootParams, 'FlightBookingDetail'>>();
  const booking_id = params.booking.id;
  const load = useLoad(
    signal => dispatch(getFlightBookingDetailAction({booking_id}, {signal})).unwrap(),
    booking_id,
  );
  return (
    <Page title={text('flights_booking_summary', 'Booking summary')} load={load}>
      {({data}) => (
        <PageScroll>
          <BookedFlight booking={data} />
        </PageScroll>
      )}
    </Page>
  );
}
