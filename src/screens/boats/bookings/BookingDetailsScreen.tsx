import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {CancellationModal} from '@/components/feedback/CancellationModal';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {PaymentCode} from '@/constants/payment';
import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {BoatBooking} from '@/records/boat';
import {CustomerCareContact} from '@/screens/orders/shared/contact/CustomerCareContact';
import {cancelBoatBooking, getBoatsBookings} from '@/store/boats/boatRequests';
import {selectBoatsState} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {BoatDetails} from './BoatDetails';
import {BookingSummary} from './BookingSummary';
import {formatBookingInfo} from './formatBookingInfo';

const ICONS: Partial<Record<number, string>> = {
  [PaymentCode.CARD]: 'bank-card-line',
  [PaymentCode.WALLET_PLUS_CARD]: 'bank-card-line',
  [PaymentCode.WALLET]: 'wallet-line',
  [PaymentCode.CASH]: 'cash-line',
  [PaymentCode.WALLET_PLUS_CASH]: 'cash-line',
  [PaymentCode.APPLE_PAY]: 'phone-line',
  [PaymentCode.WALLET_PLUS_APPLE_PAY]: 'phone-line',
  [PaymentCode.GOOGLE_PAY]: 'phone-line',
  [PaymentCode.WALLET_PLUS_GOOGLE_PAY]: 'phone-line',
};

/** One boat trip, as the list has brought it. */
export default function BookingDetailsScreen() {
  const text = useText();
  const booking = useAppSelector(state => selectBoatsState(state).selectedBooking);
  const navigation = useNavigation();
  if (!booking) {
    // The page was opened by its address: only the list knows the trips.
    return (
      <Page title={text('boat_booking', 'Boat Booking')}>
        <NothingHere
          icon="calendar-line"
          title={text('boat_not_open', 'Open the trip from your list')}
          action={{
            label: text('my_bookings', 'My Bookings'),
            onPress: () => navigation.navigate('Boats', {screen: 'BoatsBookingsScreen'}),
          }}
        />
      </Page>
    );
  }
  return (
    <Page title={`#${booking.id}`}>
      <PageScroll>
        <Card>
          <BoatDetails
            title={booking.tour.name}
            subtitle={booking.tour.address}
            description={formatBookingInfo({
              date: booking.check_in_date,
              time: booking.check_in_time,
              selectedCategory: booking.package,
            })}
            image={booking.tour.image}
          />
        </Card>
        <BookingSummary
          title={text('booking_summary', 'Booking Summary')}
          boatName={booking.tour.name}
          boatPrice={booking.base_price}
          boatCurrency={booking.currency}
          addonsList={booking.addons}
          totalPrice={booking.price}
          status={booking.status}
          statusColor={booking.status_color}
        />
        {booking.comments ? (
          <Card title={text('Comments', 'Comments')}>
            <CustomText type="P2" color={colors.TextUnselected}>
              {booking.comments}
            </CustomText>
          </Card>
        ) : null}
        {booking.payment_mode ? (
          <Card>
            <OptionRow
              icon={ICONS[booking.payment_type ?? 0]}
              title={text('Payment_in_track', 'Payment')}
              subtitle={booking.payment_mode}
            />
          </Card>
        ) : null}
        <CustomerCareContact />
        {booking.canCancel && <CancelTrip booking={booking} />}
      </PageScroll>
    </Page>
  );
}

function CancelTrip({booking}: {booking: BoatBooking}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const notice = useNotice();
  const {send, isBusy} = useSend();
  const [isAsking, setAsking] = useState(false);
  const refresh = () => void dispatch(getBoatsBookings({type: 'incoming'}));
  const answer = (isOpen: boolean) => {
    haptic('impactLight');
    setAsking(isOpen);
  };
  return (
    <>
      <Card>
        <ButtonV2 variant="secondary" size="medium" onPress={() => answer(true)}>
          {text('cancel_booking', 'Cancel Booking')}
        </ButtonV2>
      </Card>
      <CancellationModal
        visible={isAsking}
        title={booking.cancelButtonTitle}
        description={booking.cancelBookingDesc}
        submitText={text('yes', 'Yes')}
        closeText={text('no', 'No')}
        isLoading={isBusy}
        onClose={() => answer(false)}
        onSubmit={() =>
          void send({
            request: () => dispatch(cancelBoatBooking({id: booking.id})).unwrap(),
            keep: refresh,
            onFailed(message) {
              notice(message);
              // A request without an answer may have gone through.
              refresh();
            },
            onDone() {
              setAsking(false);
              navigation.goBack();
            },
          })
        }
      />
    </>
  );
}
