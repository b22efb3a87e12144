import type {Flag} from './common';
import type {Loyalty} from './pearls';

export type Customer = {
  id: number;
  first_name: string;
  last_name: string;
  customer_name: string;
  email: string;
  email_id: string;
  mobile_number: string;
  country_mobile_code: string;
  country_mobile_name: string;
  gender: 1 | 2 | null;
  customer_gender: string;
  /** "YYYY-MM-DD". */
  date_of_birth: string | null;
  nationality: string;
  nationality_id: number | null;
  /** The member number; both names hold the same one. */
  QMID: string;
  Zodaz_ID: string;
  refrence_id: string;
  address_version: number;
  is_vip: boolean;
  is_email_verified: boolean;
  user_api_key: string;
  /** Null for a customer without membership. */
  pro_data: {pro_type: string; pro_savings: number} | null;
  /** Absent for a customer outside the pearls club. */
  loyalty_data?: Loyalty;
};

export type DialCode = {
  id: number;
  country_mobile_code: string;
  country_name: string;
  number_of_digits: number;
};

/** A kind of message that the customer can switch off. */
export type Preference = {
  id: number;
  name: string;
  description: string;
  type: 'promotion' | 'order';
  status: Flag;
};
