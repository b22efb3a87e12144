// The search that an answer's results are from, as the assistant has sent it.

import {assistantSearch} from '@/records/assistantShop';
import type {VendorRef} from '@/records/common';
import {isRecord, opaque, text} from '@/records/shape';
import type {OpenedVendor} from '@/shop/openVendor';

import {useOpenInAssistant} from './kit/useOpenInAssistant';

/** What was sought inside the answer's vendor. */
export function movaroInVendorSearchTerm(search: unknown): string | undefined {
  const {search_inside, search_term} = isRecord(search) ? search : {};
  return text.read(search_inside ?? search_term)?.trim() || undefined;
}

/** For a search in one vendor's menu: that vendor. What it leaves open, the first result tells. */
export function vendorOfSearch(
  search: unknown,
  first: Partial<VendorRef> = {},
): OpenedVendor | undefined {
  const {type, vendor_id, ...found} = assistantSearch.read(search) ?? {};
  return vendor_id && type?.toLowerCase() === 'vendor'
    ? {
        vendor_id,
        platform_id: found.platform_id ?? found.platform ?? first.platform_id ?? 1,
        DesignType: found.design_type ?? found.designType ?? first.DesignType ?? 0,
        image: found.img_url || found.vendor_banner,
        enable_info: found.enable_info,
        vendor_params: found.vendor_params,
        infinite_scroll_disabled: found.infinite_scroll_disabled,
      }
    : undefined;
}

/** Otherwise it goes through all verticals. */
export function namesVertical(search: unknown): boolean {
  const {platform_id, platform} = assistantSearch.read(search) ?? {};
  return (platform_id ?? platform) !== undefined;
}

/** What the events of the see-all buttons tell of it. */
export function searchFacts(search: unknown) {
  const {type, platform_id, design_type, have_discount, free_delivery} = isRecord(search)
    ? search
    : {};
  return {type, platform_id, design_type, have_discount, free_delivery};
}

/** Gives the function that opens the app's own search with it, over the chat. */
export function useOpenSearch() {
  const open = useOpenInAssistant();
  return (search: unknown, {isGlobal = false} = {}) =>
    open('Common', 'SearchVendor', {
      search_params: opaque.read(search),
      its_from_landing_page: isGlobal,
    });
}
