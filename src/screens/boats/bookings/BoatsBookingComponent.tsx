import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import {LoadFailure} from '@/components/LoadStates';
import {RetryRow} from '@/components/RetryRow';
import {SeeAllPill} from '@/components/SectionCardButtons';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {BoatBooking} from '@/records/boat';
import {type Id, isSameId} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getBoatsBookings} from '@/store/boats/boatRequests';
import {selectBoatsState, setLoading, setSelectedBooking} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {BoatDetails} from './BoatDetails';
import {formatBookingInfo} from './formatBookingInfo';

type Props = {
  type: 'incoming' | 'past';
  /** On the landing page two trips are enough, with a way to all. */
  screen?: 'platform' | 'booking';
  /** The trip that was just paid for: its page opens as soon as the list has it. */
  booking_id?: Id | null;
  from?: 'checkout' | null;
};

const FEW = 2;

/** Guests have no trips, and the landing page is open to them. */
export function BoatsBookingComponent(props: Props) {
  const isLogin = useAppSelector(state => state.auth.isLogin);
  return isLogin ? <Bookings {...props} /> : null;
}

function Bookings({type, screen = 'platform', booking_id = null, from = null}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isPresent = usePresence();
  const {upcomingBookings, pastBookings, outdated} = useAppSelector(selectBoatsState);
  const load = useLoad(signal => dispatch(getBoatsBookings({type}, {signal})).unwrap(), type);

  function open(booking: BoatBooking) {
    haptic('impactLight');
    dispatch(setSelectedBooking(booking));
    navigation.navigate('Boats', {screen: 'BookingDetailsScreen'});
  }

  const handedOver = useRef<unknown>(null);
  const handOver = useEffectEvent(() => {
    if (booking_id === null || from !== 'checkout' || handedOver.current === booking_id) {
      return;
    }
    // Once for each trip: a later answer must not open it again.
    handedOver.current = booking_id;
    const booked = load.reply?.list.find(({id}) => isSameId(id, booking_id));
    // A page that has come over the list meanwhile stays in front.
    if (booked && isPresent()) {
      open(booked);
    }
    dispatch(setLoading(false));
  });
  useEffect(() => {
    if (load.status !== 'loading') {
      handOver();
    }
  }, [load.status]);

  function seeAll() {
    haptic('impactLight');
    navigation.navigate('Boats', {screen: 'BoatsBookingsScreen'});
    AnalyticService.recordEvent('See All Bookings', null, {'Screen Name': 'Boats landing Page'});
  }

  const isLanding = screen === 'platform';
  const all = (type === 'incoming' ? upcomingBookings : pastBookings) ?? [];
  const title =
    type === 'past'
      ? text('past_bookings', 'Past Bookings')
      : isLanding
        ? text('my_bookings', 'My Bookings')
        : text('upcoming_bookings', 'Upcoming Bookings');
  const pill = isLanding ? <SeeAllPill of={title} onPress={seeAll} /> : undefined;

  if (all.length > 0) {
    const isOld = !isLanding && (load.status === 'failed' || outdated[type]);
    return (
      <>
        {isOld && <RetryRow failure={load.failure} retry={load.retry} />}
        <Card title={title} end={pill}>
          {(isLanding ? all.slice(0, FEW) : all).map(booking => (
            <BoatDetails
              key={booking.id}
              title={booking.tour.name}
              subtitle={`#${booking.id}`}
              description={formatBookingInfo({
                date: booking.check_in_date,
                time: booking.check_in_time,
                selectedCategory: booking.package,
              })}
              image={booking.tour.image}
              status={booking.status}
              statusColor={booking.status_color}
              onPress={() => open(booking)}
            />
          ))}
        </Card>
      </>
    );
  }
  if (load.status === 'failed') {
    return (
      <Card title={title}>
        <LoadFailure message={load.failure} onRetry={load.retry} />
      </Card>
    );
  }
  if (isLanding && type === 'incoming') {
    return (
      <Card title={title} end={pill}>
        {upcomingBookings === null ? (
          <Bone width="100%" height={wp(72)} radius={wp(16)} />
        ) : (
          <View style={styles.none}>
            <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
              {text('no_upcoming_bookings', 'No upcoming bookings')}
            </CustomText>
            <Pressable accessibilityRole="link" hitSlop={8} onPress={seeAll}>
              <CustomText type="P2_BOLD" color={colors.primary}>
                {text('view_past_bookings', 'View past bookings')}
              </CustomText>
            </Pressable>
          </View>
        )}
      </Card>
    );
  }
  const hasNone = load.status === 'ready' && upcomingBookings?.length === 0;
  return type === 'past' && hasNone ? <NoTrips /> : null;
}

function NoTrips() {
  const go = useGo();
  const placeholder = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.boat_booking,
  );
  return (
    <Card>
      <EmptyScreen
        placeholderObject={placeholder}
        onPrimaryClicked={() => go('Boats', 'BoatsPlatformScreen')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  none: {alignItems: 'center', gap: wp(8), paddingVertical: wp(8)},
});
