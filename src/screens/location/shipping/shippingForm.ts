import type {ShippingAddress} from '@/records/address';
import type {ShippingCountry, ShippingPayload} from '@/store/addresses/addressRequests';

export type ShippingForm = Pick<
  ShippingAddress,
  | 'contact_name'
  | 'mobile_code'
  | 'mobile_number'
  | 'country_name'
  | 'state'
  | 'address'
  | 'address_option'
  | 'postal_code'
> & {country_code_for_address: number | null};

export const emptyShippingForm: ShippingForm = {
  contact_name: '',
  mobile_code: '',
  mobile_number: '',
  country_name: '',
  country_code_for_address: null,
  state: '',
  address: '',
  address_option: '',
  postal_code: '',
};

/** A saved address to edit. Records of older versions carry numbers where the form has texts. */
export const fromShippingAddress = (address: Partial<ShippingAddress>): ShippingForm => ({
  contact_name: address.contact_name ?? '',
  mobile_code: String(address.mobile_code ?? ''),
  mobile_number: String(address.mobile_number ?? ''),
  country_name: address.country_name ?? '',
  country_code_for_address: address.country_code ?? null,
  state: address.state ?? '',
  address: address.address ?? '',
  address_option: address.address_option ?? '',
  postal_code: String(address.postal_code ?? ''),
});

export const countryOf = (
  {country_code_for_address}: ShippingForm,
  countries: readonly ShippingCountry[],
) => countries.find(({code}) => code === country_code_for_address);

/** The calling code comes along with the country. */
export const withCountry = (form: ShippingForm, country: ShippingCountry): ShippingForm => ({
  ...form,
  country_name: country.english_name,
  country_code_for_address: country.code,
  mobile_code: country.country_mobile_code?.replace('+', '') ?? form.mobile_code,
});

const REQUIRED = [
  'contact_name',
  'mobile_number',
  'country_code_for_address',
  'state',
  'address',
] as const;
export type Required = (typeof REQUIRED)[number];

/** A parcel does not arrive without these. */
export const findMissing = (form: ShippingForm): Required[] =>
  REQUIRED.filter(field => !String(form[field] ?? '').trim());

export const shippingBody = (
  form: ShippingForm,
  market: Pick<ShippingPayload, 'country_code' | 'currency_code'>,
): ShippingPayload => ({
  ...form,
  country_code_for_address: form.country_code_for_address ?? 0,
  city: form.state,
  // The carrier asks for an identity card's number, and takes this one for none.
  identity: '00000000',
  ...market,
});
