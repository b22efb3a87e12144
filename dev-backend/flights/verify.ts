import {type Context, Hono} from 'hono';

import {type Asked, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {quotesOf} from '@dev-backend/payments/quotes';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf} from '@dev-backend/world';

import type {Params} from '@/records/common';
import type {flightBooking} from '@/records/flight';
import type {SentBy} from '@/records/route';
import {fareCheck, type paymentCheck} from '@/records/routes/flights';
import {isRecord, type Sent} from '@/records/shape';

import {type ChosenExtra, extrasOf, readExtras} from './extras';
import {fareRulesOf} from './fareRules';
import {canBeFlown, offerOf, priceOf, readFare, waysOf} from './offers';
import {formOf, namesOf, refusalOf} from './passengers';
import {searchOf} from './search';

/** A fare that was checked, for these travellers and days; and what is to be paid with its extras. */
type PricedFlight = {
  search: string;
  index: number;
  fare: string;
  fareAmount: number;
  payment?: {order_id: number; total: number; extras: ChosenExtra[]; passengers: string[]};
};
export const pricedFlights = quotesOf<PricedFlight>('flight', 30);

const ordersIn = recordsOf('flightOrders', () => ({last: 990_100}));

export const flightCheckRoutes = new Hono<TownEnv>();

const SOLD: Words = [
  'This fare has just been sold. Please choose another one.',
  'بيع هذا السعر للتو. يرجى اختيار سعر آخر.',
];
export const ENDED: Words = [
  'This fare has ended. Please search again.',
  'انتهى هذا السعر. يرجى البحث من جديد.',
];

function checkFare(asked: Asked, context: Context<TownEnv>): SentBy<typeof fareCheck> | Response {
  const fare = readFare(readText(asked.fields.token));
  const search = fare && searchOf(fare.code);
  if (!search || fare.isGone) {
    return refuse(context, 400, SOLD);
  }
  const {code, index, kind} = fare;
  const ways = waysOf(search, index);
  if (!canBeFlown(ways, now(asked.world).getTime())) {
    return refuse(context, 400, ENDED);
  }
  const fareAmount = priceOf(search, ways, kind.factor);
  return {
    success: true,
    token: pricedFlights.add(asked.world, {search: code, index, fare: kind.key, fareAmount}),
    data: {flight: offerOf(asked, search, index)},
    passenger_form: formOf(asked),
    extra_services: extrasOf(asked, ways),
  };
}

/** The rows of a bill, which a booking keeps. */
export function linesOf(
  asked: Pick<Asked, 'language'>,
  fareAmount: number,
  extras: ChosenExtra[],
): Pick<Sent<typeof flightBooking>, 'price_lines' | 'extras_lines'> {
  const taxes = Math.round(fareAmount * 0.18);
  const rowsOf = (leg: ChosenExtra['leg']) =>
    extras
      .filter(extra => extra.leg === leg)
      .map(({title, passenger, amount}) => ({
        description: say(title, asked),
        passenger_name: passenger,
        amount,
      }));
  return {
    price_lines: [
      {title: say(['Fare', 'السعر'], asked), amount: fareAmount - taxes},
      {title: say(['Taxes and fees', 'الضرائب والرسوم'], asked), amount: taxes},
    ],
    extras_lines: {departure: rowsOf('departure'), return: rowsOf('return')},
  };
}

function checkPayment(asked: SignedIn, context: Context<TownEnv>): Response {
  const {world, fields} = asked;
  const token = readText(fields.token);
  const priced = pricedFlights.find(world, token);
  const search = priced && searchOf(priced.search);
  if (!search) {
    return refuse(context, 400, ENDED);
  }
  const ways = waysOf(search, priced.index);
  const refusal = refusalOf(world, fields.passengers, search);
  if (refusal) {
    return refuse(context, 400, refusal);
  }
  const contact = isRecord(fields.contact_details) ? fields.contact_details : {};
  if (!readText(contact.email).includes('@') || !readText(contact.phone)) {
    return refuse(context, 400, [
      'We need an email address and a phone number.',
      'نحتاج إلى بريد إلكتروني ورقم هاتف.',
    ]);
  }
  const names = namesOf(fields.passengers);
  const extras = readExtras(fields.extra_services, ways, names);
  if (!extras) {
    return refuse(context, 400, [
      'One of the extras is not sold on this flight.',
      'إحدى الإضافات غير متاحة على هذه الرحلة.',
    ]);
  }
  const total = extras.reduce((sum, {amount}) => sum + amount, priced.fareAmount);
  const orders = ordersIn(world);
  const order_id = priced.payment?.order_id ?? (orders.last += 1);
  priced.payment = {order_id, total, extras, passengers: Object.values(names)};
  const reply: SentBy<typeof paymentCheck> = {
    success: true,
    token,
    data: {
      ...paymentOptionsOf(asked, total),
      currency: 'QAR',
      total_amount: total,
      order_id,
      trip_type: search.back ? 'return' : 'oneway',
      flight: offerOf(asked, search, priced.index),
      fare_rules: fareRulesOf(asked, priced.fare, ways),
      ...linesOf(asked, priced.fareAmount, extras),
    },
  };
  return context.json(reply as object);
}

/** One path checks a fare and, later, the whole booking, for which one has to be signed in. */
serve(flightCheckRoutes, fareCheck, (asked, context) => {
  const {account} = asked;
  const fields = asked.fields as Params;
  if (fields.type !== 'payment') {
    return checkFare({...asked, fields}, context);
  }
  return account
    ? checkPayment({...asked, fields, account}, context)
    : refuse(context, 403, ['Sign in first.', 'سجّل الدخول أولاً.']);
});
