import type {SignedIn} from '@dev-backend/guards';
import {say, type Words} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import type {Flag} from '@/records/common';
import type {Preference, preference} from '@/records/customer';
import type {Sent} from '@/records/shape';

type Row = Pick<Preference, 'type' | 'status'> & {id: number; name: Words; description: Words};

/** The app tells the kinds apart by the Latin word in the name, in Arabic as well. */
const ROWS: Row[] = [
  {
    id: 1,
    type: 'promotion',
    status: 1,
    name: ['Push notifications', 'إشعارات Push'],
    description: ['Offers and news on this phone', 'العروض والأخبار على هذا الهاتف'],
  },
  {
    id: 2,
    type: 'promotion',
    status: 1,
    name: ['Email', 'البريد الإلكتروني Email'],
    description: ['The best of the week, on Thursdays', 'أفضل عروض الأسبوع كل خميس'],
  },
  {
    id: 3,
    type: 'promotion',
    status: 0,
    name: ['SMS', 'رسائل SMS'],
    description: ['Only for offers that end today', 'فقط للعروض التي تنتهي اليوم'],
  },
  {
    id: 4,
    type: 'promotion',
    status: 0,
    name: ['WhatsApp', 'واتساب WhatsApp'],
    description: ['Messages from +974 5500 0001', 'رسائل من ‎+974 5500 0001'],
  },
  {
    id: 5,
    type: 'order',
    status: 1,
    name: ['Order status', 'حالة الطلب Order'],
    description: ['From the kitchen to your door', 'من المطبخ حتى باب منزلك'],
  },
  {
    id: 6,
    type: 'order',
    status: 1,
    name: ['Invoices', 'الفواتير Invoice'],
    description: ['By email after each order', 'بالبريد الإلكتروني بعد كل طلب'],
  },
];

/** What each customer switched, by the preference's id. */
export const preferencesIn = recordsOf(
  'preferences',
  (): Record<number, Record<number, Flag>> => ({}),
);

export function preferenceList(asked: SignedIn): Sent<typeof preference>[] {
  const choices = preferencesIn(asked.world)[asked.account.id] ?? {};
  return ROWS.map(row => ({
    ...row,
    id: row.type === 'order' ? String(row.id) : row.id,
    name: say(row.name, asked),
    description: say(row.description, asked),
    status: choices[row.id] ?? row.status,
  }));
}
