import type {TownProduct} from '@dev-backend/shops/products';
import type {TownVendor} from '@dev-backend/shops/town';
import type {Words} from '@dev-backend/words';

/** A list that a vendor has put together from his wares. */
export type CustomList = {id: number; name: Words; products: TownProduct[]};

const BRANDS: Words[] = [
  ['Al Waha', 'الواحة'],
  ['Sunmere', 'صنمير'],
  ['Dune & Co', 'ديون وشركاه'],
  ['Lulwa', 'لولوة'],
  ['Northvale', 'نورثفيل'],
  ['Sidra', 'سدرة'],
  ['Brightly', 'برايتلي'],
  ['Al Marsa', 'المرسى'],
  ['Oryxa', 'أوريكسا'],
];

const byPrice = (menu: TownProduct[]) => [...menu].sort((one, other) => one.price - other.price);
const half = (menu: TownProduct[]) => menu.slice(0, Math.ceil(menu.length / 2));

const THEMES: [Words, (menu: TownProduct[]) => TownProduct[]][] = [
  [['New in', 'وصل حديثاً'], menu => half([...menu].reverse())],
  [['Small prices', 'أسعار صغيرة'], menu => half(byPrice(menu))],
  [['Our picks', 'اختياراتنا'], menu => menu.filter((_, index) => index % 3 !== 1)],
  [['Treat yourself', 'دلّل نفسك'], menu => half(byPrice(menu).reverse())],
  [['For every day', 'لكل يوم'], half],
];

/** Ids count on from the vendor's own: themes from 50, brands from 60. */
export const themesOf = ({id}: TownVendor, menu: TownProduct[]): CustomList[] =>
  THEMES.map(([name, choose], index) => ({
    id: id * 100 + 50 + index,
    name,
    products: choose(menu),
  }));

export const brandsOf = ({id}: TownVendor, menu: TownProduct[]): CustomList[] =>
  BRANDS.map((name, index) => ({
    id: id * 100 + 60 + index,
    name,
    products: menu.filter((_, at) => at % BRANDS.length === index || at % 7 === index),
  }));

export const findCustomList = (vendor: TownVendor, menu: TownProduct[], listId?: number) =>
  [...themesOf(vendor, menu), ...brandsOf(vendor, menu)].find(({id}) => id === listId);
