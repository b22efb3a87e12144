import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import MyAddressesModal from './MyAddressesModal';

it('adds an address with its door for a checkout, and for the next opening a mere point', async () => {
  const {store, asked} = renderOnScreen(<MyAddressesModal />, {customer: 102});
  for (const opening of [{showCompleteAddress: true}, {}]) {
    act(() => {
      store.dispatch(setMyAddressModalAction({isMyAddressModalOpen: true, ...opening}));
    });
    fireEvent.press(await screen.findByRole('button', {name: 'Add new address'}));
  }
  expect(asked).toMatchObject([
    {payload: {params: {screen: 'Location', params: {from_setting: true}}}},
    {payload: {params: {screen: 'Location', params: {OnlyForLocationChoose: true}}}},
  ]);
});
