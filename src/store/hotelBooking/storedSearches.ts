// The searches run lately, and their record in the phone's storage.
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {hotelSearches} from '@/records/hotel';
import {reportError} from '@/services/reportError';
import type {AppThunk} from '@/store/store';

import {
  addToHotelSearchHistory,
  type HotelSearchEntry,
  restoreHotelSearches,
  selectHotelBooking,
} from './hotelBookingSlice';

export const loadHotelSearches = (): AppThunk<Promise<void>> => async dispatch => {
  const stored = hotelSearches.read(await storage.getItem(STORAGE_KEYS.hotelSearches));
  dispatch(restoreHotelSearches(stored ?? []));
};

export const rememberHotelSearch =
  (entry: HotelSearchEntry): AppThunk =>
  (dispatch, getState) => {
    dispatch(addToHotelSearchHistory(entry));
    const {hotelSearchHistory} = selectHotelBooking(getState());
    storage
      .setItem(STORAGE_KEYS.hotelSearches, JSON.stringify(hotelSearchHistory))
      .catch((error: unknown) => reportError('Keeping hotel searches', error));
  };
