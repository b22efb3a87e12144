import {Sideways} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {Fragment} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Card} from '@/components/Card';
import {Carousel} from '@/components/Carousel';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {Icon} from '@/components/Icon';
import Loader from '@/components/Loader';
import {LoadFailure} from '@/components/LoadStates';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {RideParams} from '@/navigation/verticalParams';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroGoConfigAction, myAddressesAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {shortcuts} from './home/shortcuts';
import {useCurrentPlace} from './home/useCurrentPlace';
import {useRideAgain} from './home/useRideAgain';
import {useTripUnderWay} from './home/useTripUnderWay';
import {VEHICLE_TILE, VehicleTile} from './home/VehicleTile';
import {GoHomeAddress} from './places/GoHomeAddress';
import {PlaceLine, PlaceRow} from './places/PlaceRow';
import {RideBannerCard} from './RideBannerCard';
import {PlaceBones} from './search/PlaceBones';

type Props = {route: {params?: object}};

/** The first page of the rides: where to, and in what. */
export default function RideHomePage({route: {params}}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<RideParams>>();
  const leave = useGoBack();
  const top = useBarTop();
  const {goBanners, savedAddresses} = useAppSelector(selectRideBooking);
  useCurrentPlace();
  useTripUnderWay();
  const isOpeningTrip = useRideAgain(params);

  const offers = useLoad(signal => dispatch(movaroGoConfigAction(undefined, {signal})).unwrap());
  const saved = useLoad(signal => dispatch(myAddressesAPI(undefined, {signal})).unwrap());
  const {banners = [], vehicles = []} = goBanners ?? {};
  const hasPlaces = saved.status === 'ready' || savedAddresses.length > 0;
  const isWaiting = offers.status === 'loading' && !goBanners;

  return (
    <View style={styles.page}>
      <FocusedStatusBar backgroundColor="transparent" barStyle="light-content" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Gradient
          colors={[colors.primary, colors.DeepPurple]}
          style={[styles.band, {paddingTop: top}]}>
          <View style={styles.bar}>
            <CircleButtonV2
              variant="default"
              iconName="close-line"
              accessibilityLabel={text('close', 'Close')}
              onPress={leave}
            />
            <PageHeading type="H3" color={colors.white}>
              {text('ride_title', 'Rides')}
            </PageHeading>
          </View>
          <Pressable
            accessibilityRole="button"
            onPress={() => {
              haptic('impactLight');
              navigation.navigate('RIDE_Home');
            }}
            style={[styles.search, shadows.floating]}>
            <Icon name="search-line" size={wp(20)} color={colors.primary} />
            <CustomText type="P1_MEDIUM" color={colors.TextUnselected}>
              {text('default_drop_location', 'Where to?')}
            </CustomText>
          </Pressable>
        </Gradient>

        <Card style={styles.places}>
          {hasPlaces ? (
            shortcuts(savedAddresses, text).map((item, index) => (
              <Fragment key={item.id ?? item.label_type}>
                {index > 0 && <PlaceLine />}
                <GoHomeAddress item={item} />
              </Fragment>
            ))
          ) : saved.status === 'loading' ? (
            <PlaceBones />
          ) : (
            <PlaceRow
              icon="restart-line"
              title={text('ride_places_failed', 'Your saved places did not load')}
              below={text('retry', 'Try again')}
              onPress={saved.retry}
            />
          )}
        </Card>

        {banners.length > 0 && (
          <Carousel
            data={banners}
            itemSize={wp(343)}
            gap={wp(12)}
            inset={wp(16)}
            style={styles.banners}
            renderItem={({item}) => (
              <RideBannerCard
                banner={item}
                onPress={() => navigation.navigate('RIDE_Home', {bannerSelected: item})}
              />
            )}
          />
        )}

        {offers.status === 'failed' && !goBanners ? (
          <LoadFailure
            message={offers.failure}
            onRetry={() => {
              offers.retry();
              if (saved.status === 'failed') {
                saved.retry();
              }
            }}
          />
        ) : (
          <Sideways contentContainerStyle={styles.vehicles}>
            {isWaiting
              ? [0, 1, 2].map(place => <Bone key={place} {...VEHICLE_TILE} />)
              : vehicles.map(vehicle => (
                  <VehicleTile
                    key={vehicle.vehicleType ?? vehicle.vehicleName}
                    vehicle={vehicle}
                    onPress={() => navigation.navigate('RIDE_Home', {rideSelected: vehicle})}
                  />
                ))}
          </Sideways>
        )}
      </ScrollView>
      {isOpeningTrip && <Loader />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  content: {gap: hp(16), paddingBottom: hp(32)},
  band: {
    justifyContent: 'space-between',
    minHeight: hp(196),
    paddingHorizontal: wp(16),
    paddingBottom: hp(24),
    borderBottomStartRadius: wp(32),
    borderBottomEndRadius: wp(32),
    overflow: 'hidden',
  },
  bar: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    height: hp(48),
    paddingHorizontal: wp(16),
    borderRadius: 99,
    backgroundColor: colors.white,
  },
  places: {gap: 0, marginHorizontal: wp(16), paddingVertical: hp(6)},
  banners: {width: SCREEN_WIDTH},
  vehicles: {gap: wp(12), paddingHorizontal: wp(16), paddingTop: VEHICLE_TILE.height / 8},
});
