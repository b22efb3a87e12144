// The initial view of the search: terms, verticals and filters.

import type {Asked} from '@dev-backend/asked';
import {cuisinesOf, Group} from '@dev-backend/listing/filters';
import type {Scene} from '@dev-backend/listing/scene';
import {menuOf} from '@dev-backend/shops/products';
import {platformName} from '@dev-backend/town/platforms';
import {say, type Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {FilterId} from '@/constants/listing';
import {ALL_VERTICALS, SearchFilterKey, TermDesign} from '@/records/search';

const {RESTAURANT, GROCERY, COFFEE, MARKET, PHARMACY, FLOWERS, PRIME} = PlatformType;

/** What a search over all verticals looks through. */
export const SEARCHED_VERTICALS = [RESTAURANT, GROCERY, COFFEE, MARKET, PHARMACY, FLOWERS, PRIME];

/** `id` is the listing's group of vendors. */
export const FILTERS: {key: string; label: Words; id: number; handle_odz?: true}[] = [
  {key: SearchFilterKey.OFFERS, label: ['Offers', 'العروض'], id: Group.OFFERS},
  {
    key: SearchFilterKey.FREE_DELIVERY,
    label: ['Free delivery', 'توصيل مجاني'],
    id: FilterId.FREE_DELIVERY,
    handle_odz: true,
  },
  {key: 'top_rated', label: ['Top rated', 'الأعلى تقييماً'], id: Group.TOP_RATED},
  {key: 'fast', label: ['Under 30 min', 'أقل من 30 دقيقة'], id: Group.FAST, handle_odz: true},
  {
    key: SearchFilterKey.OUT_OF_ZONE,
    label: ['Further away', 'أبعد من منطقتك'],
    id: FilterId.OUT_OF_ZONE,
  },
];

const POPULAR_TERMS = 9;

/** One ware from each kind of shop, as far as there are kinds. */
export function popularTerms(scenes: Scene[]) {
  const names = scenes.flatMap(scene =>
    scene.vendors.slice(0, scenes.length > 1 ? 3 : undefined).flatMap(vendor =>
      menuOf(scene.world, vendor)
        .map(({name}) => name)
        .filter(([english]) => english.length < 16)
        .slice(0, 1)
        .map(name => say(name, scene)),
    ),
  );
  return [...new Set(names)].slice(0, POPULAR_TERMS);
}

function termBlocks(asked: Asked, scenes: Scene[]) {
  const pictured = (title: string, among: Scene[]) => ({
    title,
    design_type: TermDesign.ROW,
    items: [...new Map(among.flatMap(cuisinesOf).map(one => [one.id, one])).values()].map(
      ({id, name, image}) => ({id, name_english: name, image_v2: image}),
    ),
  });
  const kitchens = scenes.filter(({platform}) => platform === RESTAURANT);
  const shops = scenes.filter(({platform}) => platform !== RESTAURANT);
  return [
    pictured(say(['What are you craving?', 'ماذا تشتهي؟'], asked), kitchens),
    {
      title: say(['Popular searches', 'الأكثر بحثاً'], asked),
      design_type: String(TermDesign.WRAPPED),
      items: popularTerms(scenes).map((name_english, index) => ({
        id: 900 + index,
        name_english,
        image_v2: null,
      })),
    },
    pictured(say(['Shop by category', 'تسوّق حسب الفئة'], asked), shops),
  ].filter(({items}) => items.length > 0);
}

export const platformChips = (asked: Asked) => [
  {id: ALL_VERTICALS, name: say(['All', 'الكل'], asked), is_default: true},
  ...SEARCHED_VERTICALS.filter(id => id !== PRIME).map(id => ({
    id,
    name: platformName(id, asked.language),
  })),
];

export const initialView = (asked: Asked, scenes: Scene[]) => ({
  search_terms: termBlocks(asked, scenes),
  platforms: platformChips(asked),
  search_filters: FILTERS.map((filter, sort) => ({
    ...filter,
    label: say(filter.label, asked),
    Selected: false,
    sort,
  })),
});
