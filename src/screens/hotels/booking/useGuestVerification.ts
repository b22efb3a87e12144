import {useLayoutEffect, useRef, useState} from 'react';

import {randomUuid} from '@/device/crypto/uuid';
import {showSystemAlert} from '@/device/systemAlert';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {HotelCheck, HotelGuestEntry} from '@/records/hotel';
import {useAppDispatch} from '@/store/hooks';
import {VerifyDetails} from '@/store/hotelBooking/hotelBookingRequests';
import {
  bookStay,
  callRoomApi,
  type HotelBookingState,
} from '@/store/hotelBooking/hotelBookingSlice';

import {isNamed} from './GuestFields';
import {verifyBody} from './verifyBody';

/**
 * Has the stay's price confirmed, and opens the checkout with it. A price that has changed is asked
 * about, each time anew: only one that the customer has accepted is ever handed over.
 */
export function useGuestVerification(
  stay: HotelBookingState,
  currency: string,
  guests: HotelGuestEntry[],
) {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const notice = useNotice();
  const {send, isBusy} = useSend();
  /** A new price without an answer yet. */
  const open = useRef<HotelCheck | null>(null);
  const [newPrice, setNewPrice] = useState<number>();
  // Whoever uncovers the page during a long check may correct a name.
  const latest = useRef(guests);
  useLayoutEffect(() => {
    latest.current = guests;
  });

  function askAboutPrice(check: HotelCheck) {
    const message = text('hotel_price_change_sub_title', 'Price has been changed!');
    const price = check.total_amount;
    showSystemAlert({
      title: text('hotel_price_change_title', 'Price changed'),
      message: price === undefined ? message : `${message}\n${formatCurrency(price, currency)}`,
      buttons: [
        {text: text('continue_to_checkout'), onPress: () => verify(check)},
        {
          text: text('CANCEL', 'Cancel'),
          style: 'cancel',
          onPress: () => {
            dispatch(callRoomApi(true));
            go('Common', 'HotelDetails');
          },
        },
      ],
      cancellable: true,
    });
  }

  function verify(accepted: HotelCheck | null = null) {
    void send({
      request: () => dispatch(VerifyDetails(verifyBody(stay, accepted, randomUuid))).unwrap(),
      onDone(check) {
        open.current = check.price_changed ? check : null;
        if (check.price_changed) {
          setNewPrice(check.total_amount);
          askAboutPrice(check);
          return;
        }
        if (!latest.current.every(isNamed)) {
          return;
        }
        dispatch(bookStay({stay, guests: latest.current}));
        // The check after an acceptance may name no more than its order: the rest then stands as accepted.
        go('Common', 'Checkout', {responseData: {...accepted, ...check}});
      },
      onFailed: message => notice(message, {isDismissible: true}),
    });
  }

  return {
    isBusy,
    newPrice,
    verify: () => {
      if (open.current) {
        askAboutPrice(open.current);
      } else {
        verify();
      }
    },
  };
}
