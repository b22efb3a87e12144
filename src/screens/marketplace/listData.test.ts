import {marketplaceRoute} from '@/records/routes/marketplace';
import {emptyPage, takeReply} from '@/store/marketplace/pages';

import {buildMarketplaceListData, findSortStickyIndex} from './listData';

it('makes rows with keys of their own from a reply in any order', () => {
  const rail = {items_type: 'products', is_swimline: '1', category_id: 5, items: [{id: 90}]};
  const shops = {items_type: 'vendors', is_section: 1, items: [{id: 7}, {vendor_id: 8}]};
  const items = [
    ...[{id: 1}, {product_id: 2}, {id: 3}, {...rail, Filter_id: 301}, {id: 4}, shops, shops],
    ...[{id: 50, items_type: 'banners', items: [{}]}, null, {id: 5}],
  ];
  const sections = [
    {items_type: 'products', Position: 2, items: [{id: 99}]},
    {items_type: 'products', Position: 1, is_swimline: 0, items},
    {items_type: 'sort', Position: 3, items: [{filters: []}]},
    {items_type: 'sort', Position: 4, items: [{}, {filters: [{id: 2}]}]},
    {items_type: 'collections', Position: 5},
    {...rail, Position: 7},
    {...rail, Position: 8},
    {items_type: 'banners', Position: '6'},
  ];
  const page = emptyPage();
  takeReply(
    page,
    {platform_id: 2},
    marketplaceRoute.reply.read({data: {sections}})?.data.sections ?? [],
  );

  const rows = buildMarketplaceListData(page.sections, page.products);
  expect(
    rows.map(row => (row.kind === 'productRow' ? row.items.map(({id}) => id) : row.key)),
  ).toEqual([
    ...['banners_6', 'products_5', 'products_5#2', 'sort_3', 'sort_4'],
    ...[[1, 2], [3], 'section-301', [4], 'vendor-7', 'vendor-8', 'vendor-7#2', 'vendor-8#2', [5]],
  ]);
  expect(findSortStickyIndex(rows)).toBe(4);
});

it.each([
  ['has nothing', {}, 'productsEmpty'],
  ['has not come', {hasFailed: true}, 'productsFailed'],
])('says that a page without sections %s', (_, state, kind) => {
  expect(buildMarketplaceListData([], [], state)).toMatchObject([{kind}]);
});
