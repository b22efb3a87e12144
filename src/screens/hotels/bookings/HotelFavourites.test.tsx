import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {findHotel} from '@dev-backend/hotels/hotels';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import HotelFavourites from './HotelFavourites';

const LIST = 'bookings/hotels/favorites';

beforeEach(() => getWorld('default').records.clear());

it('keeps a hotel off the list that was asked for before its heart was pressed', async () => {
  const {redraw, store} = renderOnScreen(<HotelFavourites />, {customer: 102});
  await screen.findByText('3 properties');
  expect(sentTo(LIST)).toHaveLength(1);

  const late = holdAnswer(LIST);
  redraw(<HotelFavourites key="again" />);
  await late.isAnswered();
  const [heart] = screen.getAllByLabelText('Remove from favourites');
  fireEvent.press(heart as NonNullable<typeof heart>);
  await screen.findByText('2 properties');
  await late.release();
  await waitFor(() =>
    expect(sentTo(`${LIST}/remove`)).toEqual([expect.objectContaining({hotel_id: 3005})]),
  );
  expect(screen.getByText('2 properties')).toBeTruthy();

  // Lists of favourites may count what searches name by a text.
  fireEvent.press(screen.getByText(findHotel(3019)!.name[0]));
  expect(selectHotelBooking(store.getState()).selected_item?.id).toBe('3019');
});
