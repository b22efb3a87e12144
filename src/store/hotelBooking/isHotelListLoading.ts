type WithHotels = {hotelBooking?: {hotelListLoading: boolean}};

/** Read without the partition's file, which a start does not need. */
export const isHotelListLoading = (state: object) =>
  (state as WithHotels).hotelBooking?.hotelListLoading ?? false;
