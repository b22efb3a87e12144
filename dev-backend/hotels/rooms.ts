import {Hono} from 'hono';

import {type Asked, readText, type TownEnv} from '@dev-backend/asked';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {quotesOf} from '@dev-backend/payments/quotes';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {roomGroup} from '@/records/hotel';
import {hotelRooms, hotelVerify} from '@/records/routes/hotels';
import type {Sent} from '@/records/shape';

import {hotelQuotesIn} from './booking';
import {cancellationRules} from './cancellationRules';
import {findHotel, type TownHotel} from './hotels';
import {priceOf, readStay, type Stay} from './stay';

export const hotelRoomRoutes = new Hono<TownEnv>();

type Group = Sent<typeof roomGroup>;

/** What was priced: every choice of one hotel, for one stay. */
type PricedRooms = {
  hotel_id: number;
  stay: Stay;
  choices: Record<string, {price: number; room: Words; board: Words; refundable: boolean}>;
};
const pricedRooms = quotesOf<PricedRooms>('hotelRooms', 30);

type Kind = {name: Words; motif: string; beds: [count: number, type: Words]; factor: number};

const DOUBLE: Words = ['double bed', 'سرير مزدوج'];
const SINGLE: Words = ['single beds', 'سرير مفرد'];
const KING: Words = ['king-size bed', 'سرير كبير'];
const DOUBLES: Words = ['double beds', 'سرير مزدوج'];

const KINDS: [Kind, ...Kind[]] = [
  {name: ['Standard Room', 'غرفة عادية'], motif: '🛏️ 🪟', beds: [1, DOUBLE], factor: 1},
  {name: ['Twin Room', 'غرفة بسريرين'], motif: '🛏️ 🧸', beds: [2, SINGLE], factor: 1.05},
  {name: ['Sea View Room', 'غرفة مطلة على البحر'], motif: '🛏️ 🌊', beds: [1, KING], factor: 1.3},
  {name: ['Family Suite', 'جناح عائلي'], motif: '🛋️ 🛏️', beds: [2, DOUBLES], factor: 1.7},
];
/** One hotel offers as many rooms as a long list can bear. */
const HOTEL_OF_MANY_ROOMS = 3005;
const MANY = 40;

const ROOM_ONLY: Words = ['Room only', 'الغرفة فقط'];
const BREAKFAST: Words = ['Breakfast included', 'يشمل الفطور'];
const HALF_BOARD: Words = ['Half board', 'نصف إقامة'];

/** For each guest, a night. */
const MEALS = {breakfast: 45, halfBoard: 110};

