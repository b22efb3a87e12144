import {Card} from '@/components/Card';
import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {CustomerCareContact} from '@/screens/orders/shared/contact/CustomerCareContact';
import {ProTag} from '@/shop/tags/ProTag';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {ConfirmedBookingDetail} from './ConfirmedBookingDetail';
import {CustomerDetail, PolicyDetails, PricingDetails} from './PaidDetails';
import {RoomDetails} from './RoomDetails';

/** Everything about one hotel booking, as the list has brought it. */
export default function BookingDetailScreen() {
  const text = useText();
  const booking = useAppSelector(state => selectHotelBooking(state).bookingDetail);
  const title = text('Booking', 'Booking');
  if (!booking) {
    // The page was opened by its address: only the list knows the bookings.
    return (
      <Page title={title}>
        <NothingHere
          icon="hotel-bed-line"
          title={title}
          message={text('hotel_no_booking', 'Open the booking from your list.')}
        />
      </Page>
    );
  }
  return (
    <Page title={title} subtitle={inOrder(`${text('ID', 'ID')}-${booking.bookingId}`)}>
      <PageScroll>
        <ConfirmedBookingDetail booking={booking} />
        <RoomDetails booking={booking} />
        {booking.is_pro_vendor && booking.pro_data && (
          <Card>
            <ProTag pro_data={booking.pro_data} />
          </Card>
        )}
        <PricingDetails booking={booking} />
        <CustomerDetail booking={booking} />
        <PolicyDetails booking={booking} />
        <CustomerCareContact />
      </PageScroll>
    </Page>
  );
}
