import {fireEvent, screen} from '@testing-library/react-native';

import {answerWith} from '@test/answerWith';
import {renderOnScreen} from '@test/renderOnScreen';

import DrawCouponsModal from './DrawCouponsModal';

it('shows a guest the way to the draws, instead of saying that there are none', async () => {
  const {asked} = renderOnScreen(<DrawCouponsModal />);
  fireEvent.press(await screen.findByRole('button', {name: 'Login'}, {timeout: 15_000}));
  expect(asked).toMatchObject([{payload: {name: 'Auth'}}]);
}, 20_000);

it('leads from a draw to the shops also where it names none of them', async () => {
  const {stop} = answerWith({'customer/landing': {data: {draw_info: {info: {draws: []}}}}});
  const {asked} = renderOnScreen(<DrawCouponsModal />, {customer: 101});
  await screen.findByRole('button', {name: 'Terms & Conditions'});
  fireEvent.press(screen.getByRole('button', {name: 'Order now'}));
  expect(asked).toMatchObject([{payload: {name: 'Bottom'}}]);
  stop();
});
