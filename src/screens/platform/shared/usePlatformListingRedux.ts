import {LANDINGS} from '@/store/listing/listings';

import {useListingScope} from './listingScope';

/** Selectors, requests and actions of the nearest landing. The record is always the same object. */
export function usePlatformListingRedux() {
  return LANDINGS[useListingScope()?.name ?? 'general'];
}
