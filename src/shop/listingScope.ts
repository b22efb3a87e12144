import {NavigationRouteContext} from '@react-navigation/native';
import {createContext, useContext} from 'react';

import {GROCERY_PLATFORM_ID} from '@/constants/listing';
import type {PlatformListingConfig} from '@/store/listing/listings';

import {useListingTarget} from './listingTarget';

/** The grocery and market landings run inside their scope; everywhere else there is none. */
export const PlatformListingScopeContext = createContext<PlatformListingConfig | null>(null);

export const useListingScope = () => useContext(PlatformListingScopeContext);

/** Grocery lists have their own view and pictures. Outside a landing only the route can tell. */
export function useIsGroceryList() {
  const {name, platformId} = useListingTarget();
  const params: {platform_id?: unknown} | undefined = useContext(NavigationRouteContext)?.params;
  return Number(name === 'home' ? params?.platform_id : platformId) === GROCERY_PLATFORM_ID;
}
