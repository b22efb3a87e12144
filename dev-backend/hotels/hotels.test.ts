import {devBackend} from '@dev-backend/app';
import {balancesIn} from '@dev-backend/checkout/means';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {getWorld} from '@dev-backend/world';

const stay = {
  checkInDate: '2031-03-04',
  checkOutDate: '2031-03-06',
  occupancies: [{numOfRoom: 1, numOfAdults: 2, numOfChildren: 0, childAges: []}],
};
type Rooms = {
  apiToken: string;
  roomLists: {options: {recommendationId?: string; match_hash?: string; price: number}[]}[];
};

async function ask<Reply>(path: string, body: object) {
  const response = await devBackend.request(`/w/hotels/api/bookings/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-102'},
    body: JSON.stringify(body),
  });
  return {status: response.status, reply: (await response.json()) as Reply};
}

it('lists every hotel on one page only, by the chosen order', async () => {
  const pages = await Promise.all(
    [1, 2, 3].map(page =>
      ask<{hotels: {id: number; rate: {total_price: number}}[]; count: number}>('search', {
        ...stay,
        page,
        sort_by: 'price_low_to_high',
      }),
    ),
  );
  const hotels = pages.flatMap(({reply}) => reply.hotels);
  expect(new Set(hotels.map(({id}) => id)).size).toBe(pages[0]?.reply.count);
  const prices = hotels.map(({rate}) => rate.total_price);
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));
});

it('raises the price of one hotel once, and books what was accepted', async () => {
  const {reply: rooms} = await ask<Rooms>('hotels/3004/rooms', stay);
  const option = rooms.roomLists[0]?.options[0];
  const check = {
    hotel_id: 3004,
    token: rooms.apiToken,
    match_hash: option?.match_hash,
    recommendation_id: option?.recommendationId,
    checkIn: stay.checkInDate,
    checkOut: stay.checkOutDate,
  };
  type Check = {price_changed: boolean; prebook_hash?: string; total_amount: number};
  const first = await ask<Check>('hotels/book/verify', check);
  expect(first.reply).toMatchObject({price_changed: true, prebook_hash: 'held-1'});
  expect(first.reply.total_amount).toBeGreaterThan(option?.price ?? Infinity);
  const accepted = {...check, prebook_hash: 'held-1', accepted_price_change: true};
  const second = await ask<Check>('hotels/book/verify', accepted);
  expect(second.reply).toMatchObject({
    price_changed: false,
    total_amount: first.reply.total_amount,
  });
  const otherDays = await ask('hotels/book/verify', {...accepted, checkOut: '2031-03-07'});
  expect(otherDays.status).toBe(400);

  balancesIn(getWorld('hotels'))[102] = 10_000;
  const body = {token: rooms.apiToken, stayPeriod: {start: check.checkIn, end: check.checkOut}};
  await ask('hotels/3004/book', {...body, payment_type: 2, provider: 'OP_QP'});
  const booked = await ask('hotels/3004/book', {...body, rooms: [], payment_type: 3});
  expect(booked.reply).toMatchObject({payment_successful: true});
  expect(pagePaymentsIn(getWorld('hotels'))[0]?.settle()).toBe(false);
  const {reply: bookings} = await ask<{data: {totalRate: number; checkInDate: string}}[]>(
    'hotels',
    {
      type: 'incoming',
    },
  );
  expect(bookings.find(({data}) => data.checkInDate === check.checkIn)?.data.totalRate).toBe(
    first.reply.total_amount,
  );
});
