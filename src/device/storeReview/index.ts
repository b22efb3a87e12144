import {isAvailableAsync, requestReview} from 'expo-store-review';

import type {StoreReview} from './types';

export const storeReview: StoreReview = {
  isAvailable: isAvailableAsync,
  request: () => requestReview().then(() => true),
};
