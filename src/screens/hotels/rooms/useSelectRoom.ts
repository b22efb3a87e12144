import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {RoomGroup, RoomOption} from '@/records/hotel';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  hotelIdOf,
  selectedRoomOption,
  selectHotelBooking,
  selectProText,
  selectRoom,
  setRoomId,
} from '@/store/hotelBooking/hotelBookingSlice';

const SCREEN = 'Hotel Room Screen';

export const roomEvent = ({id, name}: RoomGroup) => ({
  'Screen Name': SCREEN,
  'Room Id': id,
  'Room Name': name,
});

/** One choice is booked for every room of the stay; the guests are asked for next. */
export function useSelectRoom() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();

  return (group: RoomGroup, booked: RoomOption) => {
    haptic('impactLight');
    dispatch(setRoomId(group.id ?? null));
    dispatch(selectProText(''));
    dispatch(selectRoom(group));
    dispatch(selectedRoomOption(booked));
    const hotel = selectHotelBooking(readState()).selected_item;
    AnalyticService.recordEvent('Selected Room', undefined, {
      ...roomEvent(group),
      'Hotel Id': hotel && hotelIdOf(hotel),
      'Hotel Name': hotel?.name,
    });
    go('Common', 'VerifyGuests', {room: booked, currency: group.currency});
  };
}
