import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card, CARD_PADDING} from '@/components/Card';
import {NothingHere} from '@/components/EmptyScreen';
import {ContactModal} from '@/components/feedback/ContactModal';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {RetryRow} from '@/components/RetryRow';
import {colors} from '@/constants/palette';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {FlightBooking} from '@/records/flight';
import type {Id} from '@/records/shape';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {useFlightAlert} from '@/screens/flights/pieces/useFlightAlert';
import {
  getFlightBookingDetailAction,
  getFlightBookingsAction,
} from '@/store/flights/flightRequests';
import {bookingIdOf, resetBookingFlow, selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

import {FlightBookingCard} from './FlightBookingCard';

const event = eventsOf('Flight Bookings');

/** The customer's flights: those to come, then those that are over. */
export default function FlightBookingListScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const tell = useFlightAlert();
  const {send, isBusy} = useSend();
  const [opened, setOpened] = useState<Id>('');
  const care = useRef<ModalizeHandle>(null);
  const bookings = useAppSelector(state => selectFlightsState(state).flightBookings);
  const load = useLoad(signal => dispatch(getFlightBookingsAction({page: 1}, {signal})).unwrap());
  const older = useSend();
  // The page to ask for next; none after an empty one.
  const [nextPage, setNextPage] = useState<number | null>(2);
  if (bookings === null && load.status === 'ready') {
    // A payment has ended under this page, and the list is out of date.
    setNextPage(2);
    load.retry();
  }

  const isOver = ({status = ''}: FlightBooking) => /^(completed|cancelled)$/i.test(status);
  const groups = [
    {
      title: text('flights_upcoming', 'Upcoming flights'),
      entries: bookings?.filter(booking => !isOver(booking)) ?? [],
    },
    {title: text('flights_past', 'Past flights'), entries: bookings?.filter(isOver) ?? []},
  ].filter(({entries}) => entries.length > 0);

  function loadOlder() {
    if (nextPage !== null && load.status === 'ready') {
      void older.send({
        request: () => dispatch(getFlightBookingsAction({page: nextPage})).unwrap(),
        onDone: ({data}) => setNextPage(data.bookings.length > 0 ? nextPage + 1 : null),
        // The next pull asks again.
        onFailed: () => {},
      });
    }
  }

  function handleViewSummary(booking: FlightBooking) {
    const booking_id = bookingIdOf(booking);
    void send({
      request: () => {
        // A second tap sends nothing, so the first card keeps the spinner.
        setOpened(booking_id);
        return dispatch(getFlightBookingDetailAction({booking_id})).unwrap();
      },
      onDone: ({data}) =>
        navigation.navigate('ReviewAndPay', {viewOnly: true, bookingDetail: data}),
      onFailed: (_, failure) => tell(failure),
    });
  }

  function handleSearchNavigation() {
    event('flights_booking_list_search_clicked', {component: 'search_flights_button'});
    dispatch(resetBookingFlow());
    navigation.navigate('HospitalitySearchScreen', {entrySource: 'flight_booking_list'});
  }

  return (
    <>
      <Page
        title={text('flights_my_bookings', 'My bookings')}
        load={bookings ? undefined : load}
        footer={
          bookings?.length ? (
            <PageFooter>
              <ButtonV2 size="medium" icon="search" onPress={handleSearchNavigation}>
                {text('flights_search_flights', 'Search flights')}
              </ButtonV2>
            </PageFooter>
          ) : undefined
        }>
        {groups.length > 0 ? (
          <PageList
            data={groups}
            keyExtractor={({title}) => title}
            ListHeaderComponent={load.status === 'failed' ? <RetryRow {...load} /> : null}
            onEndReached={loadOlder}
            renderItem={({item: {title, entries}}) => (
              <Card title={title}>
                {entries.map((booking, at) => (
                  <View key={bookingIdOf(booking)} style={at > 0 && styles.separated}>
                    <FlightBookingCard
                      booking={booking}
                      isLoadingSummary={isBusy && opened === bookingIdOf(booking)}
                      onViewSummary={handleViewSummary}
                      onContactSupport={
                        booking.support_phone || booking.support_chat_url
                          ? undefined
                          : () => care.current?.open()
                      }
                    />
                  </View>
                ))}
              </Card>
            )}
          />
        ) : (
          <NothingHere
            icon="flight"
            title={text('flights_no_bookings', 'No flights yet')}
            message={text('flights_no_bookings_hint', 'Your tickets are kept here once you book.')}
            action={{
              label: text('flights_search_flights', 'Search flights'),
              onPress: handleSearchNavigation,
            }}
          />
        )}
      </Page>
      <ContactModal modalRef={care} onContactModalClose={() => care.current?.close()} />
    </>
  );
}

const styles = StyleSheet.create({
  /** A strip of the page's ground between two bookings. */
  separated: {
    marginHorizontal: -CARD_PADDING,
    marginTop: hp(4),
    paddingTop: hp(16),
    paddingHorizontal: CARD_PADDING,
    borderTopWidth: hp(8),
    borderTopColor: colors.background,
  },
});
