import {act, fireEvent, screen} from '@testing-library/react-native';
import {View} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {hotel, type Hotel} from '@/records/hotel';
import {languageKeys} from '@/records/startup';
import {callRoomApi, hotelSelected} from '@/store/hotelBooking/hotelBookingSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import {HotelPage} from './HotelPage';

const inn = hotel.read({id: 3001, name: 'Harbour Inn'}) as Hotel;

it.each([
  {setting: true, opens: ['HotelRooms']},
  {setting: '0', opens: []},
])('has the rooms on a page of their own by the switch $setting', async ({setting, opens}) => {
  const {store, asked, redraw} = renderOnScreen(<View />);
  const language_keys = languageKeys.read({en: {seperateRoomsScreen: setting}});
  act(() => {
    store.dispatch(splashScreenAction.fulfilled({language_keys} as never, '', undefined as never));
    store.dispatch(hotelSelected(inn));
    store.dispatch(callRoomApi(true));
  });
  redraw(<HotelPage hotel={inn} />);
  if (opens.length === 0) {
    await screen.findByText('4 Room Options');
  }
  fireEvent.press(await screen.findByText('See rooms'));
  expect(asked.map(({payload}) => (payload as {params: {screen: string}}).params.screen)).toEqual(
    opens,
  );
});
