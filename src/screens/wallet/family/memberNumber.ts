import type {DialCode} from '@/records/customer';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import type {FamilyEntry} from '@/store/wallet/walletSlice';
import {digitsOf} from '@/utils/digits';

export const HOME_CALLING_CODE = `+${HOME_PHONE_COUNTRY.callingCode}`;
/** A number of up to so many digits that begins like a calling code has none. */
const NATIONAL_DIGITS = 8;

export type PhoneNumber = {mobile: string; callingCode: string};

/** A member's phone, which may or may not begin with its calling code, as a field shows it. */
export function memberNumber(
  {phone, country_id}: FamilyEntry,
  dialCodes: readonly DialCode[],
): PhoneNumber {
  const country = dialCodes.find(({id}) => id === country_id);
  const callingCode = country?.country_mobile_code ?? HOME_CALLING_CODE;
  const [digits, prefix] = [digitsOf(phone), digitsOf(callingCode)];
  if (digits.startsWith(prefix) && digits.length > (country?.number_of_digits ?? NATIONAL_DIGITS)) {
    return {callingCode, mobile: digits.slice(prefix.length)};
  }
  // Of a country that is not known, the digits hold the calling code themselves.
  return {callingCode: phone.startsWith('+') ? '+' : callingCode, mobile: digits};
}
