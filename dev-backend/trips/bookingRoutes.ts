import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {balanceOf, savedCardsOf} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {watch} from '@dev-backend/live/watch';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {WRONG_AMOUNT} from '@dev-backend/payments/means';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {quotesOf} from '@dev-backend/payments/quotes';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {distance, isInCountry} from '@dev-backend/town/areas';
import {marketCurrency} from '@dev-backend/town/countries';
import {tilePicture} from '@dev-backend/town/pictures';
import {encodePolyline, wayBetween} from '@dev-backend/town/ways';
import {say, type Words} from '@dev-backend/words';
import {now, type World} from '@dev-backend/world';

import {PaymentCode, PaymentMethod} from '@/constants/payment';
import type {Params, Point} from '@/records/common';
import {rideBook, rideConfirm, rideEstimateAsk, rideRouteGet} from '@/records/routes/rides';
import {isRecord} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {means} from './means';
import {isActiveTrip, type TownTrip, tripStatus, UNDRIVEN} from './tripClock';
import {paidInApp} from './tripDocument';
import {baseFare, bookTrip, nextTripId, tripsIn, tripsOf} from './trips';
import {VEHICLES} from './vehicles';

export const rideBookingRoutes = new Hono<TownEnv>();

const FARE_MINUTES = 10;
/** Of the price as it was asked for: the exact spot may lie so many kilometres beside it. */
const SAME_SPOT = 0.35;
/** Percent that the town takes off every ride. */
const DISCOUNT = 10;

const fares = quotesOf<{pickUp: Point; dropOff: Point}>('rideFares', FARE_MINUTES);
const rides = quotesOf<{
  tripId: number;
  vehicle_id: string;
  pickUp: Point;
  dropOff: Point;
  names: {pickUp: string; dropOff: string};
  total: number;
}>('pricedRides', FARE_MINUTES);

const CODES: Record<string, {off: number; about: Words}> = {
  RIDE5: {off: 5, about: ['QAR 5 off this ride', 'خصم QAR 5 على هذا المشوار']},
};

function pointOf(value: unknown): Point | null {
  const place = isRecord(value) ? value : {};
  const [latitude, longitude] = [readNumber(place.lat), readNumber(place.lng)];
  return latitude !== undefined && longitude !== undefined ? {latitude, longitude} : null;
}

const pairOf = (value: unknown) => {
  const [lat, lng] = readText(value).split(',');
  return pointOf({lat, lng});
};

const GONE = [
  'This price has ended. Please choose your ride again.',
  'انتهى هذا السعر. يرجى اختيار مشوارك من جديد.',
] as const;

serveCustomer(rideBookingRoutes, rideRouteGet, ({fields}, context) => {
  const [from, to] = [pairOf(fields.origin), pairOf(fields.destination)];
  return from && to
    ? {polyline: encodePolyline(wayBetween(from, to), 5)}
    : refuse(context, 400, ['No way leads there.', 'لا يوجد طريق إلى هناك.']);
});

serveCustomer(rideBookingRoutes, rideEstimateAsk, (asked, context) => {
  const {world, fields} = asked;
  const [pickUp, dropOff] = [pointOf(fields.pickup_location), pointOf(fields.dropoff_location)];
  if (!pickUp || !dropOff || !isInCountry(pickUp) || !isInCountry(dropOff)) {
    return refuse(context, 400, ['We do not drive there yet.', 'لا نصل إلى هناك بعد.']);
  }
  const base = baseFare(pickUp, dropOff);
  return {
    estimates: VEHICLES.map(vehicle => {
      const whole = roundToCents(base * vehicle.factor);
      return {
        id: vehicle.id,
        vehicleType: vehicle.id,
        enabled: vehicle.isOffered,
        eta: vehicle.eta,
        imageUrl: tilePicture(asked, vehicle.motif),
        vehicleName: vehicle.name[0],
        vehicleNameAr: vehicle.name[1],
        capacity: vehicle.capacity,
        displayFare: roundToCents(whole * (1 - DISCOUNT / 100)),
        totalFare: whole,
        currency: marketCurrency(asked.market),
      };
    }),
    discount_label: {
      text: say(
        [`${DISCOUNT}% off all rides today`, `خصم ${DISCOUNT}% على كل المشاوير اليوم`],
        asked,
      ),
      bg_color: '#E9F8EF',
      text_color: '#1C7A43',
    },
    fare: {id: fares.add(world, {pickUp, dropOff})},
    pickupPoints: [-1, 0, 1].map(side => ({
      id: `spot-${side}`,
      lat: pickUp.latitude + side * 0.0006,
      lon: pickUp.longitude + Math.abs(side) * 0.0005,
    })),
  };
});

