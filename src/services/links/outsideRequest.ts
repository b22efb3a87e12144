import {PlatformType} from '@/constants/enumerations';
import type {NotificationDetails, NotificationFlow} from '@/store/services/notificationFlow';
import {isOn} from '@/utils/isOn';

type Given = Record<string, unknown>;
type Check = (value: unknown) => number | string | boolean | undefined;

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
const matching = (pattern: RegExp) => (value: unknown) => pattern.exec(textOf(value))?.[0];
const numberIn = (allowed: number[]) => (value: unknown) =>
  allowed.find(number => String(number) === textOf(value));

const id: Check = value => Number(matching(/^\d{1,15}$/)(value)) || undefined;
const code = matching(/^[\w-]{1,200}$/);
const text = matching(/^[^]{1,75}$/);
const flag: Check = value => isOn(value) || value === 'true';
const vertical = numberIn(Object.values(PlatformType).filter(value => typeof value === 'number'));

/** Everything that may come in from outside, and what its value must look like. */
const CHECKS: Record<string, Check> = {
  order_id: id,
  product_id: id,
  category_id: id,
  vendor_id: id,
  filter_id: id,
  section_id: id,
  platform_id: vertical,
  DesignType: numberIn([1, 2]),
  infinite_scroll_disabled: flag,
  is_stamp: flag,
  service_type: numberIn([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 13, 14, 17, 19]),
  Tracking_type: id,
  category_slug: code,
  event_slug: code,
  story_id: code,
  enc_id: code,
  trip_id: code,
  referral_code: code,
  value: text,
};

const ORDER_KINDS = [0, 1, 2, 5];

function readDetails(given: Given): NotificationDetails {
  const checked = Object.entries(CHECKS).map(([name, check]) => [name, check(given[name])]);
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
  const {vendor_id, service_type = 0} = Details;
  const inv = code(given.inv);
  const route = matching(/^\w{1,75}$/)(given.route);

  if (Details.order_id) {
    const kind = ORDER_KINDS.includes(Number(service_type)) ? service_type : 0;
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
