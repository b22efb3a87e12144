import {act, screen, waitFor} from '@testing-library/react-native';
import {Share} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {storage} from '@/device/storage';
import {signedOut} from '@/store/auth/signedOut';
import {selectInvite} from '@/store/invite/inviteSlice';

import InviteScreen from './InviteScreen';

const share = jest.spyOn(Share, 'share').mockResolvedValue({action: 'sharedAction'});
const open = () => renderOnScreen(<InviteScreen />, {customer: 102});

beforeEach(async () => {
  share.mockClear();
  await storage.setItem('showInviteFirst', 'false');
});

it('shares the code, lists three friends until all are asked for, and forgets them on sign-out', async () => {
  const {store} = open();
  await press('Share code');
  expect(share.mock.calls).toEqual([[{message: expect.stringContaining('R102')}]]);

  expect(screen.queryByText('Dana Aziz')).toBeNull();
  await press('Show all invitations');
  expect(screen.getByText('Hamad Fares')).toBeTruthy();
  expect(screen.queryByText('Show all invitations')).toBeNull();

  screen.unmount();
  store.dispatch(signedOut());
  expect(selectInvite(store.getState()).invite_data).toBeNull();
});

it('explains itself on the first visit', async () => {
  await storage.removeItem('showInviteFirst');
  const {store} = open();
  await press('Next');
  await press('Next');
  await press('Got it');
  expect(store.getState().modal.inviteFriendModal).toBe(false);
  expect(await storage.getItem('showInviteFirst')).toBe('false');
});

it.each([
  ['Try this app', [[{message: 'Try this app'}]]],
  [undefined, []],
])('shares the app’s message %p once when the programme does not load', async (message, calls) => {
  faultsIn(getWorld('default')).push({path: 'customer/invite', status: 500});
  const {store} = open();
  const payload = {share_the_app_message: message, language_keys: {en: {}, ar: {}}};
  act(() => void store.dispatch({type: 'splashscreen/fulfilled', payload}));
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  await waitFor(() => expect(share.mock.calls).toEqual(calls));
});
