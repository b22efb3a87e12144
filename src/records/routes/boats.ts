import {
  boat,
  boatBooking,
  boatCheck,
  boatPackage,
  boatPricing,
  boatSlot,
  type ChosenAddon,
} from '@/records/boat';
import {listing, unread} from '@/records/common';
import {type PaymentFields, payReply} from '@/records/payment';
import {route, sends} from '@/records/route';
import {type AnyShape, type Id, id, list, needed, orElse, record} from '@/records/shape';

const boats = <Reply extends AnyShape, Body = void>(
  path: string,
  reply: Reply,
  body?: (body: Body) => void,
) =>
  route<Reply, Body>({
    method: 'POST',
    path: `bookings/boats${path}`,
    body,
    reply,
    repeatsPathFields: true,
  });

const data = <Shape extends AnyShape>(shape: Shape) => record({data: needed(shape)});

export const boatList = boats(
  '',
  data(
    listing('boats', {
      boats: orElse(list(boat), []),
      price_categories: orElse(list(boatPackage), []),
    }),
  ),
);

export const boatSlots = boats(
  '/:slug/availability',
  listing('data', {data: orElse(list(boatSlot), [])}),
  sends<{slug: string; date: string}>(),
);

export type BoatTrip = {slug: string; date: string; time: string; price_category_id: Id};
export const boatPrice = boats('/:slug/pricing', data(boatPricing), sends<BoatTrip>());

export type BoatVerifyBody = BoatTrip & {addons: ChosenAddon[]};
export const boatVerify = boats('/:slug/verify', data(boatCheck), sends<BoatVerifyBody>());

export type BoatBookBody = BoatVerifyBody &
  Partial<PaymentFields> & {language_id: number; comments: string};
export const boatBook = boats(
  '/:slug/book',
  record({...payReply.fields, order_id: id}),
  sends<BoatBookBody>(),
);

export const boatBookings = boats(
  '/bookings',
  // Whoever looks for a payment needs the list itself.
  listing('data', {data: list(boatBooking)}),
  sends<{type: 'incoming' | 'past'}>(),
);
export const boatCancel = boats('/cancel/:id', unread, sends<{id: Id}>());
