import {shownText} from './common';
import {cuisineListItem} from './listingEntries';
import {deal} from './product';
import {colour, list, orElse, type Read, record, text} from './shape';

/** One page of promoted products. */
export const deals = record({
  header: record({title: shownText, textColor: colour, bgColor: colour, image: text}),
  products: orElse(list(deal), []),
  cuisines: orElse(list(record({...cuisineListItem.fields, name: shownText})), []),
});
export type Deals = Read<typeof deals>;
