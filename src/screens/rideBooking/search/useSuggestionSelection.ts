import {Keyboard} from 'react-native';

import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {RideAddress} from '@/records/ride';
import {foundAddress} from '@/screens/rideBooking/rideAddress';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  RideStep,
  selectRideBooking,
  selectStep,
  setCurrentSnap,
  setDropAddress,
  setLookUp,
  setPickUpAddress,
  setPickUpAndDropAddress,
  setShowDropOffAddressModal,
  setShowPickUpAddressModel,
} from '@/store/rideBooking/rideBookingSlice';

import type {ListedPlace} from './addressLists';
import {fetchPlaceDetails} from './GooglePlaces';
import type {RideField} from './useRideSearch';

/**
 * Fills the field in focus with a place from a list. A suggestion has no point yet and is looked up
 * first: it counts for as long as the field waits for it, also when the customer has gone on.
 */
export function useSuggestionSelection() {
  const text = useText();
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const readState = useReadState();
  const isOnPage = usePresence({isRow: true});
  const {focusedField} = useAppSelector(selectRideBooking);

  async function onSuggestionSelection({address, description, kind}: ListedPlace) {
    Keyboard.dismiss();
    if (!('place_id' in address)) {
      choose(address, kind);
      return;
    }
    const id = address.place_id;
    dispatch(setLookUp({field: focusedField, id}));
    const point = await fetchPlaceDetails(id);
    if (selectRideBooking(readState()).lookUps[focusedField] !== id) {
      return;
    }
    if (point) {
      choose(foundAddress(description, point), kind);
      return;
    }
    dispatch(setLookUp({field: focusedField}));
    if (isOnPage()) {
      notice(text('something_went_wrong', 'Something went wrong.'), {title: ''});
    }
  }

  function choose(place: RideAddress, kind: ListedPlace['kind']) {
    const isSaved = kind === 'home' || kind === 'work' || kind === 'other';
    AnalyticService.recordEvent('go_booking_dropoff_address_selected', null, {
      ...(!isSaved && {lat: place.lat, lng: place.long, label: place.title}),
      screen_name: 'go_dropoff_location',
    });
    const now = selectRideBooking(readState());
    const fillOwn = focusedField === 'PICK' ? setPickUpAddress : setDropAddress;
    // What is found for the other field stays listed.
    dispatch((now.focusedField === focusedField ? setPickUpAndDropAddress : fillOwn)(place));
    if (now.showPickUpAddressModal || now.showDropOffAddressModal) {
      // Whoever is setting the other place on the map stays there.
      openMap(now.focusedField);
    }
  }

  function openMap(field: RideField) {
    dispatch(selectStep(RideStep.map));
    dispatch(setCurrentSnap(0));
    const show = field === 'PICK' ? setShowPickUpAddressModel : setShowDropOffAddressModal;
    dispatch(show(true));
  }

  return {onSuggestionSelection, openMap};
}
