import {type CountryCode, parsePhoneNumberFromString} from 'libphonenumber-js/min';

/** Shorter numbers are those of services, such as the voicemail. */
const FEWEST_DIGITS = 7;

/** Splits a number of the address book. One without a calling code is of `country`, such as "QA". */
export function parseNumber(written: string, country: string) {
  const international = written.replace(/^[^\d+]*00/, '+');
  const number = parsePhoneNumberFromString(international, {
    defaultCountry: country as CountryCode,
  });
  return number && number.nationalNumber.length >= FEWEST_DIGITS
    ? {callingCode: `+${number.countryCallingCode}`, phone: String(number.nationalNumber)}
    : undefined;
}
