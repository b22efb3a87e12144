import {useListingScope} from '@/shop/listingScope';
import {LANDINGS} from '@/store/listing/listings';

/** Selectors, requests and actions of the nearest landing. The record is always the same object. */
export function usePlatformListingRedux() {
  return LANDINGS[useListingScope()?.name ?? 'general'];
}
