import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {randomUuid} from '@/device/crypto/uuid';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {today} from '@/i18n/days';
import type {RoomGroup} from '@/records/hotel';
import {defaultErrorText} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {RoomsListApi} from '@/store/hotelBooking/hotelBookingRequests';
import {
  clearPastSearches,
  hotelIdOf,
  roomApiToken,
  selectHotelBooking,
  setFirstRoomCurrency,
  setFirstRoomPrice,
  setFirstRoomRetailPrice,
  setRoomLoading,
  setSearchValue,
} from '@/store/hotelBooking/hotelBookingSlice';

import {roomsBody} from './roomsBody';

/** The price a room starts at: that of its first choice. */
export function firstPriceOf(group: RoomGroup | undefined) {
  const option = group?.options[0];
  const priced = option?.price === undefined ? option?.options[0] : option;
  return {price: priced?.price ?? null, retail: priced?.retail_price ?? null};
}

/**
 * The rooms of the chosen hotel for the searched stay. They are asked for anew whenever their page
 * comes into view or the stay changes; an answer that comes after either is dropped, so that what is
 * shown, priced and booked always belongs together.
 */
export function useRooms() {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const booking = useAppSelector(selectHotelBooking);
  const [rooms, setRooms] = useState<{of: string; groups: RoomGroup[]}>();
  const [attempt, setAttempt] = useState(1);
  const {selected_item: hotel, checkInDate, checkOutDate, occupancies, roomApiLoading} = booking;
  const stay = JSON.stringify([hotel && hotelIdOf(hotel), checkInDate, checkOutDate, occupancies]);
  const asked = isFocused && roomApiLoading && hotel ? `${attempt} ${stay}` : null;

  function showFirstPrice(group?: RoomGroup) {
    const {price, retail} = firstPriceOf(group);
    dispatch(setFirstRoomPrice(price));
    dispatch(setFirstRoomRetailPrice(retail));
    dispatch(setFirstRoomCurrency(group?.currency ?? null));
  }

  const fetchRooms = useEffectEvent((signal: AbortSignal) => {
    // Of a list left open overnight. The new stay asks by itself.
    if (checkInDate < today()) {
      dispatch(clearPastSearches());
      return;
    }
    const ifWanted =
      <Outcome>(settle: (outcome: Outcome) => void) =>
      (outcome: Outcome) => {
        if (!signal.aborted) {
          dispatch(setRoomLoading(false));
          settle(outcome);
        }
      };
    dispatch(setRoomLoading(true));
    dispatch(RoomsListApi(roomsBody(booking, randomUuid), {signal}))
      .unwrap()
      .then(
        ifWanted(({roomLists, apiToken}) => {
          setRooms({of: stay, groups: roomLists});
          showFirstPrice(roomLists[0]);
          dispatch(roomApiToken(apiToken ?? null));
        }),
        ifWanted((error: unknown) => {
          showFirstPrice();
          dispatch(setSearchValue(''));
          notice(replyText(error, defaultErrorText()), {isDismissible: true});
          goBack();
        }),
      );
  });

  useEffect(() => {
    if (asked === null) {
      return undefined;
    }
    const wanted = new AbortController();
    fetchRooms(wanted.signal);
    return () => {
      wanted.abort();
      dispatch(setRoomLoading(false));
    };
  }, [asked, dispatch]);

  return {
    groups: rooms?.of === stay ? rooms.groups : [],
    isLoading: booking.roomLoading || (roomApiLoading && rooms?.of !== stay),
    /** Without it the hotel is only looked at, for it has no free room. */
    isAsked: roomApiLoading,
    retry: () => setAttempt(count => count + 1),
  };
}
