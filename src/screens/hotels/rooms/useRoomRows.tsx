import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {Waiting} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {RoomGroup} from '@/records/hotel';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import {HotelRooms} from './HotelRooms';
import {RoomDetailsSheet} from './RoomDetailsSheet';
import {useRoomChoices} from './useRoomChoices';
import {useRooms} from './useRooms';
import {roomEvent, useSelectRoom} from './useSelectRoom';
import {useStayWords} from './useStayWords';

/**
 * The rooms as rows of the list that a page is made of: a hotel may have forty, and each is drawn
 * only when it comes into sight.
 */
export function useRoomRows() {
  const rooms = useRooms();
  const choiceOf = useRoomChoices(rooms.groups);
  const selectRoom = useSelectRoom();
  const note = useStayWords().noteOf(useAppSelector(selectHotelBooking));
  const [tapped, setTapped] = useState<{group: RoomGroup; index: number} | null>(null);
  const isTapped = ({id, name}: RoomGroup) =>
    id === tapped?.group.id && name === tapped?.group.name;
  // Rooms that come anew have new offers, and the open details show them. Two rooms may be named alike.
  const shown =
    rooms.groups.find((group, index) => index === tapped?.index && isTapped(group)) ??
    rooms.groups.find(isTapped) ??
    null;
  if (tapped !== null && !shown) {
    // Another stay has begun: its rooms must not open by themselves.
    setTapped(null);
  }

  function select(group: RoomGroup) {
    const {booked} = choiceOf(group);
    setTapped(null);
    if (booked) {
      selectRoom(group, booked);
    }
  }
  function showDetails(group: RoomGroup) {
    haptic('impactLight');
    AnalyticService.recordEvent('Clicked on Room Details', undefined, roomEvent(group));
    setTapped({group, index: rooms.groups.indexOf(group)});
  }

  return {
    ...rooms,
    groups: rooms.isLoading ? [] : rooms.groups,
    renderRoom: (group: RoomGroup) => (
      <HotelRooms
        item={group}
        choice={choiceOf(group)}
        note={note}
        onDetailPressed={() => showDetails(group)}
        onSelect={() => select(group)}
      />
    ),
    sheet: (
      <RoomDetailsSheet
        group={shown}
        choiceOf={choiceOf}
        note={note}
        onClose={() => setTapped(null)}
        onSelect={select}
      />
    ),
  };
}

type HeadingProps = {isLoading: boolean; count: number; onRetry: () => void};

/** Stands above the rooms: how many there are, or bones while they are being asked for. */
export function RoomsHeading({isLoading, count, onRetry}: HeadingProps) {
  const text = useText();
  return isLoading ? (
    <Waiting onRetry={onRetry}>
      <HotelSkeleton />
    </Waiting>
  ) : (
    <CustomText
      type="H4"
      textAlign="center"
      accessibilityRole="header"
      color={colors.TextSelected}
      style={styles.heading}>
      {(count === 2 && text('hotel_two_room_options', '')) ||
        `${count} ${text('room_options', 'Room Options')}`}
    </CustomText>
  );
}

const HotelSkeleton = () => (
  <View testID="hotel_skeleton" style={styles.skeleton}>
    <Bone width="100%" height={hp(300)} radius={normalize(24)} />
    <Bone width="100%" height={hp(300)} radius={normalize(24)} />
  </View>
);

const styles = StyleSheet.create({
  heading: {marginVertical: hp(4)},
  skeleton: {gap: wp(12)},
});
