import {useEffect, useEffectEvent, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {colors} from '@/constants/palette';
import {hasStream, TripStatus} from '@/constants/trip';
import {useIsSeen} from '@/hooks/useIsSeen';
import {DriverInfo} from '@/screens/rideTracking/cards/DriverInfo';
import {FindingRideOverlay} from '@/screens/rideTracking/cards/FindingRideOverlay';
import {MapOverlays} from '@/screens/rideTracking/cards/MapOverlays';
import {PaymentInfo} from '@/screens/rideTracking/cards/PaymentInfo';
import {RideFlow} from '@/screens/rideTracking/cards/RideFlow';
import {ShareTripLink} from '@/screens/rideTracking/rating/ShareTripLink';
import {projectGoSubscriptions} from '@/services/live/projectGoSubscriptions';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectTripOf, setPolyline} from '@/store/rideTracking/rideTrackingSlice';
import {hp, normalize, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {ArrivalCard} from './ArrivalCard';
import {LiveTripMap, type LiveTripMapHandle} from './LiveTripMap';
import {PickupQuestion} from './PickupQuestion';
import {useSendCustomerLocation} from './useSendCustomerLocation';

export const MAP_HEIGHT = Math.round(SCREEN_HEIGHT * 0.4);
/** The panel lies over the map's lower edge. */
const OVERLAP = normalize(24);

const SEARCHING: unknown[] = [TripStatus.REQUESTED, TripStatus.CREATED];
const WAITING: unknown[] = [TripStatus.ACCEPTED, TripStatus.ARRIVED_AT_PICKUP];

type Props = {
  tripId: string;
  /** Something has happened to the trip, or may have: its document is to be asked for. */
  onNews: () => void;
};

/** A trip that is being matched or driven. */
export function RideTracking({tripId, onNews}: Props) {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const {bottom} = useSafeAreaInsets();
  const trip = useAppSelector(state => selectTripOf(state, tripId));
  const customerId = useAppSelector(state => state.auth.userData.id);
  const map = useRef<LiveTripMapHandle>(null);
  const status = trip?.trip.status;
  useSendCustomerLocation({customerId, enabled: WAITING.includes(status)});

  const tellNews = useEffectEvent(onNews);
  const hasRoute = isSeen && hasStream('routeUpdate', status);
  useEffect(() => {
    if (!hasRoute) {
      return undefined;
    }
    const stream = projectGoSubscriptions.routeUpdate(
      tripId,
      ({polyline6}) => {
        dispatch(setPolyline(polyline6));
        tellNews();
      },
      // What happened meanwhile is not told again.
      {onReconnect: () => tellNews()},
    );
    return stream.unsubscribe;
  }, [dispatch, tripId, hasRoute]);

  if (!trip) {
    return null;
  }
  const isSearching = SEARCHING.includes(status);
  return (
    <View style={styles.page}>
      <View style={styles.map}>
        <LiveTripMap ref={map} trip={trip} isSearching={isSearching} covered={OVERLAP} />
        {(isSearching || status === TripStatus.DRIVER_NOT_FOUND) && (
          <FindingRideOverlay hideWave={!isSearching} />
        )}
      </View>
      <View style={styles.panel}>
        {status === TripStatus.IN_PROGRESS && <PickupQuestion />}
        {hasStream('driverUpdate', status) && (
          <MapOverlays.Recenter hideAlert onPress={() => map.current?.handleRecenter()} />
        )}
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={[styles.cards, {paddingBottom: bottom + hp(24)}]}>
          {/* Another driver may be much farther away than the last one. */}
          <ArrivalCard key={trip.driver?.id} trip={trip} />
          {trip.driver && <DriverInfo {...trip.driver} />}
          <RideFlow {...trip.ride} />
          <ShareTripLink />
          <PaymentInfo {...trip.payment} />
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  map: {height: MAP_HEIGHT, backgroundColor: '#ECF1F4'},
  panel: {flex: 1, marginTop: -OVERLAP},
  scroll: {
    borderTopStartRadius: OVERLAP,
    borderTopEndRadius: OVERLAP,
    backgroundColor: colors.background,
  },
  cards: {gap: hp(12), paddingTop: hp(12), paddingHorizontal: wp(16)},
});
