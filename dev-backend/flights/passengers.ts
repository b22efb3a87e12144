import {type Asked, readText} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';
import {now, type World} from '@dev-backend/world';

import type {formField} from '@/records/flight';
import {isRecord, type Sent} from '@/records/shape';

import type {Search} from './search';

type Field = Omit<Sent<typeof formField>, 'label' | 'placeholder' | 'options'> & {
  key: string;
  label: Words;
  placeholder?: Words;
  /** The English word is also the value. */
  options?: Words[];
};

const FORM: Field[] = [
  {
    key: 'Title',
    label: ['Title', 'اللقب'],
    type: 'dropdown',
    options: [
      ['Mr', 'السيد'],
      ['Mrs', 'السيدة'],
      ['Ms', 'الآنسة'],
      ['Mstr', 'الطفل'],
      ['Miss', 'الطفلة'],
    ],
  },
  {
    key: 'Gender',
    label: ['Gender', 'الجنس'],
    type: 'gender',
    options: [
      ['Male', 'ذكر'],
      ['Female', 'أنثى'],
    ],
  },
  {
    key: 'FirstName',
    label: ['First name', 'الاسم الأول بالإنجليزية'],
    type: 'text',
    validation: 'alpha',
    placeholder: ['As in the passport', 'كما في جواز السفر'],
    englishOnly: true,
  },
  {
    key: 'LastName',
    label: ['Last name', 'اسم العائلة بالإنجليزية'],
    type: 'text',
    validation: 'alpha',
    placeholder: ['As in the passport', 'كما في جواز السفر'],
    englishOnly: true,
  },
  {key: 'DateOfBirth', label: ['Date of birth', 'تاريخ الميلاد'], type: 'date', validation: 'dob'},
  {key: 'PassengerNationality', label: ['Nationality', 'الجنسية'], type: 'nationality'},
  {
    key: 'PassportImage',
    label: ['Passport photo', 'صورة الجواز'],
    type: 'passport_image',
    required: false,
  },
  {
    key: 'PassportNumber',
    label: ['Passport number', 'رقم الجواز'],
    type: 'passport_number',
    validation: 'alphanumeric',
  },
  {
    key: 'PassportExpiryDate',
    label: ['Passport expiry date', 'تاريخ انتهاء الجواز'],
    type: 'date',
    validation: 'expiry',
  },
  {
    key: 'Email',
    label: ['Email', 'البريد الإلكتروني'],
    type: 'email',
    validation: 'email',
    required: false,
  },
  // Older apps asked for it; it is still sent, and not to be drawn.
  {
    key: 'FrequentFlyer',
    label: ['Miles card', 'بطاقة الأميال'],
    type: 'text',
    required: false,
    shown: false,
  },
];

export const formOf = (asked: Pick<Asked, 'language'>): Sent<typeof formField>[] =>
  FORM.map(({label, placeholder, options, ...field}, index) => ({
    required: true,
    shown: true,
    ...field,
    order: index + 1,
    label: say(label, asked),
    ...(placeholder && {placeholder: say(placeholder, asked)}),
    ...(options && {options: options.map(words => ({value: words[0], label: say(words, asked)}))}),
  }));

const LATIN = /^[a-z][a-z' -]*$/i;
const RULES: Partial<Record<string, (value: string, day: string) => boolean>> = {
  FirstName: value => LATIN.test(value),
  LastName: value => LATIN.test(value),
  PassportNumber: value => /^[a-z\d]+$/i.test(value),
  PassportExpiryDate: (value, day) => value.slice(0, 10) > day,
};

const AGES = {adult: [12, 150], child: [2, 11], infant: [0, 1]} as const;
export type Kind = keyof typeof AGES;

function yearsBetween(birth: string, day: string): number {
  const years = Number(day.slice(0, 4)) - Number(birth.slice(0, 4));
  return years - (day.slice(5, 10) < birth.slice(5, 10) ? 1 : 0);
}

/**
 * What is wrong with the passengers of a booking, in words; nothing when all may fly. As the app's
 * form does, it takes their ages on the day of the booking.
 */
export function refusalOf(world: World, sent: unknown, search: Search): Words | undefined {
  const today = now(world).toISOString().slice(0, 10);
  const passengers = (Array.isArray(sent) ? sent : []).filter(isRecord);
  const counts = {adult: search.adults, child: search.children, infant: search.infants};
  const isComplete = Object.entries(counts).every(
    ([kind, count]) => passengers.filter(({type}) => type === kind).length === count,
  );
  if (!isComplete || passengers.length !== search.adults + search.children + search.infants) {
    return ['Please fill in every passenger.', 'يرجى إدخال بيانات جميع المسافرين.'];
  }
  for (const passenger of passengers) {
    const bad = FORM.find(({key, required = true}) => {
      const value = typeof passenger[key] === 'string' ? passenger[key].trim() : '';
      return value ? RULES[key]?.(value, search.out) === false : required;
    });
    if (bad) {
      return [`Please check: ${bad.label[0]}`, `يرجى مراجعة: ${bad.label[1]}`];
    }
    const [from, to] = AGES[passenger.type as Kind];
    const age = yearsBetween(String(passenger.DateOfBirth), today);
    if (age < from || age > to) {
      return ['The age does not fit the ticket.', 'العمر لا يناسب التذكرة.'];
    }
  }
  return undefined;
}

/** By id, as the extras name them. Not every request gives the ids; they count by type from 1. */
export function namesOf(sent: unknown): Record<string, string> {
  const passengers = (Array.isArray(sent) ? sent : []).filter(isRecord);
  return Object.fromEntries(
    passengers.map((passenger, place) => {
      const {type, Title, FirstName, LastName} = passenger;
      const number = passengers.slice(0, place + 1).filter(one => one.type === type).length;
      return [
        `${String(type)}_${number}`,
        [Title, FirstName, LastName].map(readText).join(' ').trim(),
      ];
    }),
  );
}
