import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {useBarBottom} from '@/components/headers/barPlace';
import {List} from '@/components/List';
import type {ListRef} from '@/components/list/types';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Hotel, RoomGroup} from '@/records/hotel';
import {HotelAddress, ReviewDetails, StarRatingComponent} from '@/screens/hotels/list/HotelFacts';
import {HotelFooter} from '@/screens/hotels/rooms/HotelFooter';
import {roomKey} from '@/screens/hotels/rooms/useRoomChoices';
import {RoomsHeading, useRoomRows} from '@/screens/hotels/rooms/useRoomRows';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {clearPendingStay, selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {selectLocale} from '@/store/splash/splashSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import {COVER_HEIGHT, CoverSlide} from './CoverSlide';
import {Description, FacilityCard, HotelLocation} from './HotelSections';
import {NavigationBar} from './NavigationBar';
import {StayCard, StaySheet} from './StayCard';

type Props = {hotel: Hotel};

/** One hotel: its pictures, what it offers, and its rooms for the searched stay. */
export function HotelPage({hotel}: Props) {
  const setting = useAppSelector(state => selectLocale(state)?.seperateRoomsScreen);
  return setting && setting !== '0' && setting !== 'false' ? (
    <WithoutRooms hotel={hotel} />
  ) : (
    <WithRooms hotel={hotel} />
  );
}

/** The rooms have a page of their own. */
function WithoutRooms({hotel}: Props) {
  const go = useGo();
  const hasRooms = useAppSelector(selectHotelBooking).roomApiLoading;
  return (
    <Frame
      hotel={hotel}
      heading={!hasRooms && <NoRooms />}
      isFull={!hasRooms}
      onRoomsPress={() => go('Common', 'HotelRooms')}
    />
  );
}

function NoRooms() {
  const text = useText();
  return (
    <Card
      title={text('fully_booked', 'Fully Booked')}
      subtitle={text('hotel_other_nights', 'Other nights may have a free room.')}
    />
  );
}

function WithRooms({hotel}: Props) {
  const list = useRef<ListRef>(null);
  const barBottom = useBarBottom();
  const {groups, isAsked, isLoading, retry, renderRoom, sheet} = useRoomRows();
  return (
    <>
      <Frame
        hotel={hotel}
        list={list}
        groups={groups}
        renderRoom={renderRoom}
        heading={
          isAsked ? (
            <RoomsHeading isLoading={isLoading} count={groups.length} onRetry={retry} />
          ) : (
            <NoRooms />
          )
        }
        isFull={!isAsked || (!isLoading && groups.length === 0)}
        isLoading={isLoading}
        onRoomsPress={() => list.current?.scrollToIndex({index: 0, viewOffset: barBottom + hp(48)})}
      />
      {sheet}
    </>
  );
}

type FrameProps = Props & {
  list?: React.RefObject<ListRef | null>;
  groups?: RoomGroup[];
  renderRoom?: (group: RoomGroup) => React.ReactNode;
  heading?: React.ReactNode;
  /** No room is free: other nights are the way on. */
  isFull?: boolean;
  /** There are no rooms to go to yet. */
  isLoading?: boolean;
  onRoomsPress: () => void;
};

function Frame({hotel, list, groups = [], renderRoom, ...props}: FrameProps) {
  const {heading, isFull = false, isLoading, onRoomsPress} = props;
  const text = useText();
  const dispatch = useAppDispatch();
  const [isPastCover, setPastCover] = useState(false);
  const [isChangingStay, setChangingStay] = useState(false);
  const changeStay = () => {
    haptic('impactLight');
    // The search of another page may have left a choice of its own.
    dispatch(clearPendingStay());
    setChangingStay(true);
  };
  const booking = useAppSelector(selectHotelBooking);
  const {hotelDetails, firstRoomPrice, firstRoomRetailPrice, firstRoomCurrency} = booking;
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        <List
          ref={list}
          data={groups}
          keyExtractor={roomKey}
          renderItem={({item}) => <View style={styles.side}>{renderRoom?.(item)}</View>}
          recycle={false}
          estimatedItemSize={hp(620)}
          gap={hp(12)}
          onScroll={offset => setPastCover(offset > COVER_HEIGHT - hp(110))}
          contentContainerStyle={styles.end}
          ListHeaderComponent={
            <View>
              <CoverSlide hotel={hotel} />
              <View style={[styles.sections, styles.side]}>
                <View style={styles.name}>
                  <StarRatingComponent stars={hotel.stars} />
                  <CustomText type="H3" accessibilityRole="header" color={colors.TextSelected}>
                    {hotel.name}
                  </CustomText>
                  <ReviewDetails reviews={hotel.reviews} />
                  <HotelAddress mapView address={hotel.address} distance={hotel.distance} />
                </View>
                <StayCard stay={booking} onChange={changeStay} />
                <FacilityCard hotel={hotel} />
                <HotelLocation hotel={hotel} />
                <Description
                  description={hotelDetails?.description ?? hotel.description}
                  amenities={hotel.amenities}
                />
                {heading}
              </View>
            </View>
          }
        />
        <NavigationBar hotel={hotel} isSolid={isPastCover} />
      </View>
      <HotelFooter
        stay={booking}
        price={isFull ? null : firstRoomPrice}
        retailPrice={firstRoomRetailPrice}
        currency={firstRoomCurrency}
        isBusy={isLoading}
        buttonText={
          isFull
            ? text('hotel_choose_other_nights', 'Choose other nights')
            : text('hotel_see_rooms', 'See rooms')
        }
        onButtonPress={() => {
          if (isFull) {
            changeStay();
          } else {
            haptic('impactLight');
            onRoomsPress();
          }
        }}
      />
      <StaySheet isOpen={isChangingStay} onClose={() => setChangingStay(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  side: {paddingHorizontal: wp(16)},
  sections: {gap: hp(12), marginTop: -hp(20), paddingBottom: hp(12)},
  name: {
    gap: hp(6),
    padding: 16,
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  end: {paddingBottom: hp(24)},
});
