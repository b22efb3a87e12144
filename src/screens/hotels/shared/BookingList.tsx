import {useEffect} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {Card} from '@/components/Card';
import {SeeAllPill} from '@/components/SectionCardButtons';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  PastHotelBookingList,
  UpcomingHotelBookingList,
} from '@/store/hotelBooking/hotelBookingRequests';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {BookingItem} from './BookingItem';

type Props = {
  type: 'INCOMING' | 'PAST';
  onSeeAllClicked?: () => void;
  onlyOne?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The stored stays to come, or those that are over. Without any it draws nothing. */
export function BookingBlock({type, onSeeAllClicked, onlyOne = false, containerStyle}: Props) {
  const text = useText();
  const isUpcoming = type === 'INCOMING';
  const entries = useAppSelector(
    state => selectHotelBooking(state)[isUpcoming ? 'upcomingBookingList' : 'pastBookingList'],
  );
  if (!entries?.length) {
    return null;
  }
  const title = isUpcoming
    ? text('upcoming_trips', 'Upcoming trips')
    : text('where_you_been', 'Where you’ve been');
  return (
    <Card
      title={title}
      end={onSeeAllClicked && <SeeAllPill of={title} onPress={onSeeAllClicked} />}
      style={containerStyle}>
      {entries.slice(0, onlyOne ? 1 : undefined).map(({data}, index) => (
        <BookingItem key={data.bookingId ?? index} item={data} />
      ))}
    </Card>
  );
}

/** The same for a page that has nothing else to do with bookings: it loads its list by itself. */
export function BookingList(props: Props) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isUpcoming = props.type === 'INCOMING';
  useEffect(() => {
    if (isLogin) {
      const load = isUpcoming ? UpcomingHotelBookingList : PastHotelBookingList;
      void dispatch(load(selectHotelBooking(readState()).sessionId));
    }
  }, [dispatch, readState, isLogin, isUpcoming]);
  return <BookingBlock {...props} />;
}
