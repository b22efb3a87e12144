import {Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {NO_ADDRESS} from '@dev-backend/checkout/checkOrders';
import {deliveryDaysOf} from '@dev-backend/checkout/deliveryDays';
import {balanceOf} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {EVENT_TICKETS} from '@dev-backend/orders/order';
import {nextOrderId, ordersIn, payOrder, placeOrder} from '@dev-backend/orders/orders';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {vendorsIn} from '@dev-backend/shops/town';
import {bookOf} from '@dev-backend/town/addresses';
import {say, type Words} from '@dev-backend/words';

import {TicketType} from '@/records/event';
import {eventBook, eventVerify} from '@/records/routes/events';
import {isRecord} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {findHold, type Hold, holdForPayment, sellHold, strandedIn, unitsOf} from './holds';
import {eventTicketsIn, nextTicketOrder} from './orders';
import {OVER} from './reservation';
import {findSession} from './sessions';
import {chargeFor, type OnSale} from './stock';

export const eventBookingRoutes = new Hono<TownEnv>();

const DELIVERY_FEE = 15;
/** Percent off the tickets. */
const VOUCHERS: Record<string, {percent: number; words: Words}> = {
  STAGE10: {percent: 10, words: ['10% off all tickets', 'خصم 10% على جميع التذاكر']},
  ENCORE: {percent: 25, words: ['25% off, this week only', 'خصم 25% هذا الأسبوع فقط']},
};

function priceOf(hold: Hold, code: string) {
  const units = unitsOf(hold);
  const full = units.reduce((sum, item) => sum + item.price, 0);
  const tickets = units.reduce((sum, item) => sum + chargeFor(item), 0);
  const discount = roundToCents((tickets * (VOUCHERS[code]?.percent ?? 0)) / 100);
  const isDelivered = findSession(hold.slot_id)?.event.ticketType === TicketType.DELIVERED;
  const fee = isDelivered ? DELIVERY_FEE : null;
  return {
    units,
    full,
    tickets,
    discount,
    fee,
    total: roundToCents(tickets - discount + (fee ?? 0)),
  };
}

const NEXT_DAYS = 3;
/** Every other hour is enough for tickets, which have to be there before the event. */
const slotsOf = (asked: Asked, {slot_id}: Hold) =>
  deliveryDaysOf(asked, NEXT_DAYS)
    .flatMap(({times}) => times.filter((_, index) => index % 4 === 0))
    .filter(({timeToSend}) => momentOf(timeToSend) < Number(findSession(slot_id)?.time));

const momentOf = (slot: string) => Date.parse(slot.replace(' ', 'T'));

const attendeesIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : []);

/** Everybody who comes is named, and of the right age. */
function faultOf(hold: Hold, sent: unknown): Words | undefined {
  const people = attendeesIn(sent);
  const ages = findSession(hold.slot_id)?.event.ages;
  if (people.length !== unitsOf(hold).length || people.some(one => !readText(one.full_name))) {
    return ['Please name everybody who comes.', 'يرجى تسمية جميع الحضور.'];
  }
  if (ages && people.some(({age}) => !(Number(age) >= ages[0] && Number(age) <= ages[1]))) {
    return ['Somebody is not of the right age.', 'عمر أحد الحضور غير مناسب.'];
  }
  const stranded = strandedIn(hold);
  return stranded?.needs?.note;
}

const groupsOf = (units: OnSale[]) =>
  [...new Set(units)].map(item => ({item, count: units.filter(one => one === item).length}));

serveCustomer(eventBookingRoutes, eventVerify, (asked, context) => {
  const {world, account, fields} = asked;
  const hold = findHold(world, readText(fields.session_id), account.id);
  if (!hold) {
    return refuse(context, 400, OVER, 'SESSION_EXPIRED');
  }
  const fault = faultOf(hold, fields.attendee_details);
  if (fault) {
    return refuse(context, 400, fault);
  }
  const code = readText(fields.voucher_code).toUpperCase();
  if (code && !VOUCHERS[code]) {
    return refuse(context, 400, ['This code is not valid.', 'هذا الرمز غير صالح.']);
  }
  const {units, discount, fee, total} = priceOf(hold, code);
  return {
    ...paymentOptionsOf(asked, total),
    total_amount: total,
    session_id: hold.id,
    available_wallet_balance: balanceOf(asked),
    ticket_count: units.length,
    delivery_fee: fee,
    ...(fee !== null && {
      delivery_eta_window: say(['Within 24 hours', 'خلال 24 ساعة'], asked),
      slots: slotsOf(asked, hold),
    }),
    person_data: attendeesIn(fields.attendee_details),
    summary: [
      ...groupsOf(units).map(({item, count}) => ({
        type: 'ticket',
        title: say(item.title, asked),
        subtitle: `× ${count}`,
        price: roundToCents(chargeFor(item) * count),
        original_price: roundToCents(item.price * count),
      })),
      ...(discount > 0
        ? [
            {
              type: 'discount',
              title: say(['Voucher', 'قسيمة'], asked),
              subtitle: code,
              price: -discount,
            },
          ]
        : []),
      {type: 'total', title: say(['Total', 'المجموع'], asked), price: total},
    ],
    vouchers: Object.entries(VOUCHERS).map(([name, {words}]) => ({
      code: name,
      message: say(words, asked),
    })),
  };
});

