import {Hono} from 'hono';

import {type Asked, readNumber, type TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {payLaterOf} from '@dev-backend/shops/page/payLater';
import {productDetailsRecord} from '@dev-backend/shops/productDetails';
import {findProduct, menuOf, productRecord, type TownProduct} from '@dev-backend/shops/products';
import {chance} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import {cartSuggestions, productGet, productSuggestions} from '@/records/routes/productDetails';

export const productRoutes = new Hono<TownEnv>();

const PAGE_SIZE = 12;
const RAIL_SIZE = 8;
const SIMILAR = ['Similar items', 'منتجات مشابهة'] as const;
const MORE = ['You may also like', 'قد يعجبك أيضاً'] as const;

serve(productRoutes, productGet, asked => {
  const found = findProduct(asked.world, readNumber(asked.fields.product_id) ?? 0);
  return {
    Product: found ? [productDetailsRecord(found.product, found.vendor, asked)] : [],
    pay_later_widget: found && payLaterOf(found.vendor, asked),
  };
});

/** The neighbours of the first product, and the rest of its menu in an order of its own. */
function suggestionsFor(asked: Asked, ids: number[]) {
  const found = findProduct(asked.world, ids[0] ?? 0);
  if (!found) {
    return undefined;
  }
  const {vendor, product} = found;
  const others = menuOf(asked.world, vendor).filter(({id}) => !ids.includes(id));
  const similar = others.filter(one => one.category.id === product.category.id).slice(0, RAIL_SIZE);
  const more = others
    .filter(one => !similar.includes(one))
    .sort((a, b) => chance(a.id, product.id) - chance(b.id, product.id));
  const records = (products: TownProduct[], algo_type: string) =>
    products.map(one => ({...productRecord(one, vendor, asked), algo_type}));
  return {similar, more, records};
}

function answerSuggestions(asked: Asked) {
  const {fields} = asked;
  const ids = [fields.product_id].flat().flatMap(id => readNumber(id) ?? []);
  const page = readNumber(fields.page) ?? 1;
  const found = suggestionsFor(asked, ids);
  if (!found) {
    return {sections: []};
  }
  const {similar, more, records} = found;
  const items = records(more.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE), 'bought_together');
  const has_more = more.length > page * PAGE_SIZE;
  const rail = {title: say(SIMILAR, asked), vertical: false, items: records(similar, 'similar')};
  const grid = {title: say(MORE, asked), vertical: true, items, has_more};
  // Who names one product, and no list, looks for something in its place.
  return Array.isArray(fields.product_id)
    ? {sections: page === 1 ? [rail, grid] : [grid]}
    : {data: {products: page === 1 ? [...rail.items, ...items] : items, has_more}};
}

serve(productRoutes, productSuggestions, answerSuggestions);
serve(productRoutes, cartSuggestions, answerSuggestions);
