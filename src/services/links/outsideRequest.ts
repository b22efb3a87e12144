import {PlatformType, ServiceType, VendorDesign} from '@/constants/enumerations';
import type {NotificationDetails, NotificationFlow} from '@/store/services/notificationFlow';
import {isOn} from '@/utils/isOn';

import {toIdArray} from './eventLink';

type Given = Record<string, unknown>;
type Check = (value: unknown) => number | string | boolean | undefined;

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
/** A chat may take what stands behind a link for a part of it: a full stop, a bracket, an Arabic comma. */
const wordOf = (value: unknown) => textOf(value).replace(/[^\w-]{1,3}$/, '');
const matching = (pattern: RegExp) => (value: unknown) => pattern.exec(wordOf(value))?.[0];
const numberIn = (allowed: number[]) => (value: unknown) =>
  allowed.find(number => String(number) === wordOf(value));

const id: Check = value => Number(matching(/^\d{1,15}$/)(value)) || undefined;
/** 0 names nothing here either. */
const code = matching(/^(?!0$)[\w-]{1,200}$/);
const text: Check = value => /^[^]{1,75}$/.exec(textOf(value))?.[0];
const flag: Check = value => isOn(value) || ['1', 'true'].includes(wordOf(value));
const numbersOf = (kinds: object) =>
  Object.values(kinds).filter((value): value is number => typeof value === 'number');

/** The `service_type` of an order from a shop. */
const NO_SERVICE = 0;
/** The WhatsApp tile has no page that a link could open. */
const SERVICE_TYPES = numbersOf(ServiceType).filter(type => type !== ServiceType.WHATSAPP);

/** Everything that may come in from outside, and what its value must look like. */
const CHECKS: Record<string, Check> = {
  order_id: id,
  product_id: id,
  category_id: id,
  vendor_id: id,
  filter_id: id,
  section_id: id,
  platform_id: numberIn(numbersOf(PlatformType)),
  DesignType: numberIn(numbersOf(VendorDesign)),
  infinite_scroll_disabled: flag,
  is_stamp: flag,
  service_type: numberIn([NO_SERVICE, ...SERVICE_TYPES]),
  Tracking_type: id,
  category_slug: code,
  event_slug: code,
  story_id: code,
  enc_id: code,
  trip_id: code,
  referral_code: code,
  value: text,
};

/** The services whose orders have pages of their own. */
const ORDER_KINDS = [
  ServiceType.BUY_AND_DELIVER,
  ServiceType.PICK_AND_DROP,
  ServiceType.HOME_CLEANING,
];

/** The events' filter takes several ids of each kind; they travel as "3,7". */
const ids: Check = value =>
  id(value) ?? (toIdArray(value).map(id).filter(Boolean).join() || undefined);
const EVENT_CHECKS = {...CHECKS, category_id: ids, section_id: ids, filter_id: ids};

function readDetails(given: Given): NotificationDetails {
  const kind = Number(wordOf(given.service_type));
  const isForEvents = kind === ServiceType.EVENTS && !given.vendor_id;
  const checked = Object.entries<Check>(isForEvents ? EVENT_CHECKS : CHECKS).map(
    ([name, check]) => [name, check(given[name])] as const,
  );
  return Object.fromEntries(checked.filter(([, value]) => value !== undefined && value !== false));
}

/**
 * What a notice's data or a link's query ask to open: known targets and checked values, nothing else.
 * The first target that fits counts. Whoever opens the request checks the route's own parameters.
 */
export function readOutsideRequest(
  given: Given,
  source: 'push' | 'deeplink',
): NotificationFlow | null {
  const Details = readDetails(given);
  const {vendor_id, service_type = NO_SERVICE} = Details;
  const inv = code(given.inv);
  const route = matching(/^\w{1,75}$/)(given.route);

  if (Details.order_id) {
    const kind = ORDER_KINDS.includes(Number(service_type)) ? service_type : NO_SERVICE;
    return {GoToViewOrder: true, Details: {...Details, service_type: kind}};
  }
  if (vendor_id && Details.product_id) {
    return {GoToProductDetails: true, Details};
  }
  if (vendor_id && Details.category_id) {
    return {GoToGroceryCategory: true, Details};
  }
  if (vendor_id) {
    return {GoToProductList: true, Details};
  }
  if (!service_type && (Details.filter_id || Details.category_slug)) {
    return {GoToAllVendorListing: true, Details};
  }
  if (flag(given.GoToAllPlatfrom)) {
    return {GoToAllPlatfrom: true, Details};
  }
  if (flag(given.open_cart)) {
    return {open_cart: true, Details};
  }
  if (inv) {
    return {inv, Details};
  }
  if (route) {
    return {route, Details: {...Details, [`from_${source}`]: true}};
  }
  const {story_id, enc_id, trip_id, referral_code, platform_id} = Details;
  const hasTarget = story_id || enc_id || trip_id || referral_code || service_type || platform_id;
  return hasTarget ? {Details} : null;
}
