import {SectionKind} from '@/constants/listing';
import {section} from '@/records/listing';

import {getCusineAsFilter} from './getCusineAsFilter';

const cuisine = (id: number, show_as_filter = false) => ({id, name_english: '', show_as_filter});
const rail = {items: [cuisine(1, true), cuisine(2), cuisine(3, true)]};
const sortRow = section.read({
  items_type: SectionKind.SORT,
  items: [{filters: []}, {cuisines: [...rail.items, cuisine(4)]}],
});

it.each([
  ['only its own without a choice', [], [1, 3]],
  ['a chosen one of its own in its place', [3], [1, 3]],
  ['other chosen ones first', [4, 2], [2, 4, 1, 3]],
  ['no unknown one', [9], [1, 3]],
])('the rail shows %s', (_, chosen, shown) => {
  const cuisines = getCusineAsFilter(sortRow ? [sortRow] : [], rail, chosen);
  expect(cuisines.map(({id}) => id)).toEqual(shown);
});
