import {readDay} from '@/i18n/days';
import type {Customer} from '@/records/customer';
import type {FormField} from '@/records/flight';
import {
  type FormValues,
  isBirthDate,
  isNamePart,
  type PhoneData,
  withNationality,
} from '@/screens/flights/form/definitions';
import {filterEnglishOnly} from '@/screens/flights/form/filterEnglishOnly';
import {pickTitle, withTitleOfGender} from '@/screens/flights/form/titles';
import type {FlightFormStart} from '@/screens/flights/form/useFlightForm';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import type {ProfileForm} from '@/store/profile/profileSlice';
import {unmaskedEmail} from '@/utils/unmaskedEmail';

export type Account = {customer: Customer; profile: ProfileForm};

const joined = ({first_name, last_name}: {first_name?: string; last_name?: string}) =>
  `${first_name ?? ''} ${last_name ?? ''}`.trim();

/** The first word, and all that follow it. */
export function namesOf({customer, profile}: Account): [first: string, last: string] {
  const name = customer.customer_name || joined(profile) || joined(customer) || customer.name || '';
  const [first = '', ...others] = name.split(' ').filter(Boolean);
  return [first, others.join(' ')];
}

const FEMALE = ['f', '2', 'أنثى', 'انثى'];

/** Profiles tell it as a word in either language, or as a number. */
function genderOf({customer, profile}: Account): 'Male' | 'Female' | undefined {
  const told =
    profile.selected_gender ||
    profile.selected_gender_value ||
    customer.gender ||
    customer.customer_gender;
  const word = String(told ?? '')
    .trim()
    .toLowerCase();
  if (!word) {
    return undefined;
  }
  return word.includes('female') || FEMALE.includes(word) ? 'Female' : 'Male';
}

/** A saved number counts as valid when it has a possible length. */
export function phoneOf({customer, profile}: Account): PhoneData | undefined {
  const mobile =
    profile.mobile_number || customer.mobile_number || customer.mobile || customer.phone;
  const countryCode =
    (customer.country_mobile_code || customer.country_code || '').replace('+', '') ||
    HOME_PHONE_COUNTRY.callingCode;
  return mobile
    ? {countryCode, mobile, isValid: mobile.length >= 7 && mobile.length <= 15}
    : undefined;
}

/** What the field would have kept of it. Only text is filtered: a choice must stay one of its options. */
export const asTyped = (name: string, field: FormField) =>
  field.englishOnly ? filterEnglishOnly(name, field).trim() : name;

function valueFor(field: FormField, account: Account): string | null | undefined {
  const {customer, profile} = account;
  const {type, options = []} = field;
  const gender = genderOf(account);
  const [first, last] = namesOf(account);
  switch (type) {
    case 'email':
      return unmaskedEmail(profile.email_id, customer.email_id, customer.email);
    case 'date':
      return isBirthDate(field)
        ? profile.selected_dob || readDay(customer.date_of_birth || customer.dob)
        : undefined;
    case 'gender':
      return gender;
    case 'nationality':
      return profile.selected_nationality?.country_name || customer.nationality;
    case 'phone':
      return undefined;
    default:
      if (options.length > 0 && isNamePart(field, 'title')) {
        return pickTitle(
          options.map(({value}) => value),
          gender !== 'Female',
        );
      }
      return isNamePart(field, 'firstName')
        ? asTyped(first, field)
        : isNamePart(field, 'lastName')
          ? asTyped(last, field)
          : undefined;
  }
}

/** Puts what the account knows into the form. What it does not know stays as it was. */
export function fillFromAccount(
  fields: FormField[],
  now: FlightFormStart,
  account: Account,
): FlightFormStart {
  const {customer, profile} = account;
  const values: FormValues = {...now.values};
  for (const field of fields) {
    values[field.key] = valueFor(field, account) || (now.values[field.key] ?? '');
  }
  const {country_name, id} = profile.selected_nationality ?? {};
  return {
    ...now,
    values: withNationality(fields, withTitleOfGender(fields, values), {
      name: country_name || customer.nationality,
      id: id ?? customer.nationality_id,
    }),
    phone: phoneOf(account) ?? now.phone,
  };
}
