import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {Hotel} from '@/records/hotel';
import {useAppSelector} from '@/store/hooks';
import {hotelIdOf, selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

const UNKNOWN = '.........';

/** What stands on a hotel's pin: its price for the stay. */
export function usePinLabel() {
  const text = useText();
  const {selected_item, firstRoomPrice, firstRoomCurrency} = useAppSelector(selectHotelBooking);
  return (hotel: Hotel) => {
    if (hotel.soldOut) {
      return text('fully_booked', 'Fully Booked');
    }
    // The first room's price belongs to the hotel that was opened last.
    const isOpened = selected_item !== null && hotelIdOf(selected_item) === hotelIdOf(hotel);
    const price = hotel.rate?.total_price ?? (isOpened ? firstRoomPrice : null);
    const currency = hotel.rate?.currency ?? (isOpened ? firstRoomCurrency : null);
    return price !== null && currency ? formatCurrency(price, currency) : UNKNOWN;
  };
}
