import i18n from '@/i18n';
import {getStore} from '@/services/storeAccess';

import {type Locale, selectLocale} from './splashSlice';

/** A single text of the table; an empty one counts as missing. */
export function textOf(table: Locale | undefined, key: string): string | undefined {
  const text = table?.[key];
  return typeof text === 'string' && text !== '' ? text : undefined;
}

/** `useText` for code outside React. */
export const text = (key: string, english = ''): string =>
  textOf(selectLocale(getStore().getState()), key) ?? i18n.t(key) ?? english;
