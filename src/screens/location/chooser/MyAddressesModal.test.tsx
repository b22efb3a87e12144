import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AppState} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {closeSheets} from '@/components/sheet/openSheets';
import {rootNavigationRef} from '@/navigation/rootReference';
import {setIsPickAndDropAddress} from '@/store/app/appSlice';
import {setSelectedFilterByAction} from '@/store/listing/filterSlice';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import MyAddressesModal from './MyAddressesModal';

jest.mock('@/store/app/comparePlace', () => ({
  comparePlace: () => async () => ({verdict: 'doubtful'}),
}));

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

it.each([
  ['offers to correct an address', {}, true],
  ['lets no correction lead away from a reward', {isMyAddressModalPearlRedeemOpen: true}, false],
])('%s', async (_, purpose, hasMenu) => {
  const {store} = renderOnScreen(<MyAddressesModal />, {customer: 102});
  act(() => {
    store.dispatch(setMyAddressModalAction({isMyAddressModalOpen: true, ...purpose}));
  });
  await screen.findByRole('radio', {name: /^Office/});
  expect(screen.queryByRole('button', {name: 'More for Office'}) !== null).toBe(hasMenu);
});

it('takes back the question about a phone that has moved before a notice opens a page', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.spyOn(rootNavigationRef, 'getCurrentRoute').mockReturnValue({key: '', name: 'Cart'});
  const {store} = renderOnScreen(<MyAddressesModal />, {customer: 102});
  await act(async () => listen.mock.calls.forEach(([, onChange]) => onChange('active')));
  await screen.findByText('Still delivering here?');

  act(closeSheets);
  await waitFor(() => expect(store.getState().modal.isMyAddressModalOpen).toBe(false));
  expect(screen.queryByText('Still delivering here?')).toBeNull();
});

it.each([
  ['keeps home filtered when a parcel gets an address', true, [{id: 2}]],
  ['shows all shops of another delivery place', false, []],
])('%s', async (_, isPickUpAddress, filters) => {
  const {store} = renderOnScreen(<MyAddressesModal />, {customer: 102});
  act(() => {
    store.dispatch(setSelectedFilterByAction({id: 2}));
    store.dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
    store.dispatch(setIsPickAndDropAddress({isPickUpAddress}));
  });
  fireEvent.press(await screen.findByRole('radio', {name: /^Office/}));
  const chosen = () => {
    const {deliveryDetails, pickAndDrop} = store.getState().app;
    return isPickUpAddress ? pickAndDrop.pickUp : deliveryDetails;
  };
  await waitFor(() => expect(chosen()).toMatchObject({address_id: 1022}));
  expect(store.getState().filter.selectedFilterBy).toEqual(filters);
});
