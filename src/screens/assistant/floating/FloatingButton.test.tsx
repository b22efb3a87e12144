import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';
import {phoneVoice} from '@test/voice';

import {VOICE_RATE} from '@/utils/voiceSound';

import FloatingButton from './FloatingButton';

const button = () => screen.getByRole('button', {name: 'Movaro AI'});
const at = (pageY: number) => ({nativeEvent: {pageY}});

/** Holds the button and speaks. */
async function ask(seconds = 1) {
  fireEvent(button(), 'pressIn', at(700));
  fireEvent(button(), 'longPress');
  await waitFor(() => expect(phoneVoice.isMicrophoneOpen()).toBe(true));
  act(() => phoneVoice.say(new Int16Array(VOICE_RATE * seconds).fill(9000)));
  phoneVoice.played.length = 0;
}

it.each([
  {who: 'a customer', customer: 102, page: 'MovaroAIModal'},
  {who: 'a guest', customer: undefined, page: 'Auth'},
])('leads $who to $page', ({customer, page}) => {
  const {asked} = renderOnScreen(<FloatingButton transparent />, {customer});
  fireEvent.press(button());
  expect(asked).toMatchObject([{payload: {name: page}}]);
});

it('answers aloud what was asked while it was held', async () => {
  renderOnScreen(<FloatingButton transparent />, {customer: 102});
  await ask();
  fireEvent(button(), 'pressOut', at(710));
  expect(await screen.findByText('One moment…')).toBeOnTheScreen();
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  await waitFor(() => expect(phoneVoice.played).not.toHaveLength(0));
});

it('says that a long question is on its way, though the finger leaves later', async () => {
  renderOnScreen(<FloatingButton transparent />, {customer: 102});
  await ask(15);
  expect(await screen.findByText('One moment…')).toBeOnTheScreen();
  fireEvent(button(), 'pressOut', at(710));
  await act(async () => {});
  expect(screen.queryByText('Hold and speak')).toBeNull();
});

it('forgets what was said when the finger moves down', async () => {
  renderOnScreen(<FloatingButton transparent />, {customer: 102});
  await ask();
  fireEvent(button(), 'pressMove', at(739));
  expect(screen.getByText('Release to send')).toBeOnTheScreen();
  fireEvent(button(), 'pressMove', at(740));
  expect(screen.getByText('Release to cancel')).toBeOnTheScreen();
  fireEvent(button(), 'pressOut', at(740));
  expect(await screen.findByText('Cancelled')).toBeOnTheScreen();
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
});

it('forgets it also when the finger is quicker than the screen', async () => {
  renderOnScreen(<FloatingButton transparent />, {customer: 102});
  await ask();
  act(() => {
    fireEvent(button(), 'pressMove', at(760));
    fireEvent(button(), 'pressOut', at(760));
  });
  expect(await screen.findByText('Cancelled')).toBeOnTheScreen();
});
