import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {moveWallet} from '@dev-backend/payments/wallet';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {marketCurrency} from '@dev-backend/town/countries';
import {money} from '@dev-backend/town/money';
import {scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {PaymentCode} from '@/constants/payment';
import type {boatBooking} from '@/records/boat';
import type {Params} from '@/records/common';
import {
  boatBook,
  boatBookings,
  boatCancel,
  boatList,
  boatPrice,
  boatSlots,
  boatVerify,
} from '@/records/routes/boats';
import {isRecord, type Sent} from '@/records/shape';

import {
  ADDONS,
  addonsOf,
  boatOf,
  BOATS,
  findAddon,
  findBoat,
  findPackage,
  PACKAGES,
  priceOf,
  type TownBoat,
} from './boats';

type Extra = {key: string; quantity: number; hours: number; amount: number};

type BoatTrip = {
  id: number;
  customer_id: number;
  boat: string;
  package: number;
  day: string;
  time: string;
  extras: Extra[];
  price: number;
  total: number;
  payment: number;
  comments: string;
  /** Waits for its payment page, or is cancelled. */
  state: 'open' | 'booked' | 'cancelled';
};

const FIRST_ID = 560_001;
const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;
/** The town's clocks are so far ahead of UTC. */
const ZONE_MS = 3 * HOUR_MS;
const STARTS = ['6:30 AM', '9:00 AM', '12:30 PM', '3:00 PM', '5:30 PM'];

const dayFrom = (world: World, days: number) =>
  new Date(now(world).getTime() + ZONE_MS + days * DAY_MS).toISOString().slice(0, 10);

/** The ordinary customer sails on Friday week, and went fishing last month. */
export const boatTripsIn = recordsOf('boatTrips', (world): BoatTrip[] => {
  const trip = (id: number, boat: string, days: number): BoatTrip => ({
    id,
    customer_id: 102,
    boat,
    package: 1,
    day: dayFrom(world, days),
    time: '3:00 PM',
    extras: [{key: 'masks', quantity: 4, hours: 0, amount: 100}],
    price: 640,
    total: 740,
    payment: PaymentCode.CARD,
    comments: '',
    state: 'booked',
  });
  return [trip(FIRST_ID + 1, 'dhow-najma', 9), trip(FIRST_ID, 'old-captain', -33)];
});

function startOf({day, time}: Pick<BoatTrip, 'day' | 'time'>): number {
  const [, hour = '0', minute = '0', half] = /^(\d+):(\d+) (AM|PM)$/.exec(time) ?? [];
  const hours = (Number(hour) % 12) + (half === 'PM' ? 12 : 0);
  return Date.parse(day) + hours * HOUR_MS + Number(minute) * 60_000 - ZONE_MS;
}

/** Of a day, less those that have begun or are taken. */
function freeStarts(world: World, {slug}: TownBoat, day: string): string[] {
  const taken = boatTripsIn(world).filter(
    trip => trip.boat === slug && trip.day === day && trip.state === 'booked',
  );
  return STARTS.filter(
    time =>
      startOf({day, time}) > now(world).getTime() + HOUR_MS &&
      taken.every(trip => trip.time !== time),
  );
}

export const boatRoutes = new Hono<TownEnv>();

const UNKNOWN: Words = ['This boat is not known.', 'هذا القارب غير معروف.'];
const TAKEN: Words = ['This time has just been taken.', 'حُجز هذا الموعد للتو.'];

serve(boatRoutes, boatList, asked => ({
  data: {
    boats: BOATS.map(one => boatOf(asked, one)),
    price_categories: PACKAGES.map(({id, hours}) => ({id, duration: hours})),
  },
}));

serve(boatRoutes, boatSlots, (asked, context) => {
  const boat = findBoat(asked.fields.slug);
  return boat
    ? {data: freeStarts(asked.world, boat, readText(asked.fields.date)).map(value => ({value}))}
    : refuse(context, 404, UNKNOWN);
});

/** Null when there is no such trip. */
function readTrip({world, fields}: {world: World; fields: Params}) {
  const [boat, chosen] = [findBoat(fields.slug), findPackage(fields.price_category_id)];
  const [day, time] = [readText(fields.date), readText(fields.time)];
  if (!boat || !chosen || !freeStarts(world, boat, day).includes(time)) {
    return null;
  }
  const extras = (Array.isArray(fields.addons) ? fields.addons : []).filter(isRecord).map(sent => {
    const addon = findAddon(sent.name);
    const quantity = Math.min(readNumber(sent.quantity) ?? 0, Number(addon?.max_quantity ?? 0));
    const hours = Math.min(readNumber(sent.duration) ?? 0, Number(addon?.max_hour ?? 0));
    const amount = (addon?.price ?? 0) * Math.max(1, quantity) * Math.max(1, hours);
    return {key: addon?.key ?? '', quantity, hours, amount};
  });
  const price = priceOf(boat, chosen);
  const total = extras.reduce((sum, {amount}) => sum + amount, price);
  return extras.every(({key}) => key) ? {boat, chosen, day, time, extras, price, total} : null;
}

serve(boatRoutes, boatPrice, (asked, context) => {
  const trip = readTrip(asked);
  if (!trip) {
    const message = say(TAKEN, asked);
    return context.json({message_en: message, message, status: 400, show_in_toast: true}, 400);
  }
  return {
    data: {
      price: trip.price,
      addons: addonsOf(asked),
    },
  };
});

const openTrip = ({world, account}: SignedIn, slug: unknown) =>
  boatTripsIn(world).find(
    trip => trip.customer_id === account.id && trip.boat === slug && trip.state === 'open',
  );

serveCustomer(boatRoutes, boatVerify, (asked, context) => {
  const trip = readTrip(asked);
  if (!trip) {
    return refuse(context, 400, TAKEN);
  }
  const price = (amount: number) =>
    money(asked, amount.toLocaleString('en', {minimumFractionDigits: 2}));
  return {
    data: {
      ...paymentOptionsOf(asked, trip.total),
      total_price: trip.total,
      order_id: openTrip(asked, trip.boat.slug)?.id,
      rows: [
        {title: say(['Boat', 'القارب'], asked), body: say(trip.boat.name, asked)},
        {title: say(['Package', 'الباقة'], asked), body: say(trip.chosen.name, asked)},
        {title: say(['Trip', 'الرحلة'], asked), body: price(trip.price)},
        ...(trip.total > trip.price
          ? [
              {
                title: say(['Add-ons', 'الإضافات'], asked),
                body: price(trip.total - trip.price),
              },
            ]
          : []),
      ],
    },
  };
});

serveCustomer(boatRoutes, boatBook, (asked, context) => {
  const {world, account, fields} = asked;
  const wanted = readTrip(asked);
  if (!wanted) {
    return refuse(context, 400, TAKEN);
  }
  const {boat, chosen, ...rest} = wanted;
  const trips = boatTripsIn(world);
  const waiting = openTrip(asked, boat.slug);
  // A trip that waits for its page is paid again, not booked again.
  const isSame = waiting?.id === readNumber(fields.order_id);
  const id = waiting && isSame ? waiting.id : Math.max(...trips.map(trip => trip.id), FIRST_ID) + 1;
  const trip: BoatTrip = {
    ...rest,
    id,
    customer_id: account.id,
    boat: boat.slug,
    package: chosen.id,
    payment: readNumber(fields.payment_type) ?? 0,
    comments: readText(fields.comments),
    state: 'open',
  };
  const keep = () => {
    const others = trips.filter(one => one.id !== id);
    trips.splice(0, trips.length, trip, ...others);
  };
  const charged = charge(asked, {
    due: rest.total,
    title: ['Boat trip', 'رحلة بحرية'],
    // Another page may have paid for this number, also for another time.
    isDue: () =>
      freeStarts(world, boat, trip.day).includes(trip.time) &&
      boatTripsIn(world).every(one => one.id !== id || one.state === 'open'),
    onPaid() {
      trip.state = 'booked';
      keep();
    },
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  keep();
  return {...payReplyOf(asked, charged), order_id: id};
});

const MODES: Partial<Record<number, Words>> = {
  [PaymentCode.WALLET_PLUS_CARD]: ['Wallet and card', 'المحفظة والبطاقة'],
  [PaymentCode.WALLET_PLUS_APPLE_PAY]: ['Wallet and Apple Pay', 'المحفظة وApple Pay'],
  [PaymentCode.WALLET_PLUS_GOOGLE_PAY]: ['Wallet and Google Pay', 'المحفظة وGoogle Pay'],
  [PaymentCode.CASH]: ['Cash', 'نقداً'],
  [PaymentCode.WALLET]: ['Wallet', 'المحفظة'],
  [PaymentCode.APPLE_PAY]: ['Apple Pay', 'Apple Pay'],
  [PaymentCode.GOOGLE_PAY]: ['Google Pay', 'Google Pay'],
};

function bookingOf(asked: SignedIn, trip: BoatTrip): Sent<typeof boatBooking> {
  const {language, world} = asked;
  const boat = findBoat(trip.boat);
  const isOver = startOf(trip) < now(world).getTime();
  const isCancelled = trip.state === 'cancelled';
  return {
    id: trip.id,
    status: isCancelled
      ? 'Cancelled'
      : isOver
        ? say(['Completed', 'مكتملة'], asked)
        : say(['Confirmed', 'مؤكدة'], asked),
    status_color: isCancelled ? '#C62828' : isOver ? '#1565C0' : '#2E7D32',
    tour: {
      name: boat?.name[language],
      image: scenePicture(asked, 'square', boat?.motif ?? '⛵', `boat ${boat?.id}`),
      address: say(['Pier 4, Old Harbour', 'الرصيف 4، المرفأ القديم'], asked),
    },
    package: {duration: findPackage(trip.package)?.hours ?? 0},
    check_in_date: trip.day,
    check_in_time: trip.time,
    addons: trip.extras.map(({key, quantity, hours, amount}) => ({
      id: key,
      name: ADDONS.find(addon => addon.key === key)?.words[language],
      description: hours
        ? say([`${hours} h`, `${hours} س`], asked)
        : quantity
          ? `× ${quantity}`
          : '',
      currency: marketCurrency(asked.market),
      price: amount,
    })),
    base_price: trip.price,
    price: trip.total,
    currency: marketCurrency(asked.market),
    payment_type: trip.payment,
    payment_mode: say(MODES[trip.payment] ?? (['Card', 'بطاقة'] as const), asked),
    comments: trip.comments,
    canCancel: !isOver && !isCancelled,
    cancelButtonTitle: say(['Cancel this trip?', 'إلغاء هذه الرحلة؟'], asked),
    cancelBookingDesc: say(
      ['The whole price goes back to your wallet.', 'يعود كامل المبلغ إلى محفظتك.'],
      asked,
    ),
  };
}

serveCustomer(boatRoutes, boatBookings, asked => {
  const {world, account, fields} = asked;
  const isPast = (trip: BoatTrip) => startOf(trip) < now(world).getTime();
  const own = boatTripsIn(world).filter(
    trip =>
      trip.customer_id === account.id &&
      trip.state !== 'open' &&
      isPast(trip) === (fields.type === 'past'),
  );
  return {data: own.map(trip => bookingOf(asked, trip))};
});

serveCustomer(boatRoutes, boatCancel, (asked, context) => {
  const {world, account, fields} = asked;
  const trip = boatTripsIn(world).find(
    ({id, customer_id}) => id === readNumber(fields.id) && customer_id === account.id,
  );
  if (trip?.state !== 'booked' || startOf(trip) < now(world).getTime()) {
    return refuse(context, 400, ['This trip cannot be cancelled.', 'لا يمكن إلغاء هذه الرحلة.']);
  }
  trip.state = 'cancelled';
  moveWallet(world, account.id, trip.total, ['Boat trip, refunded', 'رحلة بحرية، مستردة']);
  return {};
});
