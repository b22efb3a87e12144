import {type CountryCode, parsePhoneNumberFromString} from 'libphonenumber-js/min';

/** Shorter numbers are those of services, such as the voicemail. */
const FEWEST_DIGITS = 7;

/** Some are saved with the code of this country, but without its plus. */
const HOME_WITHOUT_PLUS = /^\D*974(?=(\D*\d){8}\D*$)/;

/** Splits a number of the address book. One without a calling code is of `country`, such as "QA". */
export function parseNumber(written: string, country: string) {
  const international = written.replace(/^[^\d+]*00/, '+').replace(HOME_WITHOUT_PLUS, '+974');
  const number = parsePhoneNumberFromString(international, {
    defaultCountry: country as CountryCode,
  });
  return number && number.nationalNumber.length >= FEWEST_DIGITS
    ? {callingCode: `+${number.countryCallingCode}`, phone: String(number.nationalNumber)}
    : undefined;
}
