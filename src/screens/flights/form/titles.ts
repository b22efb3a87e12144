import type {FormField} from '@/records/flight';

import {type FormValues, isNamePart} from './definitions';

const MALE = ['mr', 'mister', 'sir', 'السيد', 'سيد', 'mstr', 'master'];
const FEMALE = ['ms', 'mrs', 'miss', 'madam', 'السيدة', 'سيدة', 'الآنسة', 'آنسة'];

const bare = (title: string) => title.trim().toLowerCase().replace(/\.$/, '');

export const isMaleTitle = (title: string): boolean => MALE.includes(bare(title));

/** The usual title of a man or a woman, if it is among those that can be chosen. */
export const pickTitle = (titles: string[], isMale: boolean): string | undefined =>
  (isMale ? MALE : FEMALE)
    .map(wanted => titles.find(title => bare(title) === wanted))
    .find(Boolean);

/** The other gender's usual title gives way to that of the chosen one. Whatever else was picked stays. */
export function withTitleOfGender(fields: FormField[], values: FormValues): FormValues {
  const gender = values[fields.find(({type}) => type === 'gender')?.key ?? ''];
  const field = fields.find(one => one.options?.length && isNamePart(one, 'title'));
  const isMale = gender === 'Male';
  // Of genders that a form names otherwise, nobody can tell which is whose: the title stays.
  if (!field || !(isMale || gender === 'Female')) {
    return values;
  }
  const titles = field.options?.map(({value}) => value) ?? [];
  const own = pickTitle(titles, isMale);
  const other = pickTitle(titles, !isMale);
  return own && values[field.key] === other ? {...values, [field.key]: own} : values;
}
