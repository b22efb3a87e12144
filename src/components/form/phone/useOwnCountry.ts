import {
  countryNamed,
  HOME_PHONE_COUNTRY,
  PHONE_COUNTRIES,
  type PhoneCountry,
} from '@/store/app/phoneCountries';
import {selectUserData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {digitsOf} from '@/utils/digits';

/**
 * The country of the customer's own number, a guest's being at home. Contacts without a calling code are
 * numbers of it: the same digits elsewhere are a stranger's.
 */
export function useOwnCountry(): PhoneCountry {
  const {country_mobile_code = '', country_mobile_name = ''} = useAppSelector(selectUserData);
  const callingCode = digitsOf(country_mobile_code);
  // Several countries share some codes, so the one that the account names comes first.
  const countries = [countryNamed(country_mobile_name), ...PHONE_COUNTRIES];
  return countries.find(one => one?.callingCode === callingCode) ?? HOME_PHONE_COUNTRY;
}
