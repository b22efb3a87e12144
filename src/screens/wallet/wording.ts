import {leftToRight} from '@/i18n/bidi';

/** A recipient without a name is called by their number, whose groups Arabic would reverse. */
export const shownName = (name: string) => (/^\+[\d ]+$/.test(name) ? leftToRight(name) : name);

/** Fills the first "{name}" of each name. A value is never read for placeholders of its own. */
export function fill(template: string, values: Record<string, string | number>): string {
  const open = new Set(Object.keys(values));
  return template.replace(/\{(\w+)\}/g, (placeholder, name: string) =>
    open.delete(name) ? shownName(String(values[name])) : placeholder,
  );
}

/** "+974 5500 0132", in this order also inside Arabic. */
export const formatPhoneLabel = (callingCode: string, digits: string) =>
  leftToRight(`${callingCode} ${digits.replace(/(\d)(\d{4})$/, '$1 $2')}`.trim());

/** "#" for a number: its "+" would look like a button that adds somebody. */
export const memberInitial = (name: string) =>
  Array.from(name.trim())[0]?.toUpperCase().replace('+', '#') ?? '?';
