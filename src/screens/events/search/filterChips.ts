import type {EventChip} from '@/records/event';

const codeOf = ({type, filter_type, key, slug, code, icon}: EventChip) =>
  (type ?? filter_type ?? key ?? slug ?? code ?? icon ?? '').toLowerCase();

export function isDateFilterChip(chip: EventChip): boolean {
  const {is_date, is_calendar, has_date_picker, open_calendar} = chip;
  const kind = codeOf(chip);
  return (
    [is_date, is_calendar, has_date_picker, open_calendar].includes(true) ||
    kind.includes('date') ||
    kind === 'calendar'
  );
}

/** Events that are sold here. */
export function isMovaroFilterChip(chip: EventChip): boolean {
  const {show_logo, is_movaro, is_movaro_booking, show_movaro_logo} = chip;
  return (
    [show_logo, is_movaro, is_movaro_booking, show_movaro_logo].includes(true) ||
    codeOf(chip).includes('movaro')
  );
}

/** The ids that a route or a link may carry as a list, one id, or a text with commas. */
export function normalizeFilterIds(given: unknown): string[] {
  const all: unknown[] = Array.isArray(given)
    ? given
    : typeof given === 'string'
      ? given.split(',').map(id => id.trim())
      : [given];
  return all
    .filter(id => typeof id === 'number' || (typeof id === 'string' && id !== ''))
    .map(String);
}
