import {useEffect, useState} from 'react';

import type {RideAddress} from '@/records/ride';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  type RideBookingState,
  selectRideBooking,
  setDropAddress,
  setFocusedField,
  setLookUp,
  setPickUpAddress,
  setRideSearchSuggestionList,
} from '@/store/rideBooking/rideBookingSlice';

import {GooglePlaces, queryOf} from './GooglePlaces';

const TYPING_PAUSE_MS = 500;

export type RideField = RideBookingState['focusedField'];

/** Without a text the customer has only entered the field. */
type Typed = {field: RideField; text?: string; held: RideAddress | null};

const placeIn = ({pickUpAddress, dropAddress}: RideBookingState, field: RideField) =>
  field === 'PICK' ? pickUpAddress : dropAddress;

const NO_ANSWER: {query: string; status: 'answered' | 'failed'} = {query: '', status: 'answered'};

/**
 * What stands in the two fields: the places that are chosen, and over one of them what is being typed.
 * Places for it are suggested after a pause; a newer text or a chosen place ends the search.
 */
export function useRideSearch() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const booking = useAppSelector(selectRideBooking);
  const [typed, setTyped] = useState<Typed | null>(null);
  const [answer, setAnswer] = useState(NO_ANSWER);
  const isEditing = typed !== null && typed.held === placeIn(booking, typed.field);
  if (typed && !isEditing) {
    // For good: the chosen place may be emptied later by itself.
    setTyped(null);
  }
  const query = isEditing ? queryOf(typed.text ?? '') : '';

  useEffect(() => {
    if (query === '') {
      return undefined;
    }
    let isWanted = true;
    const search = async () => {
      const places = await GooglePlaces.fetchPlaces(query);
      if (isWanted) {
        dispatch(setRideSearchSuggestionList(places ?? []));
        setAnswer({query, status: places ? 'answered' : 'failed'});
      }
    };
    const timer = setTimeout(() => void search(), TYPING_PAUSE_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
      setAnswer(NO_ANSWER);
    };
  }, [dispatch, query]);

  /** Also in the middle of a tap that has just changed them. */
  const heldNow = (field: RideField) => placeIn(selectRideBooking(readState()), field);
  const type = (field: RideField, text: string) => {
    if (text === '') {
      dispatch(setRideSearchSuggestionList([]));
    }
    dispatch(setFocusedField(field));
    dispatch(setLookUp({field}));
    setTyped({field, text, held: heldNow(field)});
  };
  const textIn = (field: RideField) =>
    (isEditing && typed.field === field ? typed.text : undefined) ??
    placeIn(booking, field)?.title ??
    '';

  return {
    status: query === '' ? 'idle' : query === answer.query ? answer.status : 'searching',
    /** From the first touch of a field until a place is chosen for it. */
    edited: isEditing ? typed.field : null,
    textIn,
    type,
    /** What was typed into the other field is given up. */
    enter: (field: RideField) => {
      dispatch(setFocusedField(field));
      if (typed?.field !== field) {
        dispatch(setRideSearchSuggestionList([]));
      }
      const held = heldNow(field);
      setTyped(last => (last?.field === field && last.held === held ? last : {field, held}));
    },
    clear: (field: RideField) => {
      dispatch(field === 'PICK' ? setPickUpAddress(null) : setDropAddress(null));
      type(field, '');
    },
  } as const;
}
export type RideSearch = ReturnType<typeof useRideSearch>;
