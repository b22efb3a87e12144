import {LAUNDRY_SERVICE_KEY} from '@/constants/buildSettings';
import type {Customer} from '@/records/customer';
import {isRecord, number, record, text} from '@/records/shape';
import {base64OfBytes, bytesOfText} from '@/utils/bytes';

export type LaundryViewParams = {
  /** Which of the partner's pages to show. */
  name?: 'home' | 'bookings';
  /** The record, or its JSON text. */
  userData?: object | string;
  address?: object;
  /** Opens the page of one booking. */
  bookingUID?: string;
};

/** The fields that a saved address and the place of an order have, under one name or the other. */
const place = record({
  delivery_address_shortname: text,
  custumer_address: text,
  address: text,
  latitude: number,
  longitude: number,
  address_id: text,
  id: text,
});

/** An address as the partner takes it; empty without one. */
export function formatAddressList(address?: object) {
  if (!address || Object.keys(address).length === 0) {
    return {};
  }
  const read = place.read(address) ?? {};
  return {
    name: read.delivery_address_shortname,
    details: read.custumer_address || read.address || '..',
    latitude: read.latitude,
    longitude: read.longitude,
    uid: read.address_id ?? read.id,
  };
}

export const toBase64 = (words: string) => base64OfBytes(bytesOfText(words));

/** Lets the partner see that this app sends the customer, and when. */
export const encodeKeyWithTimestamp = () =>
  toBase64(`${toBase64(LAUNDRY_SERVICE_KEY)}:${toBase64(String(Date.now()))}`);

function readCustomer(userData: LaundryViewParams['userData']): Partial<Customer> {
  if (typeof userData !== 'string') {
    return userData ?? {};
  }
  try {
    const read: unknown = JSON.parse(userData);
    return isRecord(read) ? read : {};
  } catch {
    return {};
  }
}

/** What the partner's page is told with each load. */
export function partnerData({name = 'bookings', userData, address, bookingUID}: LaundryViewParams) {
  // The key of the customer's payments is nobody else's.
  const {user_api_key: _, ...customer} = readCustomer(userData);
  return {
    name,
    bookingUID,
    userData: customer,
    address: formatAddressList(address),
    accessKey: encodeKeyWithTimestamp(),
  };
}
