/** The verticals. */
export enum PlatformType {
  RESTAURANT = 1,
  MARKET = 2,
  FLOWERS = 3,
  PHARMACY = 4,
  GROCERY = 5,
  STARS = 7,
  CHARITY = 94,
  PRIME = 111,
  COFFEE = 112,
}
export default PlatformType;

export enum ORDER_STATUS {
  UNPAID = -1,
  PLACED = 0,
  ACCEPTED = 1,
  PREPARATION = 2,
  READY = 3,
  PICKED_UP = 4,
  OUT_FOR_DELIVERY = 5,
  ARRIVED = 6,
  DELIVERED = 7,
  CANCELLED = 8,
  BAD_ORDER = 9,
}

export enum PEARL_TIER_LEVEL {
  BRONZE = 1,
  SILVER = 2,
  GOLD = 3,
  PLATINUM = 4,
  DIAMOND = 5,
}

export enum SORT_TYPES {
  RECOMMENDED = 1,
  HIGHEST_PRICE = 2,
  LOWEST_PRICE = 3,
  TOP_SELLING = 4,
}

export enum PROMOTION_TYPE_IDS {
  DISC_QAR = 4,
  DISC_PERCENT = 5,
}

/** No screen uses it. */
export enum PROMOTION_TYPES {
  DISC_PERCENT = 'DISC_PERCENT',
}

/** Language ids of the back end. */
export const ENGLISH = 0;
export const ARABIC = 1;
export type LanguageId = typeof ENGLISH | typeof ARABIC;

/** What a banner, tile or notice can open besides a vertical. */
export enum ServiceType {
  BUY_AND_DELIVER = 1,
  PICK_AND_DROP = 2,
  UNLIMITED = 3,
  HOTELS = 4,
  HOME_CLEANING = 5,
  BOATS = 6,
  PRO = 7,
  TAMWEEN = 8,
  EVENTS = 9,
  RIDES = 10,
  HOSPITALITY = 13,
  FLIGHTS = 14,
  PEARLS = 17,
  WHATSAPP = 18,
  CHALLENGE = 19,
}

/** The two services that share the travel search page. */
export type TravelService = ServiceType.HOSPITALITY | ServiceType.FLIGHTS;

/** The page that a vendor opens with: its `DesignType`. */
export enum VendorDesign {
  MENU = 1,
  LANDING_PAGE = 2,
}

/** The `delivery_type` of an order. */
export enum DeliveryType {
  DELIVERY = 0,
  TAKE_AWAY = 6,
}
