import {validateEmail} from '@/components/form/profileForm';
import {type Day, readDay, today} from '@/i18n/days';
import type {FormField, PassengerType} from '@/records/flight';

import type {PhoneData} from './definitions';

/** The key of a message, and its English. */
export type Complaint = readonly [key: string, english: string];

const AGES: Record<PassengerType, {from: number; to: number; complaint: Complaint}> = {
  adult: {
    from: 12,
    to: Infinity,
    complaint: [
      'flights_age_adult_error',
      'Age out of selected range. Adults must be 12 years or older.',
    ],
  },
  child: {
    from: 2,
    to: 11,
    complaint: [
      'flights_age_child_error',
      'Age out of selected range. Children must be between 2 and 11 years.',
    ],
  },
  infant: {
    from: 0,
    to: 1,
    complaint: [
      'flights_age_infant_error',
      'Age out of selected range. Infants must be under 2 years.',
    ],
  },
};

/** Completed years. Days are texts, so that no time zone can move a birthday. */
function ageOn(birth: Day, now: Day): number {
  const years = Number(now.slice(0, 4)) - Number(birth.slice(0, 4));
  return years - (now.slice(5) < birth.slice(5) ? 1 : 0);
}

export function validateAge(value: string, type: PassengerType): Complaint | undefined {
  const birth = readDay(value);
  if (!birth) {
    return ['flights_invalid_date', 'Invalid date of birth'];
  }
  if (birth > today()) {
    return ['flights_dob_future', 'Date of birth cannot be in the future'];
  }
  const {from, to, complaint} = AGES[type];
  const age = ageOn(birth, today());
  return age < from || age > to ? complaint : undefined;
}

const VALID_MONTHS = 6;

/** The last day on which a passport may end that is too short. */
function tooShortUntil(now: Day): string {
  const [year = 0, month = 1, date = 1] = now.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1 + VALID_MONTHS, date)).toISOString().slice(0, 10);
}

export function validateExpiryDate(value: string): Complaint | undefined {
  const end = readDay(value);
  if (!end || end <= today()) {
    return ['flights_passport_expiry_future', 'Passport expiry date must be in the future'];
  }
  return end <= tooShortUntil(today())
    ? ['flights_passport_validity_6_months', 'Passport must have at least 6 months validity']
    : undefined;
}

const PATTERNS: Partial<Record<string, {pattern: RegExp; complaint: Complaint}>> = {
  alpha: {
    pattern: /^[\p{L}\p{M}\s'’-]+$/u,
    complaint: ['flights_only_letters_allowed', 'Only letters are allowed'],
  },
  alphanumeric: {
    pattern: /^[\p{L}\d]+$/u,
    complaint: ['flights_only_letters_numbers_allowed', 'Only letters and numbers are allowed'],
  },
  number: {
    pattern: /^\d+$/,
    complaint: ['flights_only_numbers_allowed', 'Only numbers are allowed'],
  },
};

/** What is wrong with a filled field. */
export function checkValue(
  {type, validation = type}: FormField,
  value: string,
  {phone, traveller}: {phone: PhoneData; traveller?: PassengerType},
): Complaint | undefined {
  switch (validation) {
    case 'email':
      return validateEmail(value.trim())
        ? undefined
        : ['flights_invalid_email_format', 'Invalid email format'];
    case 'phone':
      return phone.isValid ? undefined : ['flights_invalid_phone_number', 'Invalid phone number'];
    case 'dob':
      return traveller && validateAge(value, traveller);
    case 'expiry':
      return validateExpiryDate(value);
    default: {
      const rule = PATTERNS[validation];
      return rule && !rule.pattern.test(value.trim()) ? rule.complaint : undefined;
    }
  }
}
