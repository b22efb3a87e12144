import {badge, shownText, target} from './common';
import {deal} from './product';
import {reelQuery} from './reels';
import {
  type AnyShape,
  boolean,
  colour,
  converted,
  either,
  list,
  needed,
  number,
  oneOf,
  opaque,
  orElse,
  type Read,
  record,
  text,
} from './shape';
import {vendorFields, withVendorIds} from './vendor';

/** A home row's `type`. The names of the service rows say what they usually hold. */
export enum RowKind {
  FEATURED_SERVICE = 1,
  SERVICES = 2,
  BANNERS = 3,
  TOP_BRANDS = 4,
  DEALS = 5,
  PLATFORM_GRID = 6,
  /** Its tiles have no margin. */
  SERVICE_GRID = 7,
  SERVICE_STRIP = 8,
  SHORTCUTS = 9,
  ORDER_AGAIN = 10,
  VENDORS = 11,
  TREASURE = 12,
  TRAVEL_SERVICES = 13,
  HOTEL_BOOKINGS = 14,
  RETRY_PAYMENT = 15,
  APPS = 21,
  REELS = 22,
}

const SERVICE_ROW_KINDS = [
  RowKind.FEATURED_SERVICE,
  RowKind.SERVICES,
  RowKind.SERVICE_GRID,
  RowKind.SERVICE_STRIP,
  RowKind.SHORTCUTS,
  RowKind.TRAVEL_SERVICES,
] as const;
export type ServiceRowKind = (typeof SERVICE_ROW_KINDS)[number];

/** A vertical, a vendor or a service as a picture to tap. */
export const platformTileItem = record({
  ...target.fields,
  id: number,
  name: shownText,
  bgColor: colour,
  textColor: colour,
  badge,
  /** Of the WhatsApp tile. */
  number: text,
  whatsapp_message: text,
  /** Of a service tile. */
  hSize: oneOf('large', 'medium', 'small'),
  vSize: oneOf('large', 'small'),
});
export type PlatformTileItem = Read<typeof platformTileItem>;

const tileGroup = record({items: needed(list(platformTileItem))});

const homeBanner = record({
  ...target.fields,
  banner_image: text,
  /** Width and height of the picture. */
  hSize: number,
  vSize: number,
});
export type HomeBanner = Read<typeof homeBanner>;

/** The customer's favourites name a vendor by its `ref_id`. */
const homeVendor = converted(record({...vendorFields, ref_id: text}), withVendorIds);

const orderAgainPlace = record({Header: text, bgColor: colour, separatorEnabled: boolean});
export type OrderAgainPlace = Read<typeof orderAgainPlace>;

const rowFields = {id: needed(either(number, text)), title: text, Header: text};

/** Whether a row of vendors leads to a whole list, and what that asks for. */
const seeAll = {pagingEnabled: boolean, Filter_id: number, category_slug: text};

/** A single entry may come without its list. */
const entries = <Entry extends AnyShape>(entry: Entry) =>
  orElse(
    converted(either(list(entry), entry), found => [found].flat() as Read<Entry>[]),
    [],
  );

const rowOf = <Kind extends RowKind, Entry extends AnyShape>(kinds: Kind[], entry: Entry) => ({
  ...rowFields,
  type: needed(oneOf(...kinds)),
  items: entries(entry),
});

/** Tiles come singly or in groups, which mean nothing to the app: `items` are the tiles in order. */
const tileRowOf = <Kind extends RowKind>(kind: Kind) =>
  converted(
    record({...rowOf([kind], either(tileGroup, platformTileItem)), showMoreEnabled: boolean}),
    row => ({...row, items: row.items.flatMap(one => ('items' in one ? one.items : one))}),
  );

/** One row of the home screen; switch on its `type`. A list drops those of an unknown kind. */
export const landingRow = either(
  record(rowOf([...SERVICE_ROW_KINDS], platformTileItem)),
  tileRowOf(RowKind.APPS),
  tileRowOf(RowKind.PLATFORM_GRID),
  record(rowOf([RowKind.BANNERS], homeBanner)),
  record({...rowOf([RowKind.TOP_BRANDS], homeVendor), ...seeAll}),
  record({...rowOf([RowKind.VENDORS], homeVendor), ...seeAll}),
  record({
    ...rowOf([RowKind.DEALS], opaque),
    image: text,
    deals: orElse(list(deal), []),
    showAll: boolean,
  }),
  record(rowOf([RowKind.ORDER_AGAIN], orderAgainPlace)),
  record(rowOf([RowKind.TREASURE], record({image: text}))),
  record(rowOf([RowKind.HOTEL_BOOKINGS], opaque)),
  // Its one entry is what the card opens.
  record({
    ...rowOf([RowKind.RETRY_PAYMENT], target),
    description: text,
    image: text,
    action: oneOf('retry', 'navigate'),
  }),
  record(rowOf([RowKind.REELS], reelQuery)),
);
export type LandingRow = Read<typeof landingRow>;
export type RowOf<Kind extends RowKind> = Extract<LandingRow, {type: Kind}>;
