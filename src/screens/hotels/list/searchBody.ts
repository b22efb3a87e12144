import type {Destination, Hotel} from '@/records/hotel';
import type {HotelSearchBody, SentDestination} from '@/records/routes/hotels';
import {type HotelBookingState, hotelIdOf} from '@/store/hotelBooking/hotelBookingSlice';

/** The back end's own place, without what the app has added or only draws. */
const sentDestination = (found: Partial<Destination>) =>
  ({...found, icon: undefined, currentLocation: undefined}) as SentDestination;

type Criteria = Omit<HotelSearchBody, 'page' | 'correlationId' | 'session_id'>;

/** What is searched for: while it stays the same, pages belong together. */
export function criteriaOf(booking: HotelBookingState): Criteria {
  const {countryId, selectedSort, selectedSearch, selectedAmenities, selectedCategories} = booking;
  return {
    checkInDate: booking.checkInDate,
    checkOutDate: booking.checkOutDate,
    suggestion: sentDestination(booking.selectedSuggestion),
    occupancies: booking.occupancies,
    destinationISOCode: 'QA',
    radius: 50,
    only_offers: booking.selectedOffers,
    ...(countryId !== null && {residency: countryId}),
    ...(selectedSort !== null && {sort_by: selectedSort}),
    ...(selectedSearch && {search: selectedSearch}),
    ...(selectedAmenities.length > 0 && {facilities: selectedAmenities}),
    ...(selectedCategories.length > 0 && {category: selectedCategories}),
    ...(booking.isDistanceApplied && {distance: booking.selectedDistance}),
  };
}

/** What the back end calls this search. Another stay is another search. */
export const contextOf = ({correlationId, sessionId}: HotelBookingState, isSameStay: boolean) => ({
  ...(correlationId && isSameStay && {correlationId}),
  ...(sessionId && {session_id: sessionId}),
});

/** A hotel that has moved down the order since the page before would come twice. */
export function joinPages(earlier: Hotel[], page: Hotel[]) {
  const known = new Set(earlier.map(hotelIdOf));
  return [...earlier, ...page.filter(hotel => !known.has(hotelIdOf(hotel)))];
}
