import {Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {sceneOf} from '@dev-backend/listing/scene';
import {serve} from '@dev-backend/serve';
import {findCustomList} from '@dev-backend/shops/page/customLists';
import {menuOf} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import type {SentBy} from '@/records/route';
import {customList} from '@/records/routes/grocery';
import {search, searchInVendor, searchSuggestions, vendorsFilter} from '@/records/routes/search';
import {searchForList} from '@/records/routes/shoppingList';
import {SearchFilterKey} from '@/records/search';

import {initialView, platformChips, popularTerms, SEARCHED_VERTICALS} from './controls';
import {byCategory, findWares, Match, matcherOf, productRecords} from './matching';
import {entriesOf, findHits, productsOf} from './results';

export const searchRoutes = new Hono<TownEnv>();

const MOST_SUGGESTIONS = 8;

function scenesOf(asked: Asked) {
  const platform = readNumber(asked.fields.platform_id);
  return (platform ? [platform] : SEARCHED_VERTICALS).map(id => sceneOf(asked, id));
}

const vendorOf = ({world, fields}: Asked) => vendorsIn(world)[readNumber(fields.vendor_id) ?? 0];

function resultsOf(asked: Asked) {
  const {search: text, applied_filters, search_type, platform_id} = asked.fields;
  const keys = Array.isArray(applied_filters) ? applied_filters : [];
  if (search_type !== 'product') {
    const hits = findHits(scenesOf(asked), readText(text), keys);
    return entriesOf(hits, asked, readNumber(platform_id));
  }
  // Where wares are listed without their shops, those on offer are meant, and not the shops that have offers.
  const {OFFERS} = SearchFilterKey;
  const others = keys.filter(key => key !== OFFERS);
  const products = productsOf(findHits(scenesOf(asked), readText(text), others), asked);
  return products.filter(product => !keys.includes(OFFERS) || product.has_promotion);
}

/** Without a word it brings the page's first view; in one vertical also its vendors, as the assistant asks for them. */
serve(searchRoutes, search, asked => {
  const {search: text, platform_id} = asked.fields;
  return {
    data: {
      ...(readText(text) ? {platforms: platformChips(asked)} : initialView(asked, scenesOf(asked))),
      items: readText(text) || readNumber(platform_id) ? resultsOf(asked) : [],
    },
  };
});

serve(searchRoutes, vendorsFilter, asked => ({data: {items: resultsOf(asked)}}));

/** Cuisines, vendors and wares; inside a vendor, only his wares. */
function namesLike(text: string, asked: Asked) {
  const own = vendorOf(asked);
  const vendors = own ? [own] : scenesOf(asked).flatMap(scene => scene.vendors);
  const names = [
    ...(own ? [] : [...vendors.map(({kind}) => kind.cuisine), ...vendors.map(({name}) => name)]),
    ...vendors.flatMap(vendor => menuOf(asked.world, vendor).map(({name}) => name)),
  ];
  const matches = matcherOf(text);
  const found = [Match.WORDS, Match.PARTS].flatMap(match =>
    names
      .filter(name => matches(name) === match)
      .map(name => say(name, asked))
      .sort((one, other) => one.length - other.length),
  );
  return [...new Set(found)];
}

serve(searchRoutes, searchSuggestions, asked => {
  const text = readText(asked.fields.search);
  const names = text ? namesLike(text, asked) : popularTerms(scenesOf(asked));
  return {
    data: {
      suggestions: names.slice(0, MOST_SUGGESTIONS).map((suggestion, id) => ({id, suggestion})),
      is_suggestions_empty: names.length === 0,
    },
  };
});

/** A shopping list wants alternatives: after the hits comes the rest of their shelves. */
function offersForList(asked: Asked) {
  const {search: text, start, end} = asked.fields;
  const vendor = vendorOf(asked);
  if (!vendor) {
    return [];
  }
  const hits = findWares(asked, vendor, matcherOf(readText(text)));
  const shelves = hits.map(({category}) => category.id);
  const beside = menuOf(asked.world, vendor).filter(({category}) => shelves.includes(category.id));
  const wares = [...new Map([...hits, ...beside].map(ware => [ware.id, ware])).values()];
  const inStock = wares.filter(({stock}) => stock !== 0);
  return productRecords(inStock.slice(readNumber(start), readNumber(end)), vendor, asked);
}

// One path with two kinds of answer: for any other origin the route below has it.
searchRoutes.post(`/${searchForList.path}`, async (context, next) => {
  const asked = context.get('asked');
  if (asked.fields.search_origin !== 'shopping-list') {
    return next();
  }
  return context.json({data: {items: offersForList(asked)}} satisfies SentBy<typeof searchForList>);
});

serve(searchRoutes, searchInVendor, asked => {
  const {search: text, start, end, vendor_id} = asked.fields;
  // The grocery notepad may name no vendor: the first grocer who has the ware answers.
  const vendor = vendor_id
    ? vendorOf(asked)
    : sceneOf(asked, PlatformType.GROCERY).vendors.find(
        one => findWares(asked, one, matcherOf(readText(text))).length > 0,
      );
  if (!vendor) {
    return {data: {items: null}};
  }
  const wares = findWares(asked, vendor, matcherOf(readText(text)));
  const page = wares.slice(readNumber(start), readNumber(end));
  return {data: {items: byCategory(page, vendor, asked), num_per_page: '20'}};
});

serve(searchRoutes, customList, asked => {
  const vendor = vendorOf(asked);
  const list =
    vendor && findCustomList(vendor, menuOf(asked.world, vendor), readNumber(asked.fields.list_id));
  return {data: {categories: list ? byCategory(list.products, vendor, asked) : null}};
});
