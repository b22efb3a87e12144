import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import DrawCouponsModal from './DrawCouponsModal';

it('shows a guest the way to the draws, instead of saying that there are none', async () => {
  const {asked} = renderOnScreen(<DrawCouponsModal />);
  fireEvent.press(await screen.findByRole('button', {name: 'Login'}, {timeout: 15_000}));
  expect(asked).toMatchObject([{payload: {name: 'Auth'}}]);
}, 20_000);
