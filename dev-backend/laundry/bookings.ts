import type {Asked} from '@dev-backend/asked';
import {tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import type {orderRow} from '@/records/orderList';
import type {Sent} from '@/records/shape';

/** Holds what the customer asked for; how far it is follows from the time. */
export type Booking = {
  id: number;
  uid: string;
  customer_id: number;
  service: string;
  count: number;
  /** Where the partner comes to, and when, as the customer chose them. */
  address: string;
  slot: string;
  booked_at: number;
};

type Service = {icon: string; name: Words; unit: Words; price: number; steps: readonly Words[]};

const WASHED: readonly Words[] = [
  ['Booked', 'تم الحجز'],
  ['Collected', 'تم الاستلام'],
  ['Being cleaned', 'قيد التنظيف'],
  ['On its way back', 'في طريق العودة'],
  ['Returned', 'تم التسليم'],
];

export const SERVICES: Record<string, Service> = {
  wash: {
    icon: '🧺',
    name: ['Wash and fold', 'غسيل وطي'],
    unit: ['bag', 'كيس'],
    price: 25,
    steps: WASHED,
  },
  iron: {
    icon: '👔',
    name: ['Wash and iron', 'غسيل وكي'],
    unit: ['bag', 'كيس'],
    price: 40,
    steps: WASHED,
  },
  dry: {
    icon: '🧥',
    name: ['Dry cleaning', 'تنظيف جاف'],
    unit: ['item', 'قطعة'],
    price: 15,
    steps: WASHED,
  },
  home: {
    icon: '🧹',
    name: ['Home cleaning', 'تنظيف المنزل'],
    unit: ['hour', 'ساعة'],
    price: 35,
    steps: [
      ['Booked', 'تم الحجز'],
      ['Team on its way', 'الفريق في الطريق'],
      ['Cleaning', 'جارٍ التنظيف'],
      ['Finished', 'تم الانتهاء'],
    ],
  },
};

const STEP_SECONDS = 60;

export const bookingsIn = recordsOf('laundryBookings', (): Record<number, Booking> => ({}));

/** Newest first. */
export const bookingsOf = (world: World, customer_id: number) =>
  Object.values(bookingsIn(world))
    .filter(booking => booking.customer_id === customer_id)
    .sort((one, other) => other.booked_at - one.booked_at);

export function book(world: World, wanted: Omit<Booking, 'id' | 'uid' | 'booked_at'>): Booking {
  const bookings = bookingsIn(world);
  const id = 600_001 + Object.keys(bookings).length;
  const booking = {...wanted, id, uid: `LB-${id}`, booked_at: now(world).getTime()};
  bookings[id] = booking;
  return booking;
}

/** The service of a booking, and how many of its steps are behind it. */
export function progressOf(world: World, {service, booked_at}: Booking) {
  const kind = SERVICES[service] as Service;
  const passed = Math.floor((now(world).getTime() - booked_at) / 1000 / STEP_SECONDS);
  return {kind, step: Math.min(passed, kind.steps.length - 1)};
}

/** A booking among the customer's orders. */
export function bookingRow(booking: Booking, asked: Asked): Sent<typeof orderRow> {
  const {kind, step} = progressOf(asked.world, booking);
  const isCurrent = step < kind.steps.length - 1;
  const booked = new Date(booking.booked_at).toISOString();
  return {
    id: booking.id,
    order_id: booking.id,
    service_type: ServiceType.HOME_CLEANING,
    booking_reference: booking.uid,
    order_status: isCurrent ? ORDER_STATUS.ACCEPTED : ORDER_STATUS.DELIVERED,
    is_current_order: isCurrent,
    service_name: say(kind.name, asked),
    service_logo: tilePicture(asked, kind.icon),
    total_order_value: kind.price * booking.count,
    track_message: kind.steps[step]?.[asked.language],
    order_placement_date: booked,
    placed_at: booked,
  };
}
