import {PlatformType} from '@/constants/enumerations';
import {type ListingSection, section} from '@/records/listing';

import {expandVendorRows} from './sectionRows';

const {RESTAURANT, GROCERY, STARS} = PlatformType;
const entries = (count: number, more = {}) =>
  Array.from({length: count}, (_, id) => ({id, ...more}));
const sellers = entries(2, {products: entries(1)});
const vendors = {items_type: 'vendors', category_slug: 'shelves'};
const main = {items_type: 'vendors', category_slug: 'default'};

it.each<[string, PlatformType, object, number[]]>([
  ['grocers with products', GROCERY, {...vendors, items: sellers}, [0, 0]],
  ['grocers without', GROCERY, {...vendors, items: entries(2)}, [2]],
  ['restaurants with products', RESTAURANT, {...vendors, items: sellers}, [2]],
  ['restaurants on a picture', RESTAURANT, {...vendors, bg_image: 'a', items: sellers}, [0, 0]],
  ['the main list on a picture', GROCERY, {...main, bg_image: 'a', items: sellers}, [2]],
  ["Ridir's list", STARS, {...main, bg_image: 'a', items: entries(7)}, [3, 3, 1]],
  ['an empty Ridir list', STARS, {...main, items: []}, [0]],
  ['pages of products', GROCERY, {items_type: 'paginated_products', items: entries(5)}, [2, 2, 1]],
  ['a product rail', GROCERY, {items_type: 'products', is_swimline: 1, items: entries(5)}, [5]],
])('cuts %s into rows whose keys differ', (_, vertical, sent, lengths) => {
  const both = ['a', 'b'].map(uniqueKey => section.read({...sent, uniqueKey}) as ListingSection);
  const rows = expandVendorRows(both, vertical);
  expect(rows.map(row => row.items.length)).toEqual([...lengths, ...lengths]);
  expect(new Set(rows.map(row => ('key' in row ? row.key : row.uniqueKey))).size).toBe(rows.length);
});
