import {dayOf, today, yearOf} from '@/i18n/days';
import type {Customer} from '@/records/customer';
import type {FormField, PassengerEntry, PassengerType} from '@/records/flight';
import {
  type FormValues,
  isBirthDate,
  isNamePart,
  NO_PHONE,
  withNationality,
} from '@/screens/flights/form/definitions';
import {isMaleTitle} from '@/screens/flights/form/titles';
import type {FlightFormStart} from '@/screens/flights/form/useFlightForm';
import {unmaskedEmail} from '@/utils/unmaskedEmail';

const valuesOf = (entry?: PassengerEntry): FormValues => entry?.data?.data ?? {};

const isMaleAdult = (entry: PassengerEntry) => {
  const {Gender, Title = ''} = valuesOf(entry);
  return Gender === 'Male' || isMaleTitle(Title);
};

function getLastNameFromPassenger(fields: FormField[], entry?: PassengerEntry): string {
  const values = valuesOf(entry);
  const key = fields.find(field => isNamePart(field, 'lastName'))?.key ?? '';
  return (
    [values[key], values.LastName, values.lastName, values.last_name]
      .map(name => name?.trim())
      .find(Boolean) ?? ''
  );
}

/** A day of birth of the right age, from which the true one is not far. */
const USUAL_AGE: Partial<Record<PassengerType, number>> = {infant: 1, child: 7};

/** A child has the nationality of the adult who books, and a father's name where there is one father. */
function childValues(fields: FormField[], {type}: PassengerEntry, others: PassengerEntry[]) {
  const adults = others.filter(entry => entry.type === 'adult');
  const lead = adults.find(({isCompleted}) => isCompleted);
  const men = adults.filter(isMaleAdult);
  const known = valuesOf(lead);
  const lastName = getLastNameFromPassenger(fields, men.length === 1 ? men[0] : lead);
  const lastNameKey = fields.find(field => isNamePart(field, 'lastName'))?.key;
  const birthKey = fields.find(isBirthDate)?.key;
  return {
    ...withNationality(
      fields,
      {},
      {
        name: known.PassengerNationality || known.Nationality || known.nationality,
        id: known.nationalityId || known.nationality_id,
      },
    ),
    ...(lastNameKey && lastName && {[lastNameKey]: lastName}),
    ...(birthKey && {[birthKey]: dayOf(yearOf(today()) - (USUAL_AGE[type] ?? 0), 1, 1)}),
  };
}

const adultValues = (fields: FormField[], customer: Customer): FormValues => {
  const {nationality, nationality_id} = customer;
  const email = unmaskedEmail(customer.email_id, customer.email);
  return {
    ...withNationality(fields, {}, {name: nationality, id: nationality_id}),
    ...(email && {Email: email}),
  };
};

/** What a passenger's form opens with: what was saved, or what is known of somebody new. */
export function startingValues(
  fields: FormField[],
  entry: PassengerEntry,
  others: PassengerEntry[],
  customer: Customer,
): FlightFormStart {
  const {data, isCompleted} = entry;
  if (data && isCompleted) {
    const {countryCode = '', mobile = '', passportImage} = data;
    return {
      values: data.data,
      phone: {countryCode, mobile, isValid: Boolean(countryCode || mobile)},
      passportImage,
    };
  }
  return {
    values: {
      ...Object.fromEntries(fields.map(({key, defaultValue = ''}) => [key, defaultValue])),
      ...(entry.type === 'adult'
        ? adultValues(fields, customer)
        : childValues(fields, entry, others)),
    },
    phone: NO_PHONE,
  };
}
