import {parsePhoneNumberFromString} from 'libphonenumber-js/min';

/** Shorter numbers are those of services, such as the voicemail. */
const FEWEST_DIGITS = 7;

/** Splits a number of the address book. One without a calling code has `homeCode`, such as "974". */
export function parseNumber(written: string, homeCode: string) {
  const international = written.replace(/^[^\d+]*00/, '+');
  const number = parsePhoneNumberFromString(international, {defaultCallingCode: homeCode});
  return number && number.nationalNumber.length >= FEWEST_DIGITS
    ? {callingCode: `+${number.countryCallingCode}`, phone: String(number.nationalNumber)}
    : undefined;
}
