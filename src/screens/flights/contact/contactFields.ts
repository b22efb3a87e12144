import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {FlightContact, FormField} from '@/records/flight';
import {
  type FormValues,
  fullNameIn,
  inOrderShown,
  isBirthDate,
  isNamePart,
  NO_PHONE,
  type PhoneData,
} from '@/screens/flights/form/definitions';
import type {FlightFormStart} from '@/screens/flights/form/useFlightForm';
import {
  type Account,
  asTyped,
  namesOf,
  phoneOf,
} from '@/screens/flights/passengers/fillFromAccount';
import {unmaskedEmail} from '@/utils/unmaskedEmail';

type Words = Record<'phone' | 'phoneHint' | 'address' | 'addressHint', string>;

const isOfPassport = ({type, key, label, validation}: FormField) =>
  type.startsWith('passport') || validation === 'expiry' || /passport/i.test(key + label);

/** Only a traveller has these. */
const isPersonal = (field: FormField) =>
  field.type === 'nationality' ||
  field.validation === 'dob' ||
  field.key === 'Title' ||
  (field.type === 'dropdown' && isNamePart(field, 'title')) ||
  isBirthDate(field);

const added = {required: true, shown: true, englishOnly: false};

/** A contact is asked for what a passenger is, less what belongs to a journey; and always how to be reached. */
export function contactFields(definitions: FormField[], words: Words): FormField[] {
  const kept = definitions.filter(
    field => field.shown && !isPersonal(field) && !isOfPassport(field),
  );
  const hasPhone = kept.some(({type, key}) => type === 'phone' || key === 'ContactNumber');
  const hasAddress = kept.some(({key}) => key === 'Address');
  const more: FormField[] = [
    ...(hasPhone
      ? []
      : [
          {
            ...added,
            key: 'ContactNumber',
            type: 'phone',
            validation: 'phone',
            order: 100,
            label: words.phone,
            placeholder: words.phoneHint,
          },
        ]),
    ...(hasAddress
      ? []
      : [
          {
            ...added,
            key: 'Address',
            type: 'text',
            order: 101,
            label: words.address,
            placeholder: words.addressHint,
          },
        ]),
  ];
  return inOrderShown([...kept, ...more]);
}

const isEmail = ({type, key}: FormField) => type === 'email' || key === 'Email';
const isGender = ({type, key}: FormField) => type === 'gender' || key === 'Gender';

const GENDERS: Partial<Record<string, string>> = {1: 'Male', 2: 'Female'};

const addressOf = (place: DeliveryDetails | null) =>
  place?.AddressDetailsForEdit?.custumer_address ||
  place?.address ||
  place?.delivery_address_shortname;

function valueFor(field: FormField, account: Account, place: DeliveryDetails | null) {
  const {customer} = account;
  const [first, last] = namesOf(account);
  if (isEmail(field)) {
    return unmaskedEmail(customer.email_id, customer.email);
  }
  if (isGender(field)) {
    return GENDERS[customer.gender ?? ''];
  }
  if (field.key === 'Address') {
    return addressOf(place);
  }
  return isNamePart(field, 'firstName')
    ? asTyped(first, field)
    : isNamePart(field, 'lastName')
      ? asTyped(last, field)
      : undefined;
}

/** The customer who books is the contact, until they say otherwise. */
export function contactOfAccount(
  fields: FormField[],
  account: Account,
  place: DeliveryDetails | null,
): FlightFormStart {
  const values = fields.map(field => [
    field.key,
    valueFor(field, account, place) || field.defaultValue || '',
  ]);
  return {values: Object.fromEntries(values) as FormValues, phone: phoneOf(account) ?? NO_PHONE};
}

export function toContact(
  fields: FormField[],
  values: FormValues,
  {countryCode, mobile}: PhoneData,
): FlightContact {
  const email = fields.find(isEmail)?.key ?? '';
  return {
    contactName: fullNameIn(fields, values),
    email: values[email]?.trim() ?? '',
    country: '',
    regionCode: '',
    countryCode,
    phoneNumber: mobile,
    phone: mobile,
    fullPhone: `+${countryCode}${mobile}`,
    address: values.Address?.trim() ?? '',
  };
}
