import {act, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {hotelBookingsIn} from '@dev-backend/hotels/booking';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {alert, BOOK, CONFIRMED, openStay, pay, told, world} from '@test/hotelCheckout';
import {onBankPage, type PageView} from '@test/paying';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {newDoubt} from '@/payment/doubts';
import type {Lookup, Payment} from '@/payment/types';
import {hotel} from '@/records/hotel';
import {ApiClient} from '@/services/api/ApiClient';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {useBookingLookup} from './useBookingLookup';

it('does not believe the link of a foreign page while the bookings lack this one', async () => {
  const name = ['Harbour Inn', 'نزل المرفأ'] as const;
  const stay = {hotel_id: 3001, name, start: '2031-03-04', end: '2031-03-06'};
  hotelBookingsIn(world).push({...stay, id: 1, total: 400, customer_id: 102, token: 'older'});
  const {asked} = await openStay();
  await press('Debit card', 'radio');
  pay();
  const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  await act(async () => {
    view.onNavigationStateChange({url: 'https://elsewhere.example/response.php'});
    view.onShouldStartLoadWithRequest({url: 'kelvadi://?transaction_id=70001'});
  });
  await screen.findByText('Checking your payment');
  expect(asked).toEqual([]);
});

it('finds a booking that was paid unseen from the next checkout of the stay', async () => {
  const {asked, openAgain} = await openStay();
  await press('Debit card', 'radio');
  pay();
  await onBankPage('paid');
  faultsIn(world).push({path: 'bookings/hotels', answer: 'none', times: 2});
  openAgain();
  await waitFor(() => expect(faultsIn(world)).toEqual([]));
  pay();

  await told(/earlier payment went through/);
  expect([asked, sentTo(BOOK).length]).toEqual([CONFIRMED, 1]);
});

it('does not take a later booking at another hotel for a payment that was given up', async () => {
  const {asked, openAgain, redraw} = await openStay();
  await press('Debit card', 'radio');
  pay();
  await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  const givenUp = holdAnswer('bookings/hotels');
  redraw(<View />);
  await givenUp.isAnswered();
  await givenUp.release();
  const name = ['Dune Lodge', 'نزل الكثبان'] as const;
  const stay = {hotel_id: 3002, name, start: '2031-03-04', end: '2031-03-06'};
  hotelBookingsIn(world).push({...stay, id: 1, total: 300, customer_id: 102, token: 'other'});
  openAgain();
  pay();

  await press('See my bookings');
  await waitFor(() => expect(asked).toMatchObject([{payload: {params: {screen: 'BookingList'}}}]));
});

it('does not take for its own what another phone has booked since the checkout opened', async () => {
  const {asked} = await openStay();
  await waitFor(() => expect(sentTo('bookings/hotels')).toHaveLength(1));
  const name = ['Dune Lodge', 'نزل الكثبان'] as const;
  const stay = {hotel_id: 3002, name, start: '2031-03-04', end: '2031-03-06'};
  hotelBookingsIn(world).push({...stay, id: 1, total: 300, customer_id: 102, token: 'other'});
  faultsIn(world).push({path: BOOK, answer: 'none'});
  pay();
  await screen.findByText('Checking your payment');
  expect(asked).toEqual([]);
});

it('believes "paid" only from a result page when the page is closed by hand', async () => {
  const {asked} = await openStay();
  await press('Debit card', 'radio');
  pay();
  const {post, first} = await onBankPage('paid');
  await post(first);
  await press(/close/i);
  await told(/not complete yet/);
  expect(asked).toEqual([]);

  await post();
  await press(/close/i);
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
});

it.each([{answer: 'none'}, {answer: 'garbage'}, {status: 500}] as const)(
  'confirms nothing after %j, and pays again only when the customer says so',
  async fault => {
    const {asked} = await openStay();
    faultsIn(world).push({path: BOOK, ...fault});
    pay();
    await screen.findByText('Checking your payment');
    await press('Keep waiting');
    expect(screen.queryByText('Pay again')).toBeNull();
    await press('Pay again');
    await waitFor(() => expect(asked).toEqual(CONFIRMED));
    expect(hotelBookingsIn(world)).toHaveLength(1);
  },
);

it('does not pull back a customer who has left while paying', async () => {
  const {asked, redraw} = await openStay();
  const held = holdAnswer(BOOK);
  pay();
  await held.isAnswered();
  redraw(<View />);
  await held.release();
  expect([asked, alert.mock.calls]).toEqual([[], []]);
});

it('knows a stay that waited since the first try, and what has become of it', async () => {
  const days = {checkInDate: '2031-03-04', checkOutDate: '2031-03-06'};
  const known = {data: {...days, bookingId: 1, bookingStatus: 'CONFIRMED', hotelName: 'Inn'}};
  const answer = (bookingStatus: string) => {
    const data = [{data: {...known.data, bookingId: 2, bookingStatus}}, known];
    ApiClient.defaults.adapter = config =>
      Promise.resolve({status: 200, statusText: '', headers: {}, config, data});
  };
  let lookup: Lookup | undefined;
  const Probe = () => {
    const selected_item = hotel.read({id: 3001, name: 'Inn'})!;
    lookup = useBookingLookup({...useAppSelector(selectHotelBooking), ...days, selected_item});
    return null;
  };
  answer('PENDING');
  renderOnScreen(<Probe />, {customer: 102});
  const clue = await lookup!.clue({} as Payment, await lookup!.before!().now);
  const find = (bookingStatus: string) => {
    answer(bookingStatus);
    return lookup!.find(newDoubt({payer: '', subjects: [], clue}));
  };
  await expect(find('PENDING')).rejects.toThrow('may be the payment');
  expect(await find('CONFIRMED')).toMatchObject({status: 'paid', id: '2'});
  expect(await find('FAILED')).toEqual({status: 'unseen'});
  ApiClient.defaults.adapter = devBackendAdapter;
});
