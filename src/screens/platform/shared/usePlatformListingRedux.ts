import {createContext, useContext} from 'react';

import {LANDINGS, type PlatformListingConfig} from '@/store/listing/listings';

/** The grocery and market landings run inside their scope; everywhere else there is none. */
export const PlatformListingScopeContext = createContext<PlatformListingConfig | null>(null);

/** Selectors, requests and actions of the nearest landing. The record is always the same object. */
export function usePlatformListingRedux() {
  return LANDINGS[useContext(PlatformListingScopeContext)?.name ?? 'general'];
}
