import {parseNumber} from '@/device/contacts/parseNumber';
import type {DeviceContact} from '@/device/contacts/types';
import {digitsOf} from '@/utils/digits';
import {searchable} from '@/utils/searchable';

export type WalletDeviceContact = {
  id: string;
  displayName: string;
  /** The national number. */
  phone: string;
  /** With its plus. */
  callingCode: string;
};

/**
 * Each record with its first number that can be read, in the phone's order. One without a calling code
 * is of `ownCountry`, such as "QA".
 */
export const toWalletContacts = (
  records: DeviceContact[],
  ownCountry: string,
): WalletDeviceContact[] =>
  records.flatMap(({id, givenName, familyName, numbers}, index) => {
    const number = numbers.map(written => parseNumber(written, ownCountry)).find(Boolean);
    if (!number) {
      return [];
    }
    const displayName = [givenName, familyName].filter(Boolean).join(' ').trim() || number.phone;
    return {id: id || `${displayName}-${index}`, displayName, ...number};
  });

/** By name, or by the digits of a query that has no letters. */
export function contactsMatching(contacts: WalletDeviceContact[], query: string) {
  const words = searchable(query);
  const digits = /\p{L}/u.test(query) ? '' : digitsOf(query);
  return contacts.filter(
    ({displayName, callingCode, phone}) =>
      searchable(displayName).includes(words) ||
      (digits !== '' && (callingCode + phone).includes(digits)),
  );
}
