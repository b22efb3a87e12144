import type {Vendor} from '@/records/vendor';
import type {RootState} from '@/store/store';

import {selectPrime} from './primeSlice';

export const selectPrimeVendorsList = (state: object) => selectPrime(state).vendors;
export const selectIsFetchingVendorsList = (state: object) => selectPrime(state).isFetching;
export const selectIsReachedEndVendorsList = (state: object) => selectPrime(state).reachedEnd;
export const selectPrimeVendorsError = (state: object) => selectPrime(state).vendorsError;
export const selectPrimeVendorCategories = (state: object) => selectPrime(state).vendorCategories;
/** No screen uses it. */
export const selectFilterResultsCount = (state: object) => selectPrime(state).filterResultsCount;
export const selectSelectedCuisines = (state: object) => selectPrime(state).ids;
export const getSelectedCuisineById = (state: object, id: number) =>
  selectSelectedCuisines(state).find(selected => selected === id);

/** Whether the header has sections; it does not look at the vendors. */
export const hasPrimeVendors = (state: object) => selectPrimeVendorCategories(state).length > 0;

const NO_VENDORS: Vendor[] = [];

export const selectPrimeChefId = (state: object) => selectPrime(state).chefId;
export const selectPrimeChefDetails = (state: object) => selectPrime(state).chefDetails;
/** No screen uses it. */
export const selectPrimeChefLoading = (state: object) => selectPrime(state).isLoading;
/** No screen uses it. */
export const selectPrimeChefError = (state: object) => selectPrime(state).error;
/** The chef's restaurants. */
export const selectPrimeVendors = (state: object) =>
  selectPrimeChefDetails(state)?.vendors ?? NO_VENDORS;

const USUAL_COLOURS = ['#2C133A', '#0F0714', '#0F0714'];

export function selectPrimeBgColors(state: RootState) {
  const colours = state.splash.splashData.prime_bg_color;
  return colours?.length ? colours : USUAL_COLOURS;
}
