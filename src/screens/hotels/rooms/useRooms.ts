import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {randomUuid} from '@/device/crypto/uuid';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import {today} from '@/i18n/days';
import type {RoomGroup} from '@/records/hotel';
import type {ReplyOf} from '@/records/route';
import type {hotelRooms} from '@/records/routes/hotels';
import {defaultErrorText} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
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
  const readState = useReadState();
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

  const isPast = () => checkInDate < today();
  const ask = (signal: AbortSignal) =>
    dispatch(RoomsListApi(roomsBody(booking, randomUuid), {signal})).unwrap();
  function show({roomLists, apiToken}: ReplyOf<typeof hotelRooms>) {
    setRooms({of: stay, groups: roomLists});
    showFirstPrice(roomLists[0]);
    dispatch(roomApiToken(apiToken ?? null));
  }

  const fetchRooms = useEffectEvent((signal: AbortSignal) => {
    // Of a list left open overnight. The new stay asks by itself.
    if (isPast()) {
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
    ask(signal).then(
      ifWanted(show),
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

  // An offer ends after a while, and would be refused only once all guests are named.
  useRefreshAfterAbsence(
    async signal => {
      if (isPast()) {
        dispatch(clearPastSearches());
      } else if (!selectHotelBooking(readState()).roomLoading) {
        // Unless the page was covered, and has just asked by itself.
        show(await ask(signal));
      }
    },
    roomApiLoading && rooms?.of === stay,
  );

  return {
    groups: rooms?.of === stay ? rooms.groups : [],
    isLoading: booking.roomLoading || (roomApiLoading && rooms?.of !== stay),
    /** Without it the hotel is only looked at, for it has no free room. */
    isAsked: roomApiLoading,
    retry: () => setAttempt(count => count + 1),
  };
}
