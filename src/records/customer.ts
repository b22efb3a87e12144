import {shownText} from './common';
import {loyalty} from './pearls';
import {
  boolean,
  converted,
  flag,
  id,
  needed,
  nullable,
  number,
  oneOf,
  type Read,
  record,
  scalar,
  text,
  truthy,
} from './shape';

/** 1 is male, 2 female. */
export type Gender = 1 | 2;

/** Any value that is set says "a member": 1, true or the plan's name. */
const proType = converted(scalar, type => (truthy.read(type) ? String(type) : undefined));

export const membership = record({pro_type: proType, pro_savings: text});
export type Membership = Read<typeof membership>;

/** A guest's record is empty. */
export const customer = record({
  id: number,
  first_name: text,
  last_name: text,
  customer_name: text,
  email: text,
  email_id: text,
  mobile_number: text,
  country_mobile_code: text,
  country_mobile_name: text,
  gender: oneOf<Gender>(1, 2),
  customer_gender: text,
  /** "YYYY-MM-DD". */
  date_of_birth: text,
  nationality: text,
  nationality_id: number,
  /** The member number; both names hold the same one. */
  QMID: text,
  Zodaz_ID: text,
  refrence_id: text,
  /** Some sign-ins tell the same by these names. */
  name: text,
  mobile: text,
  phone: text,
  country_code: text,
  dob: text,
  address_version: number,
  is_vip: boolean,
  is_email_verified: boolean,
  user_api_key: text,
  /** Null for a customer without membership. */
  pro_data: nullable(membership),
  /** Absent for a customer outside the pearls club. */
  loyalty_data: loyalty,
});
export type Customer = Read<typeof customer>;

export const dialCode = record({
  id: needed(number),
  /** With its plus. */
  country_mobile_code: needed(text),
  country_name: shownText,
  number_of_digits: number,
});
export type DialCode = Read<typeof dialCode>;

/** A kind of message that the customer can switch off. */
export const preference = record({
  id: needed(id),
  name: shownText,
  description: shownText,
  /** "promotion" or "order". */
  type: text,
  status: flag,
});
export type Preference = Read<typeof preference>;
