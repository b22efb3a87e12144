import type {UnknownAction} from '@reduxjs/toolkit';

import {type AssistantHotelOffer, type HotelsFound, hotelsFound} from '@/records/assistantTravel';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import {
  setCheckInDate,
  setCheckOutDate,
  setCorrelationId,
  setGuestCount,
  setSelectedSuggestion,
  setSessionId,
} from '@/store/hotelBooking/hotelBookingSlice';

const NOTHING: HotelsFound = {hotels: [], see_all_enabled: false};

/** The hotels of an answer, with the search that found them. */
export const foundIn = (row: CardProps['row']): HotelsFound =>
  hotelsFound.read({
    hotels: row.hotels,
    correlation_id: row.hotels_correlation_id,
    session_id: row.hotels_session_id,
    suggestion: row.hotels_suggestion,
    checkInDate: row.hotels_checkInDate,
    checkOutDate: row.hotels_checkOutDate,
    occupancies: row.hotels_occupancies,
    see_all_enabled: row.see_all_enabled,
  }) ?? NOTHING;

/** Where the hotel was looked for; a single one may have a search of its own. */
export const destinationOf = (found: HotelsFound, hotel?: AssistantHotelOffer) =>
  hotel?.suggestion ?? found.suggestion;

/** Makes the assistant's search that of the hotel pages. What it does not say stays as it is there. */
export function searchActions(found: HotelsFound, hotel?: AssistantHotelOffer): UnknownAction[] {
  const {checkInDate, checkOutDate, occupancies, session_id} = found;
  const correlation = hotel?.correlation_id ?? found.correlation_id;
  const destination = destinationOf(found, hotel);
  return [
    correlation && setCorrelationId(correlation),
    destination && setSelectedSuggestion(destination),
    checkInDate && setCheckInDate(checkInDate),
    checkOutDate && setCheckOutDate(checkOutDate),
    occupancies && setGuestCount({occupancies}),
    session_id && setSessionId(session_id),
  ].filter(action => typeof action === 'object');
}
