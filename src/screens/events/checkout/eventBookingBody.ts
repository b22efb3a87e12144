import type {Payment} from '@/payment/types';
import {paymentFields} from '@/payment/wire';
import type {EventBookBody} from '@/records/routes/events';
import type {Id} from '@/records/shape';
import type {Schedule} from '@/screens/checkout/shared/sections/time/useDeliveryTime';

import {type Friend, invitedFriends} from './friends';

type Booked = {
  session_id: Id;
  attendees: object[];
  voucher_code: string;
  address_id?: Id | null;
  /** For tickets that are brought. */
  delivery?: {time: Schedule['fields']; comment: string};
  friends: Friend[];
  utmParams: object | null | undefined;
};

function deliveryFields({time, comment}: NonNullable<Booked['delivery']>) {
  return {
    delivery_mode: time.is_pre_order ? 'scheduled' : 'now',
    ...(time.is_pre_order && {delivery_slot: time.preorder_date_time}),
    ...(comment && {driver_comment: comment}),
  };
}

/** Events name the vault's token otherwise than other bookings. */
export function eventBookingBody(payment: Payment, booked: Booked): EventBookBody {
  const {cardToken, ...fields} = paymentFields(payment);
  const {delivery} = booked;
  const invited = invitedFriends(booked.friends) ?? [];
  return {
    ...fields,
    session_id: booked.session_id,
    attendee_details: booked.attendees,
    provider: cardToken ? 'DIBSY' : '',
    DibsyCardToken: cardToken,
    voucher_code: booked.voucher_code,
    address_id: booked.address_id,
    ...(delivery && deliveryFields(delivery)),
    utmParams: booked.utmParams ?? {},
    ...(invited.length > 0 && {invited_friends: invited}),
  };
}
