import {NavigationRouteContext} from '@react-navigation/native';
import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {findHotel} from '@dev-backend/hotels/hotels';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {addDays, today} from '@/i18n/days';
import {newRoom} from '@/screens/hotels/search/occupancy';
import {
  selectHotelBooking,
  setCheckOutDate,
  setGuestCount,
  setTempGuestCount,
} from '@/store/hotelBooking/hotelBookingSlice';

import HotelFavourites from './HotelFavourites';

const LIST = 'bookings/hotels/favorites';

beforeEach(() => getWorld('default').records.clear());

it('keeps a hotel off the list whose heart was pressed meanwhile, and opens another for the stay of the form', async () => {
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

  // Two rooms in the form of the hotels, three in the one that hotels and flights share, and one day.
  const [two, three] = [2, 3].map(count => Array.from({length: count}, newRoom));
  store.dispatch(setGuestCount({occupancies: two!}));
  store.dispatch(setTempGuestCount({occupancies: three!}));
  store.dispatch(setCheckOutDate(''));
  const openHotel = () => {
    fireEvent.press(screen.getByText(findHotel(3019)!.name[0]));
    return selectHotelBooking(store.getState());
  };
  const {selected_item, ...stay} = openHotel();
  // Lists of favourites may count what searches name by a text, and know no price for these days.
  expect(selected_item).toMatchObject({id: '3019', rate: undefined});
  expect(stay).toMatchObject({occupancies: two, checkOutDate: addDays(today(), 1)});

  const params = {returnToHospitality: true};
  redraw(
    <NavigationRouteContext value={{key: 'hearts', name: 'Favourites', params}}>
      <HotelFavourites />
    </NavigationRouteContext>,
  );
  await screen.findByText('2 properties');
  expect(openHotel().occupancies).toEqual(three);
});
