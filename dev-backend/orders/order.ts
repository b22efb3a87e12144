import {RATION_SHOP} from '@dev-backend/tamween/rations';
import type {Words} from '@dev-backend/words';

import type {LanguageId, ServiceType} from '@/constants/enumerations';
import type {Params, Point} from '@/records/common';
import {roundToCents} from '@/utils/price/cents';

/** A product as it was ordered; later changes of the menu do not touch it. */
export type TownLine = {
  product_id: number;
  name: Words;
  quantity: number;
  /** Of one, with its options and less its promotion. */
  price: number;
  comments?: string;
  /** The line as the app sent it, with options, add-ons and removals. */
  sent?: Params;
};

/** The `product_id` of printed event tickets, which no shop sells. */
export const EVENT_TICKETS = 0;

/** The `service_type` of an order from a shop. */
export const SHOP_ORDER = 0;

/** Holds only what was decided, and when. The status follows from it: see `orderClock.ts`. */
export type TownOrder = {
  id: number;
  customer_id: number;
  service_type: typeof SHOP_ORDER | ServiceType.BUY_AND_DELIVER | ServiceType.PICK_AND_DROP;
  /** None for an errand. */
  vendor_id: number | null;
  lines: TownLine[];
  delivery_charge: number;
  /** Paid for to come sooner. */
  is_express?: boolean;
  /** The delivery charge that the customer's membership has spared them. */
  waived_by_pro?: number;
  discount: number;
  /** The code that it was bought with. */
  voucher_code?: string;
  /** The card that entitles to what is in it. */
  ration_card?: string;
  tip: number;
  /** 1 is cash, 2 a card, 3 the wallet. */
  payment_mode: number;
  /** What the wallet pays, where the code combines it with another means. */
  wallet_share?: number;
  is_takeaway: boolean;
  /** "dhl" or "aramex" for an order that is shipped abroad. */
  courier?: string;
  /** The country code of the market whose currency it is paid in; without one the local market. */
  market?: number;
  /** The delivery time that the customer was told. */
  minutes?: number;
  /** With the id of a saved address, if it is one. */
  from: Point & {address_id?: number};
  to: Point & {address_id?: number};
  driver_id: string;
  /** Of the notices that tell its progress. */
  language: LanguageId;
  /** Products that the shop has run out of. The order waits in preparation while there are any. */
  missing: number[];
  /** This and the times below are milliseconds of the world's clock. */
  placed_at: number;
  /** When payment was settled, for cash when it was placed. Null while it waits for its payment. */
  started_at: number | null;
  scheduled_for: number | null;
  cancelled_at: number | null;
};

/** Rations need their card, and tickets an event that still has places. */
export const canBeRepeated = ({vendor_id, lines}: TownOrder) =>
  vendor_id !== RATION_SHOP && lines.every(({product_id}) => product_id !== EVENT_TICKETS);

export function orderTotal({lines, delivery_charge, discount, tip}: TownOrder): number {
  const goods = lines.reduce((sum, {price, quantity}) => sum + price * quantity, 0);
  return roundToCents(goods + delivery_charge + tip - discount);
}

/** What an order is unless it says otherwise: from a shop, delivered at once, paid in cash. */
export const USUAL_ORDER = {
  service_type: SHOP_ORDER,
  vendor_id: null,
  lines: [],
  delivery_charge: 0,
  discount: 0,
  tip: 0,
  payment_mode: 1,
  is_takeaway: false,
  language: 0,
  missing: [],
  scheduled_for: null,
  cancelled_at: null,
} satisfies Partial<TownOrder>;
