import type {DialCode} from '@/records/customer';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import type {FamilyEntry} from '@/store/wallet/walletSlice';
import {digitsOf} from '@/utils/digits';

export const HOME_CALLING_CODE = `+${HOME_PHONE_COUNTRY.callingCode}`;
export const HOME_COUNTRY_ID = 1;
/** A number of up to so many digits that begins like a calling code has none. */
const NATIONAL_DIGITS = 8;

export type PhoneNumber = {mobile: string; callingCode: string};

/** A member's phone, which may or may not begin with its calling code, as a field shows it. */
export function memberNumber(
  {phone, country_id = HOME_COUNTRY_ID}: FamilyEntry,
  dialCodes: readonly DialCode[],
): PhoneNumber {
  const country = dialCodes.find(({id}) => id === country_id);
  const callingCode =
    country?.country_mobile_code ?? (country_id === HOME_COUNTRY_ID ? HOME_CALLING_CODE : '');
  const [digits, prefix] = [digitsOf(phone), digitsOf(callingCode)];
  const isWhole = digits.length > (country?.number_of_digits ?? NATIONAL_DIGITS);
  if (prefix && isWhole && digits.startsWith(prefix)) {
    return {callingCode, mobile: digits.slice(prefix.length)};
  }
  // After a plus, the digits hold their calling code themselves.
  return {callingCode: phone.startsWith('+') ? '+' : callingCode, mobile: digits};
}
