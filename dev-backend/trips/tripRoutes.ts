import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {money} from '@dev-backend/town/money';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {TripStatus} from '@/constants/trip';
import {tripCancel, tripCancelCheck, tripGet, tripRate, tripTip} from '@/records/routes/rides';

import {means} from './means';
import {isActiveTrip, tripStatus} from './tripClock';
import {hasBegun, paidInApp, tripDocument} from './tripDocument';
import {cancelTrip, tripsOf} from './trips';

export const tripRoutes = new Hono<TownEnv>();

/** Once a driver is on the way. */
const CANCEL_FEE = 5;
const SEARCHING = [TripStatus.REQUESTED, TripStatus.CREATED];

const UNKNOWN = ['This trip does not exist.', 'هذه الرحلة غير موجودة.'] as const;
const TOO_LATE = [
  'This ride can no longer be cancelled.',
  'لم يعد بالإمكان إلغاء هذا المشوار.',
] as const;

const findTrip = ({world, account}: Pick<SignedIn, 'world' | 'account'>, id: unknown) =>
  tripsOf(world, account.id).find(trip => trip.id === readText(id));

serveCustomer(tripRoutes, tripGet, (asked, context) => {
  const trip = findTrip(asked, asked.fields.tripId);
  return trip ? tripDocument(asked, trip) : refuse(context, 404, UNKNOWN);
});

serveCustomer(tripRoutes, tripCancelCheck, (asked, context) => {
  const {world, fields} = asked;
  const trip = findTrip(asked, fields.tripId);
  if (!trip) {
    return refuse(context, 404, UNKNOWN);
  }
  const time = now(world).getTime();
  const status = tripStatus(trip, time);
  const canCancel = isActiveTrip(trip, time) && !hasBegun(status);
  const fee = SEARCHING.includes(status) ? 0 : CANCEL_FEE;
  return {
    canCancel,
    cancellationFee: canCancel ? fee : null,
    ui: {
      title: canCancel
        ? say(['Cancel this ride?', 'إلغاء هذا المشوار؟'], asked)
        : say(['Too late to cancel', 'فات أوان الإلغاء'], asked),
      warning: fee
        ? say(['Your driver is on the way already', 'السائق في طريقه إليك'], asked)
        : say(['No driver has been found yet', 'لم نجد سائقاً بعد'], asked),
      message: fee
        ? say(
            [
              `We keep ${money(asked, CANCEL_FEE)} for the driver's way.`,
              `نحتفظ بمبلغ ${money(asked, CANCEL_FEE)} مقابل طريق السائق.`,
            ],
            asked,
          )
        : say(['You pay nothing.', 'لن تدفع شيئاً.'], asked),
    },
  };
});

serveCustomer(tripRoutes, tripCancel, (asked, context) => {
  const {world, account, fields} = asked;
  const trip = findTrip(asked, fields.trip_id);
  const time = now(world).getTime();
  const status = trip && tripStatus(trip, time);
  if (!trip || !status || !isActiveTrip(trip, time) || hasBegun(status)) {
    return refuse(context, trip ? 400 : 404, trip ? TOO_LATE : UNKNOWN);
  }
  const fee = SEARCHING.includes(status) ? 0 : CANCEL_FEE;
  // What was paid in the app comes back into the wallet, less the fee.
  const back = paidInApp(trip) - fee;
  if (back !== 0) {
    moveWallet(world, account.id, back, [`Ride ${trip.id} cancelled`, `إلغاء المشوار ${trip.id}`]);
  }
  cancelTrip(world, trip);
  if (trip.cancelled) {
    Object.assign(trip.cancelled, {fee, reason_id: readNumber(fields.cancellation_reason_id)});
  }
  return {};
});

serveCustomer(tripRoutes, tripRate, (asked, context) => {
  const trip = findTrip(asked, asked.fields.trip_id);
  if (!trip) {
    return refuse(context, 404, UNKNOWN);
  }
  trip.rating = readNumber(asked.fields.customer_rating);
  return {};
});

serveCustomer(tripRoutes, tripTip, (asked, context) => {
  const {fields} = asked;
  const trip = findTrip(asked, fields.trip_id);
  const tip = readNumber(fields.tip_amount) ?? 0;
  if (!trip || tip <= 0 || trip.tip !== undefined) {
    return refuse(context, 400, ['This tip cannot be paid.', 'لا يمكن دفع هذه الإكرامية.']);
  }
  const {payment_method: method, payment_token: token, card_id} = fields;
  const charged = charge(asked, {
    due: tip,
    fields: means({method, token, card_id}),
    title: ['Tip for your driver', 'إكرامية لسائقك'],
    result: {name: 'trip_id', id: trip.id},
    isDue: () => trip.tip === undefined,
    onPaid() {
      trip.tip = tip;
    },
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  const reply = payReplyOf(asked, charged);
  const isPaid = charged.status === 'paid';
  return {
    data: {
      ...reply,
      ...(isPaid && {payment_status: 'success', message: reply.message_en}),
    },
  };
});