function groupsOf(asked: Asked, hotel: TownHotel, stay: Stay) {
  const base = priceOf(hotel, stay);
  const guests = stay.rooms.reduce((sum, {adults, children}) => sum + adults + children, 0);
  const choices: PricedRooms['choices'] = {};
  const count = hotel.id === HOTEL_OF_MANY_ROOMS ? MANY : KINDS.length;

  const groups = Array.from({length: count}, (_, index): Group => {
    const kind = KINDS[index % KINDS.length] ?? KINDS[0];
    const floor = Math.floor(index / KINDS.length) + 1;
    const room: Words =
      count > KINDS.length
        ? [`${kind.name[0]}, floor ${floor}`, `${kind.name[1]}، الطابق ${floor}`]
        : kind.name;
    const price = Math.round(base * kind.factor * (1 + (floor - 1) * 0.02));

    const choice = (key: string, board: Words, total: number, refundable: boolean) => {
      const id = `${hotel.id}-${index}-${key}`;
      choices[id] = {price: total, room, board, refundable};
      return {
        title: say(board, asked),
        price: total,
        retail_price: Math.round(total / (1 - hotel.discount / 100)),
        refundable,
        labels: [refundable ? 'Refundable' : 'Non Refundable'],
        tags:
          hotel.discount > 0
            ? [
                {
                  text: say([`${hotel.discount}% off`, `خصم ${hotel.discount}%`], asked),
                  bg_color: '#F1E7FD',
                  text_color: '#5A10A8',
                },
              ]
            : [],
        cancellationPolicies: stay.rooms.map(() => ({
          rules: cancellationRules(stay, total, refundable),
        })),
        ...(hotel.provider
          ? {book_hash: `book-${id}`, match_hash: id}
          : {recommendationId: id, rateId: stay.rooms.map((_room, at) => `rate-${id}-${at + 1}`)}),
      };
    };

    const withBreakfast = price + MEALS.breakfast * guests * stay.nights;
    const withDinner = price + MEALS.halfBoard * guests * stay.nights;
    // A suite is chosen first, and its meals after that.
    const isSuite = index % KINDS.length === 3;
    const meals = [
      {...choice('breakfast', BREAKFAST, withBreakfast, true), addon_price: 0},
      {
        ...choice('half', HALF_BOARD, withDinner, true),
        addon_price: withDinner - withBreakfast,
      },
    ];
    return {
      id: index + 1,
      name: say(room, asked),
      currency: 'QAR',
      images: [0, 1, 2].map(view => ({
        full_size: scenePicture(asked, 'cover', kind.motif, hotel.id + index + view * 5),
      })),
      beds: [{count: kind.beds[0], type: say(kind.beds[1], asked)}],
      options: isSuite
        ? [{title: say(['With meals', 'مع الوجبات'], asked), refundable: true, options: meals}]
        : [
            choice('plain', ROOM_ONLY, price, false),
            choice('breakfast', BREAKFAST, withBreakfast, true),
          ],
    };
  });
  return {groups, choices};
}

serve(hotelRoomRoutes, hotelRooms, (asked, context) => {
  const hotel = findHotel(asked.fields.hotel_id);
  const stay = readStay(asked.fields);
  if (!hotel || !stay || hotel.isSoldOut) {
    return refuse(context, 400, [
      'No rooms are left for these days.',
      'لم تبقَ غرف متاحة في هذه الأيام.',
    ]);
  }
  const {groups, choices} = groupsOf(asked, hotel, stay);
  return {
    apiToken: pricedRooms.add(asked.world, {hotel_id: hotel.id, stay, choices}),
    roomLists: groups,
  };
});

const HOTEL_OF_NEW_PRICES = 3004;

/** How often a price rises between the rooms and the booking. */
const changesOf = (hotelId: number, {rooms}: Stay) =>
  hotelId === HOTEL_OF_NEW_PRICES ? (rooms.length >= 3 ? 2 : 1) : 0;

serveCustomer(hotelRoomRoutes, hotelVerify, (asked, context) => {
  const {world, fields} = asked;
  const token = readText(fields.token);
  const priced = pricedRooms.find(world, token);
  const chosen = priced?.choices[readText(fields.recommendation_id) || readText(fields.match_hash)];
  const hotel = findHotel(fields.hotel_id);
  const isThisStay =
    priced?.hotel_id === hotel?.id &&
    priced?.stay.checkIn === readText(fields.checkIn) &&
    priced?.stay.checkOut === readText(fields.checkOut);
  if (!priced || !chosen || !hotel || !isThisStay) {
    return refuse(context, 400, [
      'This offer has ended. Please choose a room again.',
      'انتهى هذا العرض. يرجى اختيار غرفة من جديد.',
    ]);
  }
  const accepted =
    fields.accepted_price_change === true
      ? Number(readText(fields.prebook_hash).replace('held-', '')) || 0
      : 0;
  const hasChanged = accepted < changesOf(hotel.id, priced.stay);
  const rise = 1 + (accepted + Number(hasChanged)) * 0.06;
  const total = Math.round(chosen.price * rise);
  hotelQuotesIn(world)[token] = {
    hotel_id: hotel.id,
    name: hotel.name,
    total,
    stay: priced.stay,
    room: chosen.room,
    board: chosen.board,
    refundable: chosen.refundable,
  };
  return {
    ...paymentOptionsOf(asked, total),
    currency: 'QAR',
    price_changed: hasChanged,
    ...(hasChanged && {prebook_hash: `held-${accepted + 1}`}),
  };
});
