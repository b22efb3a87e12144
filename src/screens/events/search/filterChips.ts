import type {EventChip} from '@/records/event';

const codeOf = ({type = ''}: EventChip) => type.toLowerCase();

export const isDateFilterChip = (chip: EventChip) =>
  chip.is_date || codeOf(chip).includes('date') || codeOf(chip) === 'calendar';

/** Events that are sold here. */
export const isMovaroFilterChip = (chip: EventChip) =>
  chip.show_logo || codeOf(chip).includes('movaro');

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
