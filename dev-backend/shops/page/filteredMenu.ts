import {type Asked, readNumber, readText} from '@dev-backend/asked';
import {menuOf, productRecord, type TownProduct} from '@dev-backend/shops/products';
import type {TownVendor} from '@dev-backend/shops/town';
import {tilePicture, warePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {SORT_TYPES} from '@/constants/enumerations';
import type {Params} from '@/records/common';
import type {filteredMenu} from '@/records/menu';
import type {Sent} from '@/records/shape';

import {
  categoriesOf,
  offersTitle,
  SMALL_PRICE,
  smallPricesTitle,
  sortChoices,
  sortTitle,
} from './menu';

type Filter = {key: string; title: string; keeps: (product: TownProduct) => boolean};

const filtersOf = (asked: Asked): Filter[] => [
  {key: 'all', title: say(['Everything', 'الكل'], asked), keeps: () => true},
  {key: 'offers', title: offersTitle(asked), keeps: ({promotion}) => promotion !== null},
  {key: 'small', title: smallPricesTitle(asked), keeps: ({price}) => price < SMALL_PRICE},
  {key: 'party', title: say(['For a party', 'للحفلات'], asked), keeps: ({price}) => price >= 150},
];

const DIRECTIONS: Partial<Record<number, number>> = {
  [SORT_TYPES.LOWEST_PRICE]: 1,
  [SORT_TYPES.HIGHEST_PRICE]: -1,
};

/** One page of the products that `chosen` asks for, with the lists to choose from. */
export function filteredMenuRecord(
  vendor: TownVendor,
  asked: Asked,
  chosen: Params,
  page: {start: number; size: number},
): Sent<typeof filteredMenu> {
  const all = menuOf(asked.world, vendor);
  const filters = filtersOf(asked);
  const categoryId = readNumber(chosen.category_id) ?? 0;
  const filter = filters.find(({key}) => key === readText(chosen.filter)) ?? filters[0];
  const sort = readNumber(chosen.sort) ?? SORT_TYPES.RECOMMENDED;
  const found = all
    .filter(
      product => (!categoryId || product.category.id === categoryId) && filter?.keeps(product),
    )
    .sort((one, other) => (DIRECTIONS[sort] ?? 0) * (one.price - other.price));
  const categories = [
    {id: 0, title: say(['Whole menu', 'القائمة كاملة'], asked), image: tilePicture(asked, '🍽️')},
    ...categoriesOf(all).map(({id, name, first}) => ({
      id,
      title: say(name, asked),
      image: warePicture(asked, first),
    })),
  ];
  return {
    products: found
      .slice(page.start, page.start + page.size)
      .map(product => productRecord(product, vendor, asked)),
    categories: {
      items: categories.map(({id, ...look}) => ({
        ...look,
        params: {category_id: id},
        is_selected: id === categoryId,
      })),
    },
    filters: {
      items: filters.map(one => ({
        title: one.title,
        params: {filter: one.key},
        is_selected: one === filter,
      })),
    },
    sort: {
      header_title: sortTitle(asked),
      items: sortChoices(asked).map(one => ({
        ...one,
        id: `sort-${one.id}`,
        // The app sends back whatever it was given.
        params: `sort=${one.id}`,
        is_selected: one.id === sort,
      })),
    },
    paging: {total_records: found.length},
  };
}
