import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import AnalyticService from '@/services/analytics/AnalyticService';
import {watchSession} from '@/services/api/session';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  clearPastSearches,
  type HotelSearchEntry,
  resetForNewSearch,
  selectHotelBooking,
  setGuestCount,
} from '@/store/hotelBooking/hotelBookingSlice';
import {rememberHotelSearch} from '@/store/hotelBooking/storedSearches';

import type {FormPlace} from './formPlace';

/** The list of recent searches changes only once the results cover it. */
const REMEMBERED_AFTER_MS = 2000;

/** Starts a search: the one of the form, or one that was run before. */
export function useStartSearch() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const notice = useNotice();

  function open(entry: HotelSearchEntry) {
    go('Common', 'HotelList');
    const isSameCustomer = watchSession();
    setTimeout(() => isSameCustomer() && dispatch(rememberHotelSearch(entry)), REMEMBERED_AFTER_MS);
  }

  return {
    searchAgain: (entry: HotelSearchEntry) => {
      const {suggestion, checkInDate, checkOutDate, occupancies} = entry;
      dispatch(resetForNewSearch({suggestion, checkInDate, checkOutDate, occupancies}));
      open({...entry, destinationISOCode: 'QA', page: 1});
    },

    /** With `subView`, the rooms chosen in an embedded form are the ones searched. */
    search: ({subView = false}: FormPlace = {}) => {
      const {tempOccupancies} = selectHotelBooking(readState());
      if (subView && tempOccupancies) {
        dispatch(setGuestCount({occupancies: tempOccupancies}));
      }
      const {selectedSuggestion, checkInDate, checkOutDate, occupancies} =
        selectHotelBooking(readState());
      const refuse = (message: string) => notice(message, {isDismissible: true});
      if (!selectedSuggestion.title) {
        refuse(text('choose_location', 'Please choose the location'));
        return;
      }
      // The form may have been open since yesterday.
      const isPast = checkInDate !== '' && checkInDate < today();
      if (isPast) {
        dispatch(clearPastSearches());
      }
      if (isPast || !checkInDate || !checkOutDate) {
        refuse(text('choose_dates', 'Please choose the dates'));
        return;
      }
      const common = {
        'Screen Name': 'Hotel Search',
        Destination: selectedSuggestion.title,
        Rooms: occupancies.length,
      };
      if (subView) {
        AnalyticService.recordEvent('flights_hotel_search', null, {
          ...common,
          component: 'search_button',
          check_in_date: checkInDate,
          check_out_date: checkOutDate,
          destination_iso_code: 'QA',
        });
      } else {
        AnalyticService.recordEvent('Hotel Search', null, {
          ...common,
          checkInDate,
          checkOutDate,
          destinationISOCode: 'QA',
        });
      }
      dispatch(resetForNewSearch());
      open({
        checkInDate,
        checkOutDate,
        suggestion: selectedSuggestion,
        occupancies,
        destinationISOCode: 'QA',
        page: 1,
      });
    },
  };
}
