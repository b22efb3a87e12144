import type {PassengerEntry} from '@/records/flight';

const TITLE = ['title', 'salutation'];
const FIRST = ['firstname', 'givenname'];
const LAST = ['lastname', 'familyname', 'surname'];

const bare = (key: string) => key.toLowerCase().replace(/[_\s]/g, '');

/** Back ends write the keys of their forms in many ways: "First Name", "first_name". */
function valueOf(values: Record<string, string>, names: string[]): string {
  const entries = Object.entries(values).filter(([, value]) => value);
  return names.map(name => entries.find(([key]) => bare(key) === name)?.[1]).find(Boolean) ?? '';
}

/** As the traveller's form says it; without a name, which ticket it is: "Adult 1". */
export function getPassengerName({
  data,
  isCompleted,
  subtitle,
  label,
}: Pick<PassengerEntry, 'data' | 'isCompleted' | 'subtitle' | 'label'>): string {
  const values = data?.data ?? {};
  const [title, ...names] = [TITLE, FIRST, LAST].map(keys => valueOf(values, keys).trim());
  return names.some(Boolean)
    ? [title, ...names].filter(Boolean).join(' ')
    : (isCompleted && subtitle) || label;
}
