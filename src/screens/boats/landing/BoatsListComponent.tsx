import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {Boat} from '@/records/boat';
import {BoatsBookingComponent} from '@/screens/boats/bookings/BoatsBookingComponent';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {getBoatsList} from '@/store/boats/boatRequests';
import {selectBoatsState, setSelectedBoat} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {BOAT_CARD_HEIGHT, BoatsListItem} from './BoatsListItem';

/** Two columns of boats on a white panel, between their picture and the customer's own trips. */
export function BoatsListComponent({scrollOffset}: {scrollOffset: SharedValue<number>}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const boats = useAppSelector(state => selectBoatsState(state).boatsList);
  const load = useLoad(signal => dispatch(getBoatsList(undefined, {signal})).unwrap());
  const isEmpty = boats.length === 0;

  function open(boat: Boat) {
    haptic('impactLight');
    dispatch(setSelectedBoat(boat));
    navigation.navigate('Boats', {screen: 'BoatsDetailScreen'});
    dispatch(
      recordFlowStep('Selected boat', {
        'Screen Name': 'Boats landing Page',
        id: boat.id,
        Name: boat.title,
        Price: boat.price,
      }),
    );
  }
  return (
    <List
      data={boats}
      numColumns={2}
      keyExtractor={({slug}) => slug}
      renderItem={({item}) => <BoatsListItem item={item} onPress={() => open(item)} />}
      estimatedItemSize={BOAT_CARD_HEIGHT}
      gap={wp(12)}
      bounces={false}
      scrollOffset={scrollOffset}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.head}>
          <Header />
          <CustomText type="H4" accessibilityRole="header" style={styles.heading}>
            {text('our_boats', 'Our Boats')}
          </CustomText>
          {isEmpty && load.status === 'failed' && (
            <LoadFailure message={load.failure} onRetry={load.retry} />
          )}
          {isEmpty && load.status === 'loading' && <BoatsListItemSkeleton />}
          {isEmpty && load.status === 'ready' && (
            <CustomText
              type="P2"
              textAlign="center"
              color={colors.TextUnselected}
              style={styles.none}>
              {text('boat_none', 'No boats at the moment')}
            </CustomText>
          )}
        </View>
      }
      ListFooterComponent={
        <View style={styles.foot}>
          <BoatsBookingComponent type="incoming" />
        </View>
      }
    />
  );
}

function Header() {
  const text = useText();
  const picture = useAppSelector(state => state.splash.splashData.boat_landing_header_img);
  return (
    <View style={styles.header}>
      <Picture priority="high" source={picture} style={styles.cover} />
      <Gradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']} style={styles.words}>
        <CustomText type="H2" accessibilityRole="header" color={colors.white}>
          {text('boat_booking_header', 'Boat Booking')}
        </CustomText>
        <CustomText type="P2" color={colors.white}>
          {text(
            'boat_booking_description',
            'Start by selecting your package to check for availability or select',
          )}
        </CustomText>
      </Gradient>
    </View>
  );
}

const BoatsListItemSkeleton = () => (
  <View style={styles.bones}>
    {Array.from({length: 4}, (_, index) => (
      <View key={index} style={styles.bone}>
        <Bone width="100%" height={BOAT_CARD_HEIGHT} radius={normalize(24)} />
      </View>
    ))}
  </View>
);

const SIDE = wp(16);

const styles = StyleSheet.create({
  content: {paddingHorizontal: SIDE, paddingBottom: hp(32)},
  head: {marginHorizontal: -SIDE, paddingBottom: hp(12)},
  header: {height: wp(240), backgroundColor: colors.border},
  cover: {width: '100%', height: '100%'},
  words: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    gap: hp(4),
    paddingTop: hp(40),
    paddingBottom: hp(36),
    paddingHorizontal: SIDE,
  },
  heading: {
    marginTop: -hp(24),
    paddingTop: hp(20),
    paddingHorizontal: SIDE,
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.background,
  },
  bones: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(12), padding: SIDE},
  none: {padding: SIDE},
  bone: {flexGrow: 1, flexBasis: '45%'},
  foot: {paddingTop: hp(16)},
});
