import {StyleSheet} from 'react-native';

import {EmptyScreen, NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {RetryRow} from '@/components/RetryRow';
import {colors} from '@/constants/palette';
import {useLoad} from '@/hooks/useLoad';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {BookingBlock} from '@/screens/hotels/shared/BookingList';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  PastHotelBookingList,
  UpcomingHotelBookingList,
} from '@/store/hotelBooking/hotelBookingRequests';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {useHotelBack} from './useHotelBack';

const BLOCKS = ['INCOMING', 'PAST'] as const;

/** The customer's hotel bookings: what was shown last stays until the lists have come again. */
export default function BookingListScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const goBack = useHotelBack();
  const gate = useSignInGate();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {upcomingBookingList, pastBookingList, loadingUpComing} =
    useAppSelector(selectHotelBooking);
  const empty = useAppSelector(state => state.splash.splashData.empty_placeholders?.hotel_booking);
  const session = () => selectHotelBooking(readState()).sessionId;
  const load = useLoad(async signal => {
    if (isLogin) {
      const lists = [
        dispatch(UpcomingHotelBookingList(session(), {signal})),
        dispatch(PastHotelBookingList(session(), {signal})),
      ];
      // One that fails leaves the other its time to come.
      await Promise.all(lists);
      await Promise.all(lists.map(list => list.unwrap()));
    }
  }, isLogin);
  const hasBookings = Boolean(upcomingBookingList?.length || pastBookingList?.length);

  return (
    <Page
      title={text('navbar_hotel_booking', 'Bookings')}
      onBack={goBack}
      load={hasBookings ? undefined : load}>
      {hasBookings ? (
        <PageList
          data={BLOCKS}
          keyExtractor={type => type}
          renderItem={({item}) => <BookingBlock type={item} />}
          ListHeaderComponent={load.status === 'failed' ? <RetryRow {...load} /> : null}
          refreshing={loadingUpComing}
          onRefresh={load.retry}
        />
      ) : !isLogin ? (
        <NothingHere
          icon="hotel-bed-line"
          title={text('hotel_bookings_sign_in', 'Sign in to see your bookings')}
          action={{label: text('LOGIN', 'Login'), onPress: () => gate()}}
        />
      ) : (
        <EmptyScreen
          icon="hotel-bed-line"
          placeholderObject={empty}
          containerStyle={styles.empty}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({empty: {backgroundColor: colors.background}});