/** A code that is not known is said in words; the ride keeps its price. */
function priceOf(asked: SignedIn, whole: number, code: string) {
  const known = CODES[code.trim().toUpperCase()];
  const total = roundToCents(Math.max(whole - (known?.off ?? 0), 0));
  const message = known
    ? say(known.about, asked)
    : say(['This code is not valid for rides.', 'هذا الرمز غير صالح للمشاوير.'], asked);
  return {total, coupon: Boolean(known), ...(code && {popup_message: message})};
}

serveCustomer(rideBookingRoutes, rideConfirm, (asked, context) => {
  const {world, fields} = asked;
  const fare = fares.find(world, readText(fields.fare_id));
  const vehicle = VEHICLES.find(({id}) => id === readText(fields.vehicle_id));
  const [pickUp, dropOff] = [
    pointOf(fields.final_pickup_location),
    pointOf(fields.final_dropoff_location),
  ];
  const isSameRide =
    fare &&
    pickUp &&
    dropOff &&
    distance(fare.pickUp, pickUp) < SAME_SPOT &&
    distance(fare.dropOff, dropOff) < SAME_SPOT;
  if (!isSameRide || !vehicle?.isOffered) {
    return refuse(context, 400, GONE);
  }
  const whole = baseFare(fare.pickUp, fare.dropOff) * vehicle.factor * (1 - DISCOUNT / 100);
  const {total, ...code} = priceOf(asked, whole, readText(fields.coupon_code));
  const names = {
    pickUp: readText(fields.pickup_address),
    dropOff: readText(fields.drop_off_address),
  };
  const priced = {
    tripId: nextTripId(world),
    vehicle_id: vehicle.id,
    pickUp,
    dropOff,
    names,
    total,
  };
  const cards = savedCardsOf(asked);
  return {
    ...paymentOptionsOf(asked, total),
    // Only the vehicle names it.
    currency: undefined,
    total_amount: total,
    cards: [...cards.data2, ...cards.data],
    fare: {id: rides.add(world, priced)},
    trip: {id: String(priced.tripId)},
    isOnPromoCode: true,
    coupon_suggestions: Object.entries(CODES).map(([name, {about}]) => ({
      code: name,
      message: say(about, asked),
    })),
    ...code,
  };
});

/** What was paid in the app comes back if nobody drives. */
function payBackUndriven(world: World, {id, customer_id}: TownTrip) {
  // By its id: `/state` replaces the record.
  const statusAt = (time: number) => {
    const trip = tripsIn(world)[id];
    return trip && tripStatus(trip, time);
  };
  const stop = watch(world, statusAt, status => {
    const trip = tripsIn(world)[id];
    const paid = trip ? paidInApp(trip) : 0;
    if (paid > 0 && UNDRIVEN.includes(status)) {
      moveWallet(world, customer_id, paid, [`Refund of ride ${id}`, `استرداد المشوار ${id}`]);
    }
    if (!trip || !isActiveTrip(trip, now(world).getTime())) {
      stop();
    }
  });
}

serveCustomer(rideBookingRoutes, rideBook, (asked, context) => {
  const {world, account, fields} = asked;
  const token = readText(fields.fare_id);
  const priced = rides.find(world, token);
  if (!priced || String(priced.tripId) !== readText(fields.ref_trip_id)) {
    return refuse(context, 400, GONE, 'session_expired');
  }
  const payment: Params = isRecord(fields.payment) ? fields.payment : {};
  if (readNumber(payment.amount) !== priced.total) {
    return refuse(context, 400, WRONG_AMOUNT);
  }
  const recipient = isRecord(fields.recipient) ? readText(fields.recipient.displayName) : '';
  const isFirst = tripsOf(world, account.id).length === 0;
  const paying = means(payment);
  const method = readText(payment.method);
  const wallet_share =
    method === PaymentMethod.WALLET_PLUS_CASH ? Math.min(priced.total, balanceOf(asked)) : 0;
  const charged = charge(asked, {
    due: priced.total,
    fields: paying,
    stated:
      paying.payment_type === PaymentCode.WALLET_PLUS_CARD
        ? readNumber(payment.amount_to_pay)
        : undefined,
    title: ['Ride', 'مشوار'],
    result: {name: 'trip_id', id: priced.tripId},
    isDue: () => rides.find(world, token) !== null,
    onPaid() {
      rides.book(world, token);
      const trip = bookTrip(
        world,
        {
          customer_id: account.id,
          pickUp: priced.pickUp,
          dropOff: priced.dropOff,
          names: priced.names,
          fare: priced.total,
          vehicle_id: priced.vehicle_id,
          payment_method: method,
          wallet_share,
          ...(recipient && {recipient}),
        },
        priced.tripId,
      );
      payBackUndriven(world, trip);
    },
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  const reply = payReplyOf(asked, charged);
  return {
    ...reply,
    ...(charged.status === 'paid' && {payment_status: 'success'}),
    trip: {id: String(priced.tripId)},
    first_purchase_rides: isFirst,
  };
});
