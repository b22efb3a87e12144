import {isRecord} from '@/records/shape';

import {extraComponentDataPatch, extraComponentPlaceholderPatch} from './orderAgain';

type Data = Record<string, unknown>;

const listOf = (...values: unknown[]): unknown[] => {
  const given = values.find(value => value !== undefined && value !== null);
  return Array.isArray(given) ? given : [];
};
const titleOf = ({title, Title}: Data) => title ?? Title ?? null;

const vendors = ({vendors: given, restaurants, Vendors, Restaurants, ...data}: Data) => ({
  vendors: listOf(given, restaurants, Vendors, Restaurants),
  search_params: data.search_params ?? null,
  vendors_title: titleOf(data),
  hasVendorsComponent: false,
});
const orderAgain = (data: unknown) => extraComponentDataPatch('order_again', data) ?? {};

/** What a row gets from the data of each kind of card. Any other kind is shown as a page. */
const CARDS: Partial<Record<string, (data: Data) => object>> = {
  products: data => ({
    products: listOf(data.products),
    search_params: data.search_params ?? null,
    products_title: titleOf(data),
    hasProductsComponent: false,
  }),
  vendors,
  restaurants: vendors,
  tracking_orders: data => ({
    tracking_orders: listOf(data.tracking_orders, data.tracking_data),
    tracking_orders_title: titleOf(data),
    hasTrackingOrdersComponent: false,
  }),
  order_again: orderAgain,
  reorder: orderAgain,
  wallet_balance: data => ({
    wallet_balance: data.wallet_balance ?? data,
    hasWalletBalanceComponent: false,
  }),
  cuisines: data => ({
    cuisines: listOf(data.cuisines),
    search_params: data.search_params ?? null,
    cuisines_title: titleOf(data),
    hasCuisinesComponent: false,
  }),
  hotels: data => ({
    hotels: listOf(data.hotels),
    search_params: data.search_params ?? null,
    hotels_title: titleOf(data),
    hotels_correlation_id: data.correlation_id ?? null,
    see_all_enabled: data.see_all_enabled ?? false,
    hotels_session_id: data.session_id ?? null,
    hotels_checkInDate: data.checkInDate ?? null,
    hotels_checkOutDate: data.checkOutDate ?? null,
    hotels_occupancies: data.occupancies ?? null,
    hotels_suggestion: data.suggestion ?? null,
    hasHotelsComponent: false,
  }),
  flights: data => ({
    flights: listOf(data.flights),
    flights_title: data.title ?? null,
    flights_search_params: data.search_params ?? null,
    see_all_enabled: data.see_all_enabled ?? false,
    hasFlightsComponent: false,
  }),
  webview: data => ({
    webview_data: data.webview_data ?? data.webview ?? data,
    hasWebViewComponent: false,
  }),
  // What such a tool answers is not for the customer.
  action: () => ({}),
  silent: () => ({}),
};

function page(data: unknown) {
  const fields = isRecord(data) ? data : {};
  return {
    html_data: {
      html: fields.html_data ?? fields.html ?? (typeof data === 'string' ? data : ''),
      onClick: fields.onClick ?? fields.on_click ?? null,
    },
    hasHtmlComponent: false,
  };
}

/** The fields that a result card adds to its row. Throws for a card without data. */
export function cardFields(type: string, data: unknown): object {
  if (data === undefined || data === null) {
    throw new Error(`The card ${type} has no data`);
  }
  // A list of past orders, or a balance, may come without a record around it.
  const fields = isRecord(data) ? data : {[type === 'reorder' ? 'order_again' : type]: data};
  return CARDS[type]?.(fields) ?? page(data);
}

/** Of a card that is announced and has no data yet. */
const COMING: Partial<Record<string, object>> = {
  products: {products: [], hasProductsComponent: true},
  vendors: {vendors: [], hasVendorsComponent: true},
  restaurants: {vendors: [], hasVendorsComponent: true},
  tracking_orders: {tracking_orders: [], hasTrackingOrdersComponent: true},
  order_again: extraComponentPlaceholderPatch('order_again') ?? {},
  reorder: extraComponentPlaceholderPatch('reorder') ?? {},
  cuisines: {cuisines: [], hasCuisinesComponent: true},
  hotels: {hotels: [], hasHotelsComponent: true},
  flights: {flights: [], hasFlightsComponent: true},
  wallet_balance: {wallet_balance: null, hasWalletBalanceComponent: true},
  webview: {webview_data: null, hasWebViewComponent: true},
  action: {},
  silent: {},
};
export const comingCard = (type: string): object =>
  COMING[type] ?? {html_data: null, hasHtmlComponent: true};

const LISTS = [
  'products',
  'vendors',
  'tracking_orders',
  'order_again',
  'cuisines',
  'hotels',
  'flights',
];
const VALUES = ['wallet_balance', 'webview_data', 'webview', 'html_data', 'html'];
const ANNOUNCED = /^has\w+Component$/;

/** The kind of card that a row still waits for. */
export function comingCardOf(row: object): string | undefined {
  const announced = Object.entries(row).find(
    ([name, value]) => ANNOUNCED.test(name) && value === true,
  );
  const [flag] = announced ?? [];
  return flag && (Object.keys(COMING).find(type => flag in (COMING[type] ?? {})) ?? 'html');
}

const resultsIn = (row: object) =>
  Object.entries(row).filter(
    ([name, value]) =>
      (LISTS.includes(name) && Array.isArray(value) && value.length > 0) ||
      (VALUES.includes(name) && value !== undefined && value !== null),
  );

/** Whether a row has a card to show, or one is announced. */
export const hasCard = (row: object): boolean =>
  comingCardOf(row) !== undefined || resultsIn(row).length > 0;

/** Whether a row shows the results of another, also when they were read anew. */
export const isSameCard = (one: object, other: object): boolean =>
  hasCard(one) && JSON.stringify(resultsIn(one)) === JSON.stringify(resultsIn(other));
