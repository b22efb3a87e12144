import type {FormField} from '@/records/flight';

export type FormValues = Record<string, string>;

/** What a form holds beside its texts. */
export type PhoneData = {countryCode: string; mobile: string; isValid: boolean};
export const NO_PHONE: PhoneData = {countryCode: '', mobile: '', isValid: false};

/** A blank at the end of a name is a typing aid's, not the passport's. */
export const trimmed = (values: FormValues): FormValues =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, value.trim()]));

const bare = (key: string) => key.toLowerCase().replace(/[_\s]/g, '');

/** Fields have no kind of their own for a name: their words tell, or in other languages their keys. */
const NAMES = {
  title: {labels: ['title', 'salutation'], keys: ['title', 'salutation']},
  firstName: {
    labels: ['first name', 'given name', 'firstname'],
    keys: ['firstname', 'givenname'],
  },
  lastName: {
    labels: ['last name', 'family name', 'lastname', 'surname'],
    keys: ['lastname', 'familyname', 'surname'],
  },
};
export type NamePart = keyof typeof NAMES;

export function isNamePart({key, label}: FormField, part: NamePart): boolean {
  const {labels, keys} = NAMES[part];
  return (
    labels.some(words => label.toLowerCase().includes(words)) ||
    keys.some(name => bare(key).includes(name))
  );
}

/** The first filled field that holds this part of the name. */
const valueOf = (fields: FormField[], values: FormValues, part: NamePart) =>
  fields
    .filter(field => isNamePart(field, part))
    .map(({key}) => values[key]?.trim())
    .find(Boolean);

/** "Mr Ali Hassan", of what the form holds of it. */
export const fullNameIn = (fields: FormField[], values: FormValues): string =>
  (['title', 'firstName', 'lastName'] as const)
    .map(part => valueOf(fields, values, part))
    .filter(Boolean)
    .join(' ');

/** A date is of birth when its check says so, or its words, unless it tells how long a passport lasts. */
export function isBirthDate({type, validation, key, label}: FormField): boolean {
  const words = `${key} ${label}`;
  return (
    type === 'date' &&
    (validation === 'dob' || (/dob|birth/i.test(words) && !/expiry|validity/i.test(words)))
  );
}

export const inOrderShown = (fields: FormField[]): FormField[] =>
  fields.filter(({shown}) => shown).sort((one, other) => one.order - other.order);

/** Other countries may be asked for by the same control, such as the one that issued the passport. */
export function isNationality(field: FormField, fields: FormField[]): boolean {
  const countries = fields.filter(({type}) => type === 'nationality');
  return field === (countries.find(({key}) => /nationality/i.test(key)) ?? countries[0]);
}

/** The request names a nationality by a key of its own, whatever the form calls it. */
export function withNationality(
  fields: FormField[],
  values: FormValues,
  {name, id}: {name?: string; id?: number | string | null},
): FormValues {
  const key = fields.find(field => isNationality(field, fields))?.key;
  return {
    ...values,
    // The id of another country must not stay beside the new name.
    ...(name && {PassengerNationality: name, nationalityId: '', ...(key && {[key]: name})}),
    ...(id && {nationalityId: String(id)}),
  };
}