/** Printed tickets are fetched from a bookshop, so that a courier brings them like any order. */
function sendCourier(
  asked: SignedIn,
  hold: Hold,
  price: ReturnType<typeof priceOf>,
  wallet: number,
) {
  const {world, account, fields} = asked;
  const office = Object.values(vendorsIn(world)).find(({name}) => name[0] === 'Chapter One');
  if (!office) {
    return undefined;
  }
  const slot = readText(fields.delivery_slot);
  const wanted = {
    lines: groupsOf(price.units).map(({item, count}) => ({
      product_id: EVENT_TICKETS,
      name: [`Event tickets: ${item.title[0]}`, `تذاكر فعالية: ${item.title[1]}`] satisfies Words,
      quantity: count,
      price: chargeFor(item),
    })),
    delivery_charge: price.fee ?? 0,
    discount: price.discount,
    payment_mode: readNumber(fields.payment_type) ?? 1,
    wallet_share: Math.min(price.total, wallet),
    to: {...asked.place, address_id: readNumber(fields.address_id)},
    scheduled_for: slot ? momentOf(slot) || null : null,
  };
  const known = ordersIn(world)[hold.courier_id ?? 0];
  if (known) {
    // An earlier try may have been for other tickets, or by other means.
    return Object.assign(known, wanted);
  }
  const order = placeOrder(world, {
    ...wanted,
    customer_id: account.id,
    language: asked.language,
    vendor_id: office.id,
    from: {latitude: office.latitude, longitude: office.longitude},
    started_at: null,
  });
  hold.courier_id = order.id;
  return order;
}

serveCustomer(eventBookingRoutes, eventBook, (asked, context) => {
  const {world, account, fields} = asked;
  const hold = findHold(world, readText(fields.session_id), account.id);
  const session = hold && findSession(hold.slot_id);
  if (!hold || !session) {
    return {message_en: say(OVER, asked), data: {error_code: 'SESSION_EXPIRED'}};
  }
  const isDelivered = session.event.ticketType === TicketType.DELIVERED;
  const refused = (error_code: string, ...words: Words) =>
    context.json(
      {message_en: say(words, asked), message: say(words, asked), status: 400, error_code},
      400,
    );
  const {local, shipping} = bookOf(world, account.id);
  const address = [...local, ...shipping].find(({id}) => id === readNumber(fields.address_id));
  // The app's delivery place outlives the saved address that it was.
  if (isDelivered && !address) {
    return refuse(context, 400, NO_ADDRESS);
  }
  if (isDelivered && !readText(fields.delivery_mode)) {
    return refused(
      'DELIVERY_MODE_REQUIRED',
      'Please choose when to bring the tickets.',
      'يرجى اختيار موعد توصيل التذاكر.',
    );
  }
  const slot = readText(fields.delivery_slot);
  const isKnown = () => slotsOf(asked, hold).some(({timeToSend}) => timeToSend === slot);
  if (isDelivered && fields.delivery_mode === 'scheduled' && !isKnown()) {
    return refused(
      'DELIVERY_SLOT_NOT_AVAILABLE',
      'This time is no longer available.',
      'لم يعد هذا الموعد متاحاً.',
    );
  }
  const code = readText(fields.voucher_code).toUpperCase();
  const price = priceOf(hold, code);
  const attendees = attendeesIn(fields.attendee_details);
  // A payment that is settled at once needs the order before `charge` has returned.
  const wallet = balanceOf(asked);
  const courier = () => (isDelivered ? sendCourier(asked, hold, price, wallet) : undefined);
  const order_id = isDelivered ? (hold.courier_id ?? nextOrderId(world)) : nextTicketOrder(world);
  const charged = charge(asked, {
    due: price.total,
    title: ['Event tickets', 'تذاكر فعالية'],
    result: {name: 'order_id', id: order_id},
    isDue: () => findHold(world, hold.id, account.id) !== undefined,
    onPaid() {
      const order = courier();
      if (order) {
        payOrder(world, order);
      }
      sellHold(world, hold);
      eventTicketsIn(world).unshift({
        id: order_id,
        customer_id: account.id,
        slot_id: session.id,
        units: price.units.map(({id}, index) => ({
          id,
          holder: readText(attendees[index]?.full_name),
        })),
        paid: price.total,
      });
    },
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  holdForPayment(world, hold);
  courier();
  const {message_en, payment_status, html} = payReplyOf(asked, charged);
  return {message_en, data: {payment_status, html, order_id}};
});
