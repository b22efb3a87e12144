import type {FlightFilter} from '@/records/flight';

export type FilterConfig = FlightFilter['config'];
/** One value (null when there is nothing to choose), or those that were ticked, in their order. */
export type Selection = string | null | string[];

export const isSingle = ({type}: Pick<FilterConfig, 'type'>) =>
  type === 'single_select' || type === 'radio';

/** What the sheet starts with, and returns to when it is cleared. One choice is always made. */
export function firstSelection(config: FilterConfig, current: Selection | undefined): Selection {
  if (isSingle(config)) {
    return (typeof current === 'string' && current) || (config.values[0]?.value ?? null);
  }
  return Array.isArray(current) ? current : [];
}

export function toggled(selection: Selection, value: string): Selection {
  if (!Array.isArray(selection)) {
    return value;
  }
  return selection.includes(value)
    ? selection.filter(other => other !== value)
    : [...selection, value];
}
