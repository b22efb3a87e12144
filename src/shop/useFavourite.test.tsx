import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {updateAuthToken} from '@/store/auth/authSlice';

import {useFavourite} from './useFavourite';

const sent: number[] = [];
let answer: () => void = () => {};

function Heart({isFavourite}: {isFavourite: unknown}) {
  const toggle = useFavourite();
  const send = (status: number) => {
    sent.push(status);
    return new Promise<void>(resolve => (answer = resolve));
  };
  return (
    <ButtonV2 onPress={() => void toggle({key: 'vendor 7', isFavourite, send})}>Heart</ButtonV2>
  );
}

it('asks guests to sign in, and sends one request for two quick taps', async () => {
  const {store, redraw} = renderOnScreen(<Heart isFavourite={0} />);
  const tap = () => fireEvent.press(screen.getByRole('button', {name: 'Heart'}));
  tap();
  expect(sent).toEqual([]);

  store.dispatch(updateAuthToken('t-102'));
  tap();
  tap();
  expect(sent).toEqual([1]);

  answer();
  redraw(<Heart isFavourite="1" />);
  await waitFor(() => {
    tap();
    expect(sent).toEqual([1, 0]);
  });
});
