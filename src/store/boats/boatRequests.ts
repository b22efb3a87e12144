import {
  boatBook,
  boatBookings,
  boatCancel,
  boatList,
  boatPrice,
  boatSlots,
  type BoatTrip,
  boatVerify,
  type BoatVerifyBody,
} from '@/records/routes/boats';
import {ask} from '@/services/api/ask';
import {hasSessionEnded, isCancelled, isRefusal} from '@/services/api/errors';
import {createRequestAction, createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';

export const getBoatsList = createRequestAction(
  '/bookings/boats',
  async (_: void, {signal}) => (await ask(boatList, undefined, {signal})).data,
);
export const getBoatsAvailability = createRequestAction(
  '/bookings/boats/:slug/availability',
  async (day: {slug: string; date: string}, {signal}) => (await ask(boatSlots, day, {signal})).data,
);
export const getBoatsPricing = createRequestAction(
  '/bookings/boats/:slug/pricing',
  async (trip: BoatTrip, {signal, rejectWithValue}) => {
    try {
      return (await ask(boatPrice, trip, {...VERIFY_LIMIT, signal})).data;
    } catch (error) {
      if (isCancelled(error) || !isRefusal(error) || hasSessionEnded(error)) {
        throw error;
      }
      // The refusal says itself whether it is to be shown.
      return rejectWithValue({...error.response.data, message: error.message}) as never;
    }
  },
);
export const getBoatsVerify = createRequestAction(
  '/bookings/boats/:slug/verify',
  async (trip: BoatVerifyBody, {signal}) =>
    (await ask(boatVerify, trip, {...VERIFY_LIMIT, signal})).data,
);
export const getBoatsBook = createRouteAction('/bookings/boats/:slug/book', boatBook);

export const getBoatsBookings = createRequestAction(
  '/bookings/boats/bookings',
  async ({type}: {type: 'incoming' | 'past'}, {signal}) => {
    const {data} = await ask(boatBookings, {type}, {signal});
    return {type, list: data ?? [], isListed: data !== undefined};
  },
);
export const cancelBoatBooking = createRouteAction(
  '/bookings/boats/cancel/:id',
  boatCancel,
  VERIFY_LIMIT,
);
