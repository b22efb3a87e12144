import {FIXED_LENGTHS, nationalDigits} from '@/components/form/phone/phoneNumber';
import type {ShippingAddress} from '@/records/address';
import type {ShippingCountry, ShippingPayload} from '@/records/routes/addresses';
import {type Id, isSameId} from '@/records/shape';
import {digitsOf, typedCode} from '@/utils/digits';

export type ShippingForm = Pick<
  ShippingAddress,
  | 'contact_name'
  | 'mobile_code'
  | 'mobile_number'
  | 'state'
  | 'address'
  | 'address_option'
  | 'postal_code'
> & {country_code_for_address: Id | null};

export const emptyShippingForm: ShippingForm = {
  contact_name: '',
  mobile_code: '',
  mobile_number: '',
  country_code_for_address: null,
  state: '',
  address: '',
  address_option: '',
  postal_code: '',
};

/** A saved address to edit. */
export const fromShippingAddress = (address: Partial<ShippingAddress>): ShippingForm => ({
  contact_name: address.contact_name ?? '',
  mobile_code: address.mobile_code ?? '',
  mobile_number: address.mobile_number ?? '',
  country_code_for_address: address.country_code ?? null,
  state: address.state ?? '',
  address: address.address ?? '',
  address_option: address.address_option ?? '',
  postal_code: address.postal_code ?? '',
});

export const countryOf = (
  {country_code_for_address}: ShippingForm,
  countries: readonly ShippingCountry[],
) => countries.find(({code}) => isSameId(code, country_code_for_address));

/** The calling code comes along with the country. A number that was filled in before may begin with it. */
export function withCountry(form: ShippingForm, country: ShippingCountry): ShippingForm {
  const mobile_code = country.country_mobile_code?.replace('+', '') ?? form.mobile_code;
  return {
    ...form,
    country_code_for_address: country.code,
    mobile_code,
    mobile_number: nationalDigits(form.mobile_number, mobile_code),
  };
}

const REQUIRED = ['contact_name', 'mobile_number', 'state', 'address'] as const;

/** The entries without which a parcel does not arrive. The country has to be one of the list. */
export const findMissing = (
  form: ShippingForm,
  country: ShippingCountry | undefined,
): (keyof ShippingForm)[] => [
  ...REQUIRED.filter(field => !form[field].trim()),
  ...(country ? [] : (['country_code_for_address'] as const)),
];

/**
 * The 0 that many dial inside their country leads nowhere behind its calling code. It goes where no number
 * has one of its own, as in the countries whose numbers have one length.
 */
const labelNumber = ({mobile_number, mobile_code}: ShippingForm) =>
  digitsOf(mobile_code) in FIXED_LENGTHS ? mobile_number.replace(/^0(?!0)/, '') : mobile_number;

/** A saved address holds only its country's code, so the name comes from the list of countries. */
export const shippingBody = (form: ShippingForm, country: ShippingCountry) =>
  ({
    ...form,
    mobile_number: labelNumber(form),
    country_name: country.english_name,
    country_code_for_address: country.code,
    city: form.state,
    postal_code: typedCode(form.postal_code),
    // The carrier asks for an identity card's number, and takes this one for none.
    identity: '00000000',
  }) satisfies Partial<ShippingPayload>;
