import {useRef, useState} from 'react';

import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {randomUuid} from '@/device/crypto/uuid';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {TRAVEL_RULES} from '@/payment/hostRules';
import {offerOfBooking} from '@/payment/offers';
import {usePayment} from '@/payment/usePayment';
import {useShowPaid} from '@/payment/useShowPaid';
import {paymentFields, replyOfBooking} from '@/payment/wire';
import type {PaymentOptions} from '@/records/payment';
import AnalyticService from '@/services/analytics/AnalyticService';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  HotelBookingPlaceOrder,
  UpcomingHotelBookingList,
} from '@/store/hotelBooking/hotelBookingRequests';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {hotelBookingBody} from './hotelBookingBody';
import {useBookingLookup} from './useBookingLookup';
import {useContactForm} from './useContactForm';

export function useHotelCheckout(options: PaymentOptions, total: number) {
  const dispatch = useAppDispatch();
  const go = useGo();
  // Another hotel may be opened over this page: what it shows is what it pays for.
  const [booking] = useState(useAppSelector(selectHotelBooking));
  const currency = useAppSelector(state =>
    currencyOf(state, options.currency, booking.selectedRoom?.currency),
  );
  const notice = useNotice();
  const form = useContactForm();
  const lookup = useBookingLookup(booking);
  const showPaid = useShowPaid();
  const isFirstPurchase = useRef(false);

  const payment = usePayment({
    offer: offerOfBooking(options),
    bill: () => ({total}),
    currency,
    rules: TRAVEL_RULES,
    check: form.ensureContact,
    lookup,
    async send(paying) {
      const fields = {...paymentFields(paying, options.order_id), location_id: undefined};
      const body = hotelBookingBody(booking, form.contact, fields, randomUuid);
      const reply = await dispatch(HotelBookingPlaceOrder(body)).unwrap();
      isFirstPurchase.current = reply.first_purchase_hotels;
      return replyOfBooking(reply);
    },
    onPaid(_, by) {
      const {earlier, message} = by;
      // Home, which is still open below, shows the next stay.
      void dispatch(UpcomingHotelBookingList(booking.sessionId));
      if (isFirstPurchase.current) {
        AnalyticService.recordEvent(
          'first-purchase-hotels',
          ATTRIBUTION_TOKENS.firstPurchaseHotels,
        );
      }
      showPaid(() => {
        go('Common', 'HotelBookingConfirmed');
        if (earlier && message) {
          notice(message);
        }
      }, by);
    },
  });

  function onButtonPress() {
    const {contact} = form;
    AnalyticService.recordEvent('Clicked Pay', undefined, {
      'Screen Name': 'Checkout',
      Amount: total,
      'booked email': contact.email,
      'booked name': contact.name,
      'booked surName': contact.surName,
      'booked Customer_mobile': contact.Customer_mobile,
      'booked country': form.country,
      'booked title': contact.title,
    });
    void payment.pay();
  }

  return {booking, form, payment, onButtonPress};
}
