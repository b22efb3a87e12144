import type {CommonParams} from '@/navigation/params';
import {SearchFilterKey} from '@/records/search';
import {boolean, number, orElse, record, text} from '@/records/shape';

const assistantSearch = record({
  search: orElse(text, ''),
  platform_id: number,
  platform: number,
  have_discount: boolean,
  free_delivery: boolean,
});

/** The search that the assistant has prepared, if the page was opened with one. */
export function readySearchOf(params: CommonParams['SearchVendor']) {
  const given = assistantSearch.read(params?.search_params);
  return (
    given && {
      text: given.search,
      platformId: given.platform_id ?? given.platform,
      filterKeys: [
        ...(given.have_discount ? [SearchFilterKey.OFFERS] : []),
        ...(given.free_delivery ? [SearchFilterKey.FREE_DELIVERY] : []),
      ],
    }
  );
}
