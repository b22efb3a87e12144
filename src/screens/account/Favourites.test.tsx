import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import type {Flag} from '@/records/common';
import {ApiClient} from '@/services/api/ApiClient';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';

import Favourites from './Favourites';

const world = getWorld('default');
const hearts = () =>
  screen.getAllByRole('button', {name: /^Remove /}).map(({props}) => props.accessibilityLabel);

it('loads again after a failure, and drops a product only when the back end has', async () => {
  faultsIn(world).push({path: 'customer/favourites/get', answer: 'none'});
  renderOnScreen(<Favourites />, {customer: 102});
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}));
  fireEvent.press(screen.getByRole('tab', {name: 'Products'}));
  await waitFor(() => expect(hearts().length).toBeGreaterThan(1));

  const [first = '', ...others] = hearts();
  faultsIn(world).push({path: 'customer/favourites/update/product', status: 500, message: 'No.'});
  fireEvent.press(screen.getByRole('button', {name: first}));
  expect(await screen.findByText('No.')).toBeTruthy();
  expect(hearts()).toContain(first);

  fireEvent.press(screen.getByRole('button', {name: first}));
  await waitFor(() => expect(hearts()).toEqual(others));
});

it('follows a heart that is changed on the page of a vendor, also when its first try fails', async () => {
  const {store} = renderOnScreen(<Favourites />, {customer: 102});
  await screen.findByText('Forno Rosso');
  const change = (status: Flag) =>
    act(() => store.dispatch(addFavoriteVendorAction({vendor_id: 1001, platform_id: 1, status})));
  await change(0);
  expect(screen.queryByText('Forno Rosso')).toBeNull();
  faultsIn(world).push({path: 'customer/favourites/get', status: 500});
  await change(1);
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}));
  expect(await screen.findByText('Forno Rosso')).toBeOnTheScreen();
});

it('draws what it can of an odd list, and hands the vendor page its entry', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const favourites = [
    null,
    {name_english: 'No id'},
    {id: '9', name_english: 'Nine', vendor_name: null, DesignType: '1', open: 0, busy_by_min: 0},
  ];
  jest
    .spyOn(ApiClient, 'request')
    .mockResolvedValueOnce({status: 200, data: {favourites, products: null}});
  const {asked} = renderOnScreen(<Favourites />, {customer: 102});

  fireEvent.press(await screen.findByText('Nine'));
  const [, message, buttons] = alert.mock.lastCall ?? [];
  expect(message).toBe('Nine is closed at the moment.');
  buttons?.[1]?.onPress?.();
  expect(asked[0]?.payload).toMatchObject({
    params: {
      screen: 'VendorDetails',
      params: {vendor_id: 9, DesignType: 1, isVendor: true, item: {name_english: 'Nine'}},
    },
  });
});
