import {screen} from '@testing-library/react-native';

import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {useLoad} from '@/hooks/useLoad';

import {CustomText} from './CustomText';
import {Page} from './Page';

/** A page whose first request is refused. */
function open(status: number, customer?: number) {
  const request = jest.fn().mockResolvedValue('Trips');
  request.mockRejectedValueOnce({code: String(status), message: 'No.'});
  const Trips = () => (
    <Page load={useLoad<string>(request)}>{reply => <CustomText>{reply}</CustomText>}</Page>
  );
  return renderOnScreen(<Trips />, {customer});
}

it('leads to the sign-in where the session has ended, and a page that stays open is then a guest’s', async () => {
  const {store} = open(401, 102);
  await press('Sign in');
  await screen.findByText('Trips');
  expect(store.getState().auth.isLogin).toBe(false);
});

it.each([
  ['another refusal', 500, 102],
  ['a guest', 401, undefined],
])('offers another try for %s', async (_, status, customer) => {
  open(status, customer);
  await press('Try again');
  await screen.findByText('Trips');
});
