import {useState} from 'react';
import {Keyboard} from 'react-native';

import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {isPickUpChosen} from '@/screens/rideBooking/pickUpHere';
import {foundAddress} from '@/screens/rideBooking/rideAddress';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  RideStep,
  selectRideBooking,
  selectStep,
  setCurrentSnap,
  setDropAddress,
  setPickUpAddress,
  setPickUpAndDropAddress,
  setShowDropOffAddressModal,
  setShowPickUpAddressModel,
} from '@/store/rideBooking/rideBookingSlice';

import type {ListedPlace} from './addressLists';
import {fetchPlaceDetails} from './GooglePlaces';
import type {RideField} from './useRideSearch';

/** The latest tap for each field, in whichever list: one that is still looked up gives way to it. */
const tapped: Partial<Record<RideField, ListedPlace>> = {};

/**
 * Fills the field in focus with a place from a list. A suggestion has no point yet and is looked up
 * first. Meanwhile the customer may go on: to the other field, to another place, or off the page.
 */
export function useSuggestionSelection() {
  const text = useText();
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const readState = useReadState();
  const isListed = usePresence();
  const isOnPage = usePresence({isRow: true});
  const {focusedField} = useAppSelector(selectRideBooking);
  const [isLookingUp, setLookingUp] = useState(false);

  const readBooking = () => selectRideBooking(readState());
  const heldPlace = () => readBooking()[focusedField === 'PICK' ? 'pickUpAddress' : 'dropAddress'];

  async function lookUp(id: string, description: string) {
    setLookingUp(true);
    const point = await fetchPlaceDetails(id);
    setLookingUp(false);
    return point && foundAddress(description, point);
  }

  async function onSuggestionSelection(place: ListedPlace) {
    Keyboard.dismiss();
    tapped[focusedField] = place;
    const before = heldPlace();
    const {address, description, kind} = place;
    const chosen = 'place_id' in address ? await lookUp(address.place_id, description) : address;

    const now = readBooking();
    const hasGoneOn = now.focusedField !== focusedField;
    // A position that has arrived meanwhile is no choice.
    const isFilledAnew =
      heldPlace() !== before && (focusedField === 'DROP' || isPickUpChosen(readState()));
    const isReplaced = tapped[focusedField] !== place || isFilledAnew;
    // Whoever has gone on to the other field still means this place; whoever types on in its own does not.
    const isMeant = hasGoneOn ? isOnPage() && !isReplaced : isListed();
    if (!isMeant) {
      return;
    }
    if (!chosen) {
      notice(text('something_went_wrong', 'Something went wrong.'), {title: ''});
      return;
    }
    const isSaved = kind === 'home' || kind === 'work' || kind === 'other';
    AnalyticService.recordEvent('go_booking_dropoff_address_selected', null, {
      ...(!isSaved && {lat: chosen.lat, lng: chosen.long, label: chosen.title}),
      screen_name: 'go_dropoff_location',
    });
    const fillOwn = focusedField === 'PICK' ? setPickUpAddress : setDropAddress;
    dispatch((hasGoneOn ? fillOwn : setPickUpAndDropAddress)(chosen));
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

  return {onSuggestionSelection, openMap, isLookingUp};
}
