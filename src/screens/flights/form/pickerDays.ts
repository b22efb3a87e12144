import {type Day, dayOf, readDay, today, yearOf} from '@/i18n/days';
import type {FormField, PassengerType} from '@/records/flight';

import {isBirthDate} from './definitions';

const OLDEST = 110;
const LONGEST_VALID = 20;
const USUAL_AGE: Partial<Record<PassengerType, number>> = {infant: 2, child: 12};
const USUAL_YEAR = 1990;

type Wheels = {day: Day; firstYear: number; lastYear: number};

/** Where the wheels stand for a date field, and how far they turn. */
export function pickerDays(
  field: FormField | undefined,
  value?: string,
  traveller: PassengerType = 'adult',
): Wheels {
  const thisYear = yearOf(today());
  const chosen = readDay(value);
  if (field?.validation === 'expiry') {
    return {day: chosen ?? today(), firstYear: thisYear, lastYear: thisYear + LONGEST_VALID};
  }
  const isBirth = field !== undefined && isBirthDate(field);
  const age = isBirth ? USUAL_AGE[traveller] : undefined;
  return {
    day: chosen ?? dayOf(age === undefined ? USUAL_YEAR : thisYear - age, 1, 1),
    firstYear: thisYear - OLDEST,
    lastYear: isBirth ? thisYear : thisYear + LONGEST_VALID,
  };
}
