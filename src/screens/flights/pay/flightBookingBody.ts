import {Means, type Payment} from '@/payment/types';
import {paymentFields} from '@/payment/wire';
import type {FlightContact, PassengerEntry} from '@/records/flight';
import type {FlightBookBody} from '@/records/routes/flights';
import type {Id} from '@/records/shape';
import {getPassengerName} from '@/screens/flights/pieces/passengerName';

type Booked = {
  contact: FlightContact;
  passengers: PassengerEntry[];
  typeLabels: Record<PassengerEntry['type'], string>;
  token: Id;
  order_id: Id | undefined;
  isByAssistant: boolean;
};

const PROVIDERS: Partial<Record<Means, 'OP_CS' | 'OP_QP'>> = {
  [Means.NEW_CARD]: 'OP_CS',
  [Means.DEBIT_CARD]: 'OP_QP',
};

/** Flights name some of the payment's fields otherwise than other bookings. */
export function flightBookingBody(
  payment: Payment,
  booked: Booked,
  newId: () => string,
): FlightBookBody {
  const {means, shares} = payment;
  const {contact, passengers, typeLabels, order_id} = booked;
  const [firstName = '', ...lastNames] = contact.contactName.split(' ');
  return {
    ...paymentFields(payment, order_id),
    newCard: means === Means.NEW_CARD || means === Means.DEBIT_CARD,
    master_card: means === Means.NEW_CARD || means === Means.SAVED_CARD,
    provider: PROVIDERS[means] ?? '',
    wallet_plus: shares.wallet > 0,
    wallet_amount: shares.wallet / 100,
    session_id: newId(),
    billingContact: {
      firstName,
      lastName: lastNames.join(' '),
      title: '',
      type: 'adult',
      contact: {email: contact.email, phone: contact.phone, country_code: contact.countryCode},
    },
    token: booked.token,
    passengers: passengers.map(passenger => ({
      id: passenger.id,
      full_name: getPassengerName(passenger),
      type: passenger.type,
      type_label: typeLabels[passenger.type],
    })),
    ai_assistant_used: booked.isByAssistant,
  };
}
