import {useState} from 'react';

import {SearchField} from '@/components/form/SearchField';
import {useText} from '@/hooks/useText';
import type {Destination} from '@/records/hotel';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectHotelBooking,
  setAutoPopupDateSelection,
  setSelectedSuggestion,
  setTempSelectedSuggestion,
} from '@/store/hotelBooking/hotelBookingSlice';

import {DestinationSheet} from './DestinationSheet';
import type {FormPlace} from './formPlace';

/** Where to stay. */
export function SearchLocationBtn({
  subView = false,
  disabled = false,
}: FormPlace & {disabled?: boolean}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {selectedSuggestion} = useAppSelector(selectHotelBooking);
  const [isOpen, setOpen] = useState(false);

  const choose = (found: Destination) => {
    if (subView) {
      dispatch(setTempSelectedSuggestion(found));
      dispatch(setSelectedSuggestion(found));
    } else {
      dispatch(setSelectedSuggestion(found));
      dispatch(setAutoPopupDateSelection(false));
    }
    setOpen(false);
  };
  return (
    <>
      <SearchField
        icon="map-pin-line"
        label={text('hotel_where_to', 'Where to?')}
        value={selectedSuggestion.title}
        disabled={disabled}
        onPress={() => setOpen(true)}
      />
      <DestinationSheet isOpen={isOpen} onChoose={choose} onClose={() => setOpen(false)} />
    </>
  );
}
