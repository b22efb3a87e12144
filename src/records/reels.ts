import {shownText} from './common';
import {listedProduct} from './product';
import {
  boolean,
  converted,
  either,
  list,
  needed,
  nullable,
  number,
  orElse,
  type Read,
  record,
  scalar,
  text,
} from './shape';
import {vendorFields, withVendorIds} from './vendor';

/** The one entry of a reels row: what its feed is asked for with. */
export const reelQuery = record({
  cell_id: scalar,
  location_id: scalar,
  has_pro: scalar,
  language_id: orElse(number, 0),
  filter_id: nullable(either(number, needed(text))),
  platform_id: number,
});
export type ReelQuery = Read<typeof reelQuery>;

const reelVendor = converted(
  record({...vendorFields, share_vendor_message: text, shareVendorMessage: text}),
  withVendorIds,
);
export type ReelVendor = Read<typeof reelVendor>;

export const reel = record({
  reel_id: needed(scalar),
  title: shownText,
  /** The short video of the rail's card. */
  preview: text,
  full: text,
  share_reel_message: text,
  /** Only the first is shown. */
  products: orElse(list(listedProduct), []),
  vendor: reelVendor,
});
export type Reel = Read<typeof reel>;

export const reelsFeed = record({
  reels: orElse(list(reel), []),
  feed_title: shownText,
  feed_id: scalar,
  /** How many cards the rail shows. */
  max_reels_horizontal: number,
  /** The rail's last card is "See All". */
  has_more: boolean,
});
export type ReelsFeed = Read<typeof reelsFeed>;
export type FeedId = NonNullable<ReelsFeed['feed_id']>;
