import {nationalDigits} from '@/components/form/phone/phoneNumber';
import {parseNumber} from '@/device/contacts/parseNumber';
import type {DeviceContact as PhoneRecord} from '@/device/contacts/types';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {latinDigits, typedCode} from '@/utils/digits';

/** Somebody who is to ride, as typed or as the phone's address book has them. */
export type DeviceContact = {
  firstName: string;
  lastName: string;
  /** Without the country's code. */
  phone: string;
};

export const NOBODY: DeviceContact = {firstName: '', lastName: '', phone: ''};

/** Rides are told to numbers of the home country only. */
const CODE = `+${HOME_PHONE_COUNTRY.callingCode}`;
const DIGITS = 8;

export const shownPhone = (phone: string) => (phone ? `${CODE} ${phone}` : CODE);

/**
 * The digits after the country's code. A change that damages the code is none, nor is one that makes the
 * number too long: cut off, one from abroad would be somebody else's here.
 */
export function readPhone(shown: string, before: string): string {
  const entry = typedCode(shown);
  // A number that is pasted behind the country's code may bring its own along.
  const digits = nationalDigits(entry.slice(CODE.length));
  return entry.startsWith(CODE) && digits.length <= DIGITS ? digits : before;
}

export const nameOf = ({firstName, lastName}: DeviceContact) =>
  [firstName, lastName].filter(Boolean).join(' ');

export const isComplete = (rider: DeviceContact) =>
  nameOf(rider) !== '' && rider.phone.length === DIGITS;

export const contactBody = (rider: DeviceContact) => ({
  display_name: nameOf(rider),
  phone_e164: CODE + rider.phone,
  whatsapp_opt_in: true,
});

/**
 * Those who have a number of the home country, in the phone's order. One without a calling code is of
 * `ownCountry`, such as "QA".
 */
export const ridersAmong = (records: readonly PhoneRecord[], ownCountry: string): DeviceContact[] =>
  records.flatMap(({givenName, familyName, numbers}) => {
    const phone = numbers
      .map(written => parseNumber(latinDigits(written), ownCountry))
      .find(number => number?.callingCode === CODE && number.phone.length === DIGITS)?.phone;
    return phone ? [{firstName: givenName ?? '', lastName: familyName ?? '', phone}] : [];
  });
