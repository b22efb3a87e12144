import {arabicLine, leftToRight} from '@/i18n/bidi';
import {dayText} from '@/i18n/days';
import type {FormField} from '@/records/flight';
import type {FlightFormStart} from '@/screens/flights/form/useFlightForm';

export type ConfirmationRow = {key: string; label: string; value: string};

/** What was entered, as the customer reads it once more. */
export function getConfirmationData(
  fields: FormField[],
  {values, phone, passportImage}: FlightFormStart,
  words: Record<'uploaded' | 'male' | 'female', string>,
): ConfirmationRow[] {
  const shown = ({type, key}: FormField) => {
    switch (type) {
      case 'passport_image':
        return passportImage ? words.uploaded : '';
      case 'phone':
        return phone.mobile && phone.countryCode
          ? leftToRight(`+${phone.countryCode} ${phone.mobile}`)
          : phone.mobile;
      case 'gender':
        return values[key] && words[values[key] === 'Female' ? 'female' : 'male'];
      case 'date':
        return dayText(values[key] ?? '');
      default:
        return values[key] ?? '';
    }
  };
  return fields
    .map(field => ({key: field.key, label: field.label, value: shown(field) ?? ''}))
    .filter(({value}) => value !== '');
}

const NAME_KEYS = ['title', 'firstname', 'first_name', 'lastname', 'last_name'];
const NAME_LABELS = ['title', 'first', 'last', 'عائلة', 'أول', 'لقب'];
const CONTACT_WORDS = ['email', 'phone', 'contact'];
const CONTACT_LABELS = ['بريد', 'اتصال'];

const hasAny = (text: string, words: string[]) =>
  words.some(word => text.toLowerCase().includes(word));

const isNameField = ({key, label}: ConfirmationRow) =>
  hasAny(key, NAME_KEYS) || hasAny(label, NAME_LABELS);

const isContactField = ({key, label}: ConfirmationRow) =>
  hasAny(`${key} ${label}`, CONTACT_WORDS) || hasAny(label, CONTACT_LABELS);

const SHOWN_DETAILS = 3;

export const getGivenNames = (rows: ConfirmationRow[]): string =>
  rows
    .filter(isNameField)
    .map(({value}) => value)
    .join(' ');

export const getOtherDetails = (rows: ConfirmationRow[]): string =>
  arabicLine(
    rows
      .filter(row => !isNameField(row) && !isContactField(row))
      .slice(0, SHOWN_DETAILS)
      .map(({value}) => value)
      .join(' / '),
  );
