import {type LatLng, unread} from '@/records/common';
import {payReply} from '@/records/payment';
import {
  cancelCheck,
  rideBookingOptions,
  rideBookReply,
  rideConfig,
  rideContact,
  rideContacts,
  rideEstimate,
  rideReferralInfo,
  savedRideLocation,
  trip,
} from '@/records/ride';
import {type Route, route, sends} from '@/records/route';
import {
  type AnyShape,
  type Id,
  jsonText,
  list,
  needed,
  number,
  orElse,
  record,
  text,
} from '@/records/shape';

import {configRoute} from './configs';

/** A route of the rides API. */
const ride = <Reply extends AnyShape, Body = void>(declared: Omit<Route<Body, Reply>, 'api'>) =>
  route<Reply, Body>({...declared, api: 'rides'});

export type SavedPlaceBody = {
  label_type: 'home' | 'work' | 'other';
  coords: LatLng;
  custom_name: string;
  address_text: string;
};

export const savedPlacesGet = ride({
  method: 'GET',
  path: 'ride/api/v1/saved-locations',
  reply: record({saved_locations: orElse(list(savedRideLocation), [])}),
});
export const savedPlaceAdd = ride({
  method: 'POST',
  path: 'ride/api/v1/saved-locations',
  body: sends<SavedPlaceBody>(),
  reply: unread,
});
export const savedPlaceUpdate = ride({
  method: 'PATCH',
  path: 'ride/api/v1/saved-locations/:id',
  body: sends<SavedPlaceBody & {id: Id}>(),
  reply: unread,
});
export const savedPlaceDelete = ride({
  method: 'DELETE',
  path: 'ride/api/v1/saved-locations/:id',
  body: sends<{id: Id}>(),
  reply: unread,
});

export const rideRouteGet = ride({
  method: 'GET',
  path: 'maps/api/v1/route',
  /** "lat,lng" each. */
  body: sends<{origin: string; destination: string; points: true; address?: true}>(),
  /** An encoded line with five decimals. */
  reply: record({polyline: needed(text)}),
});

export type EstimateBody = {
  pickup_location: LatLng;
  dropoff_location: LatLng;
  currency: 'QAR';
  save_location: false;
  trip_id: null;
};

export const rideEstimateAsk = ride({
  method: 'POST',
  path: 'ride/api/v1/estimate',
  body: sends<EstimateBody>(),
  reply: rideEstimate,
});

export type ConfirmRideBody = {
  final_pickup_location: LatLng;
  final_dropoff_location: LatLng;
  fare_id: Id | null;
  vehicle_id: Id | null;
  pickup_address: string;
  drop_off_address: string;
  coupon_code?: string;
};

export const rideConfirm = ride({
  method: 'POST',
  path: 'ride/api/v1/confirm',
  body: sends<ConfirmRideBody>(),
  reply: rideBookingOptions,
});

export type BookRideBody = {
  fare_id: Id;
  ref_trip_id: Id;
  vehicle_id: Id | null;
  coupon_code?: string;
  payment: {
    save_card: boolean;
    token: string;
    /** A name, such as "cash" or "wallet_plus_credit_card". */
    method: string;
    card_id?: Id;
    amount: number;
    amount_to_pay: number;
  };
  language_id: number;
  final_pickup_location: LatLng;
  final_dropoff_location: LatLng;
  /** Null when the customer rides. */
  recipient: {
    contactId: Id | null;
    displayName: string;
    phoneE164: string;
    channelPreference: 'SMS';
  } | null;
};

export const rideBook = ride({
  method: 'POST',
  path: 'ride/api/v1/book',
  body: sends<BookRideBody>(),
  reply: rideBookReply,
});

export const rideContactsGet = ride({
  method: 'GET',
  path: 'ride/api/v1/contacts',
  reply: rideContacts,
});
export const rideContactAdd = ride({
  method: 'POST',
  path: 'ride/api/v1/contacts',
  body: sends<{display_name: string; phone_e164: string; whatsapp_opt_in: boolean}>(),
  reply: rideContact,
});

export const rideConfigGet = configRoute(sends<{c: 'go'}>(), rideConfig);

export const rideInviteGet = route({
  method: 'POST',
  path: 'customer/invite',
  body: sends<{is_from: 'go'}>(),
  reply: record({data: needed(rideReferralInfo)}),
});

export const tripGet = ride({
  method: 'GET',
  path: 'ride/api/v1/trip/:tripId',
  body: sends<{tripId: string}>(),
  reply: trip,
});
export const tripCancelCheck = ride({
  method: 'GET',
  path: 'ride/api/v1/validate-trip-cancellation/:tripId',
  body: sends<{tripId: string}>(),
  reply: cancelCheck,
});
export const tripCancel = ride({
  method: 'POST',
  path: 'ride/api/v1/cancel-trip',
  body: sends<{cancellation_reason_id: Id; trip_id: Id}>(),
  reply: unread,
});
export const tripRebook = ride({
  method: 'POST',
  path: 'ride/api/v1/re-book',
  body: sends<{trip_id: string}>(),
  reply: rideBookingOptions,
});
export const tripRate = ride({
  method: 'POST',
  path: 'ride/api/v1/rate-trip',
  body: sends<{
    customer_rating: number;
    tip_amount: number | null;
    trip_id: Id;
    rating_tag_id: Id;
    customer_comment?: string;
  }>(),
  reply: unread,
});
export const tripTip = ride({
  method: 'POST',
  path: 'ride/api/v1/tip-to-trip',
  body: sends<{
    trip_id: Id;
    tip_amount: number;
    amount_to_pay: number;
    payment_method: string;
    payment_token: string;
    /** Of a saved card. */
    card_id: Id | null;
  }>(),
  reply: record({data: record({...payReply.fields, statusText: text, message: text})}),
});

/** Where a car is heading; it travels as JSON inside a text. */
const motion = jsonText(record({heading: number, speed: number}));

export const nearbyCarsGet = ride({
  method: 'GET',
  path: 'location/api/v1/vehicles/nearby',
  body: sends<{lat: number; lng: number; radius: number; limit: number; maxPingAgeSec: number}>(),
  reply: record({
    vehicles: orElse(
      list(
        record({
          driverId: needed(text),
          latitude: needed(number),
          longitude: needed(number),
          location: motion,
        }),
      ),
      [],
    ),
  }),
});
export const driverPingGet = ride({
  method: 'GET',
  path: 'location/api/v1/drivers/:driverId/ping',
  body: sends<{driverId: string}>(),
  reply: record({
    location: needed(record({lat: needed(number), lon: needed(number), location: motion})),
  }),
});
