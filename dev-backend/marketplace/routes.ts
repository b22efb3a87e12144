import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {sceneOf} from '@dev-backend/listing/scene';
import {serve} from '@dev-backend/serve';
import {productRecord} from '@dev-backend/shops/products';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {SectionKind} from '@/constants/listing';
import type {marketSection} from '@/records/marketplace';
import {marketplaceRoute} from '@/records/routes/marketplace';
import {list, needed, number, orElse, record, type Sent} from '@/records/shape';

import {categoryRow, filterBar, INSERTS, SHOP_WINDOW} from './sections';
import {categoriesOf, chosenWares} from './wares';

export const marketplaceRoutes = new Hono<TownEnv>();

const WARES_PER_PAGE = 24;

const request = record({
  page: number,
  category_id: number,
  filter_by: orElse(list(record({id: needed(number), item_id: number, value: number})), []),
});

serve(marketplaceRoutes, marketplaceRoute, asked => {
  const {page = 1, category_id, filter_by = []} = request.read(asked.fields) ?? {};
  const scene = sceneOf(asked, PlatformType.MARKET);
  const categories = categoriesOf(scene);
  const category = categories.find(({id}) => id === category_id);
  const wares = category_id && !category ? [] : chosenWares(scene, filter_by, category);
  const isBrowsing = filter_by.length === 0 && wares.length > 0;

  const end = page * WARES_PER_PAGE;
  const insert = isBrowsing && !category ? INSERTS[page - 1]?.(scene) : undefined;
  const listing = {
    items_type: SectionKind.PRODUCTS,
    is_swimline: 0,
    header: say(category?.name ?? ['All products', 'كل المنتجات'], scene),
    has_more: wares.length > end,
    items: [
      ...wares.slice(end - WARES_PER_PAGE, end).map(({product, vendor}) => ({
        ...productRecord(product, vendor, scene),
        showVendorDetails: true,
      })),
      ...(insert ? [{...insert, is_section: 1}] : []),
    ],
  };

  const related = categories.filter(one => one !== category && one.trade === category?.trade);
  const head = () =>
    category
      ? [categoryRow(scene, related, false), filterBar(scene)]
      : [
          categoryRow(scene, categories, true),
          ...SHOP_WINDOW.map(make => make(scene)),
          filterBar(scene),
        ];
  const sections = [...(isBrowsing && page === 1 ? head() : []), listing].map(
    (section, Position) => ({...section, Position}),
  );
  // The makers of the landings declare every kind of section; these give only the marketplace's.
  return {data: {sections: sections as Sent<typeof marketSection>[]}};
});
