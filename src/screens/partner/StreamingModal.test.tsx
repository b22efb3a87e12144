import {screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {changeWorld, getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import useMovaroServices from '@/shop/useMovaroServices';

import StreamingModal from './StreamingModal';

const alert = jest.spyOn(Alert, 'alert');
const world = getWorld('default');
const formShown = () => screen.findByRole('button', {name: /^Gender/});

function Banners() {
  const {navigateToProgram} = useMovaroServices();
  return (
    <>
      <ButtonV2 onPress={() => navigateToProgram({program_id: 1})}>Films</ButtonV2>
      <ButtonV2 onPress={() => navigateToProgram({program_id: 2})}>Fitness</ButtonV2>
      <StreamingModal />
    </>
  );
}

beforeEach(() => {
  changeWorld(world, {accounts: {102: {date_of_birth: '1987-05-17'}}});
  alert.mockClear();
});

it('saves the profile as it was, joins, and remembers only this programme', async () => {
  const {store} = renderOnScreen(<Banners />, {customer: 102});
  await press('Fitness');
  await formShown();
  await press('Join');
  expect(await screen.findByText(/You have joined the fitness club/)).toBeTruthy();
  const request = {
    email_id: 'omar.saleh@example.com',
    first_name: 'Omar',
    last_name: 'Saleh',
    date_of_birth: '1987-05-17',
    nationality: 1,
    gender: 1,
    program_id: 2,
  };
  expect([sentTo('profile/update'), sentTo('program/join')]).toMatchObject([[request], [request]]);

  await press('Close');
  await press('Fitness');
  expect(store.getState().streaming).toMatchObject({successModal: true, streamModal: false});
  await press('Close');
  await press('Films');
  expect(store.getState().streaming).toMatchObject({successModal: false, streamModal: true});
  await formShown();
});

it('sends nothing without the profile, nor with a birth date that was never chosen', async () => {
  faultsIn(world).push({path: 'customer/profile/get', status: 500});
  changeWorld(world, {accounts: {102: {date_of_birth: null}}});
  renderOnScreen(<Banners />, {customer: 102});
  await press('Films');
  await screen.findByRole('button', {name: 'Try again'});
  expect(screen.queryByRole('button', {name: 'Join'})).toBeNull();

  await press('Try again');
  await formShown();
  await press('Join');
  expect(alert.mock.lastCall?.[0]).toBe('Some fields are not valid.!');
  expect(sentTo('profile/update')).toEqual([]);
});

it('does not join when the profile could not be saved', async () => {
  faultsIn(world).push({path: 'customer/profile/update', status: 400, message: 'Not now.'});
  renderOnScreen(<Banners />, {customer: 102});
  await press('Films');
  await formShown();
  await press('Join');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Not now.'));
  expect(sentTo('program/join')).toEqual([]);
});
