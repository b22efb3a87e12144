import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';

export type FilterType = 'sort' | 'offers' | 'amenities' | 'category' | 'distance';

/** The names are keys of the text table. */
export const filterData: {type: FilterType; name: string; icon?: string}[] = [
  {type: 'sort', name: 'Sort', icon: 'sort'},
  {type: 'offers', name: 'Offers'},
  {type: 'amenities', name: 'Amenities'},
  {type: 'category', name: 'Category'},
  {type: 'distance', name: 'Distance'},
];

export const categoryData = ['1', '2', '3', '4', '5'];

export const distanceData = {minimumValue: 1, sliderStep: 1};

/** Whether the customer has chosen something there. */
export function isFiltered(booking: HotelBookingState, type: FilterType): boolean {
  const chosen: Record<FilterType, boolean> = {
    sort: booking.selectedSort !== null,
    offers: booking.selectedOffers,
    amenities: booking.selectedAmenities.length > 0,
    category: booking.selectedCategories.length > 0,
    distance: booking.isDistanceApplied,
  };
  return chosen[type];
}
