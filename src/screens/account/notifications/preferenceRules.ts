import type {Preference} from '@/records/customer';

export type PreferenceKind = 'whatsapp' | 'sms' | 'invoice' | 'email' | 'push' | 'order' | 'other';

/** By the words in a preference's name; the first match counts. */
const KINDS: [words: RegExp, kind: PreferenceKind][] = [
  [/whatsapp/, 'whatsapp'],
  [/sms/, 'sms'],
  [/invoice/, 'invoice'],
  [/email/, 'email'],
  [/notification|push/, 'push'],
  [/order|status/, 'order'],
];

export const resolveKind = ({name}: Preference): PreferenceKind =>
  KINDS.find(([words]) => words.test(name.toLowerCase()))?.[1] ?? 'other';

const ANALYTICS_KEYS: Partial<Record<PreferenceKind, string>> = {
  order: 'order_status_updates',
  push: 'promotional_notifications',
  email: 'promotional_email',
  sms: 'promotional_sms',
  whatsapp: 'promotional_whatsapp',
  invoice: 'invoice_notifications',
};

const toSnakeCase = (text: string) =>
  text
    .trim()
    .toLowerCase()
    .replace(/\W+/g, '_')
    .replace(/^_+|_+$/g, '');

const permissionAnalyticsKey = (preference: Preference): string =>
  ANALYTICS_KEYS[resolveKind(preference)] ??
  (toSnakeCase(preference.name) || `preference_${preference.id}`);

/** What the customer allows now, as analytics reports it. */
export const buildPermissionSnapshot = (preferences: readonly Preference[]) =>
  Object.fromEntries(
    preferences.map(preference => [permissionAnalyticsKey(preference), preference.status === 1]),
  );
