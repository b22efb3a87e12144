import type {StoreReview} from './types';

/** A browser has no store. */
export const storeReview: StoreReview = {
  isAvailable: () => Promise.resolve(false),
  request: () => Promise.resolve(false),
};
