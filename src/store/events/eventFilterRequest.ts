import type {EventFilterBody} from '@/records/routes/events';

/** What events are narrowed down by. */
export type EventFilterParams = {
  search?: string;
  category_id?: string | number | (string | number | null)[] | null;
  filter_id?: string | number | (string | number | null)[] | null;
  filter_start_date?: string;
  filter_end_date?: string;
  language_id?: number;
};

type Normalized = Omit<Required<EventFilterParams>, 'category_id' | 'filter_id' | 'language_id'> & {
  category_id: string[];
  filter_id: string[];
  language_id?: number;
};

function sortIds(ids: EventFilterParams['filter_id']): string[] {
  const all = Array.isArray(ids) ? ids : [ids];
  return all
    .filter(id => id !== null && id !== undefined && id !== '')
    .map(String)
    .sort();
}

/** The same wishes in one form, whatever their order and spelling. A bare text is a search. */
export function normalizeEventFilterParams(given: EventFilterParams | string = {}): Normalized {
  const params = typeof given === 'string' ? {search: given} : given;
  return {
    search: params.search?.trim() ?? '',
    category_id: sortIds(params.category_id),
    filter_id: sortIds(params.filter_id),
    filter_start_date: params.filter_start_date ?? '',
    filter_end_date: params.filter_end_date ?? '',
    ...(params.language_id !== undefined && {language_id: params.language_id}),
  };
}

/** Names a request: the same wishes have the same answer. */
export const buildEventFilterRequestId = (params?: EventFilterParams | string) =>
  JSON.stringify(normalizeEventFilterParams(params));

export const toEventFilterApiQuery = ({
  category_id,
  filter_id,
  ...params
}: Normalized): EventFilterBody => ({
  ...params,
  category_id: JSON.stringify(category_id),
  filter_id: JSON.stringify(filter_id),
});
