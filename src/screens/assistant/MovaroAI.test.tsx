import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {conversationsIn} from '@dev-backend/assistant/sessions';
import {faultsIn} from '@dev-backend/faults';
import {cutSockets} from '@dev-backend/live/sockets';
import {changeWorld, getWorld, resetWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';
import {phoneVoice} from '@test/voice';

import {pickMedia} from '@/device/photo';
import {readOut} from '@/device/screenReader';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {VOICE_RATE} from '@/utils/voiceSound';

import MovaroAI from './MovaroAI';

jest.mock('@/device/files', () => ({readBase64: async () => 'cGhvdG8='}));
jest.mock('@/device/photo', () => ({pickMedia: jest.fn()}));
jest.mock('@/device/screenReader', () => ({readOut: jest.fn()}));

const world = getWorld('default');
beforeEach(() => resetWorld(world));

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));

async function ask(question: string) {
  fireEvent.changeText(await screen.findByLabelText('Ask for anything'), question);
  press('Send the message');
  expect(await screen.findByText(question)).toBeOnTheScreen();
}

it('answers, is stopped, and begins anew', async () => {
  renderOnScreen(<MovaroAI />, {customer: 102});
  fireEvent.changeText(await screen.findByLabelText('Ask for anything'), 'hello');
  // The finger that sends may tap twice, at once.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  press('Send the message');
  press('Stop the answer');
  clock.mockRestore();
  await screen.findByText(/Tell me what you need/);
  await screen.findByRole('button', {name: 'Good answer'});

  await ask('tell me a story');
  await screen.findByText(/^Once there was/);
  press('Stop the answer');
  expect(screen.queryByRole('button', {name: 'Stop the answer'})).toBeNull();
  const [told] = Object.values(conversationsIn(world));
  await waitFor(() => expect(told?.history.at(-1)).toMatchObject({status: 'partial'}));

  press('Menu');
  fireEvent.press(await screen.findByText('Start New Chat'));
  expect(screen.queryByText('hello')).toBeNull();
  await ask('thanks');
  await screen.findByText(/You are welcome/);
  expect(Object.values(conversationsIn(world))).toEqual([
    expect.not.objectContaining({id: told?.id}),
  ]);
});

it('lets a screen reader say an answer once it is whole, and nothing of the past', async () => {
  changeWorld(world, {askedBefore: ['hello', 'thanks']});
  jest.mocked(readOut).mockClear();
  renderOnScreen(<MovaroAI />, {customer: 102});
  await ask('hello again');
  await screen.findByText(/You are welcome/);
  await waitFor(() => expect(screen.getAllByRole('button', {name: 'Good answer'})).toHaveLength(3));
  expect(jest.mocked(readOut).mock.calls).toEqual([[expect.stringMatching(/^Hello! Tell me/)]]);

  await ask('tell me a story');
  await screen.findByText(/^Once there was/);
  press('Stop the answer');
  expect(readOut).toHaveBeenCalledTimes(1);
});

it('tells also of a rating that was changed at once', async () => {
  renderOnScreen(<MovaroAI />, {customer: 102});
  await ask('hello');
  await screen.findByRole('button', {name: 'Good answer'});
  press('Good answer');
  press('Bad answer');
  await waitFor(() =>
    expect(sentTo('/feedback')).toMatchObject([{positive: true}, {positive: false}]),
  );
});

it('keeps a question until a conversation begins, and asks it once', async () => {
  faultsIn(world).push({path: 'chat/ai/init-chat', status: 500, times: 2});
  renderOnScreen(<MovaroAI />, {customer: 102});
  await screen.findByText('Try again');
  await ask('hello');
  await screen.findByText(/could not answer/);
  press('Try again');
  await screen.findByText(/Tell me what you need/);
  expect(screen.getAllByText('hello')).toHaveLength(1);
  expect(screen.queryByText(/could not answer/)).toBeNull();
});

it('asks in a new conversation when the server has forgotten the old one', async () => {
  renderOnScreen(<MovaroAI />, {customer: 102});
  await ask('hello');
  await screen.findByRole('button', {name: 'Good answer'});
  changeWorld(world, {conversations: {[Object.keys(conversationsIn(world))[0] ?? '']: null}});
  act(() => cutSockets(world, 'assistant/socket'));
  await ask('thanks');
  fireEvent.press(await screen.findByText('Try again', {}, {timeout: 4000}));
  await screen.findByText(/You are welcome/);
});

it('asks in a new conversation when orders go to another place, but not for a few steps', async () => {
  const {store} = renderOnScreen(<MovaroAI />, {customer: 102});
  await ask('hello');
  await screen.findByRole('button', {name: 'Good answer'});
  const home = {latitude: 25.3869, longitude: 51.5203};
  act(() => void store.dispatch(setDeliveryDeatilsAction(home)));
  expect(screen.getByText('hello')).toBeOnTheScreen();
  await ask('thanks');
  await screen.findByText(/You are welcome/);
  expect(Object.values(conversationsIn(world))).toMatchObject([{place: home}]);
  await screen.findByRole('button', {name: 'Good answer'});
  act(() => void store.dispatch(setDeliveryDeatilsAction({...home, latitude: 25.3871})));
  await ask('hello again');
  expect(screen.getByText('thanks')).toBeOnTheScreen();
});

it('offers another try for a question without an answer', async () => {
  renderOnScreen(<MovaroAI />, {customer: 102});
  await ask('answer with an error');
  await screen.findByText(/I am looking/);
  await waitFor(() => expect(screen.queryByText(/I am looking/)).toBeNull());
  press('Try again');
  await waitFor(() => expect(screen.getAllByText('answer with an error')).toHaveLength(2));
});

it('also offers it for one that was asked before the past of the conversation came', async () => {
  changeWorld(world, {askedBefore: ['hello', 'thanks']});
  renderOnScreen(<MovaroAI />, {customer: 102});
  await ask('answer with an error');
  await screen.findByText(/You are welcome/);
  expect(screen.getByRole('button', {name: 'Stop the answer'})).toBeOnTheScreen();
  expect(await screen.findByText('Try again')).toBeOnTheScreen();
  expect(screen.getAllByText('answer with an error')).toHaveLength(1);
});

it('sends a suggestion that waits in the composer with the next message', async () => {
  // Without ids.
  const quick_messages = ['Where is my order?', 'A hotel for the weekend'].map(title => ({
    title,
    prompt: title,
  }));
  changeWorld(world, {
    assistantFlow: {flow_type: 1, first_launch_suggessions: [], quick_messages},
  });
  renderOnScreen(<MovaroAI />, {customer: 102});
  fireEvent.press(await screen.findByText('Where is my order?'));
  await waitFor(() => {
    press('Send the message');
    expect(screen.queryByText('A hotel for the weekend')).toBeNull();
  });
  await screen.findByText(/No order of yours/);
});

it('holds a question back until its photo is there, or will not come', async () => {
  const photo = {uri: '/a.jpg', name: 'a', type: 'image/jpeg', size: 9};
  renderOnScreen(<MovaroAI />, {customer: 102});
  fireEvent.changeText(await screen.findByLabelText('Ask for anything'), 'hello');
  const send = () => screen.getByRole('button', {name: 'Send the message'});
  for (const file of [undefined, photo]) {
    let finish = (_read: typeof file) => {};
    jest.mocked(pickMedia).mockImplementationOnce(({onReading}) => {
      onReading?.();
      return new Promise(resolve => (finish = resolve));
    });
    press('Attach a photo');
    fireEvent.press(await screen.findByRole('button', {name: 'Choose a photo'}));
    await waitFor(() => expect(send()).toBeDisabled());
    finish(file);
    await waitFor(() => expect(send()).toBeEnabled());
  }
  expect(screen.getByLabelText('Your photo')).toBeOnTheScreen();
});

it('drops what is being recorded when a new chat begins', async () => {
  renderOnScreen(<MovaroAI />, {customer: 102});
  await waitFor(() => {
    fireEvent(screen.getByRole('button', {name: /^Dictate/}), 'longPress');
    expect(screen.getByRole('timer')).toBeOnTheScreen();
  });
  await waitFor(() => expect(phoneVoice.isMicrophoneOpen()).toBe(true));
  press('Menu');
  fireEvent.press(await screen.findByText('Start New Chat'));
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
});

it('tells of a recording that has heard nothing, and offers another try for a spoken question', async () => {
  changeWorld(world, {heard: ['answer with an error']});
  renderOnScreen(<MovaroAI />, {customer: 102});
  await waitFor(() => {
    fireEvent(screen.getByRole('button', {name: /^Dictate/}), 'longPress');
    expect(screen.getByRole('timer')).toBeOnTheScreen();
  });
  await waitFor(() => expect(phoneVoice.isMicrophoneOpen()).toBe(true));
  press('Send the recording');
  expect(await screen.findByText(/^Your voice message was not sent/)).toBeOnTheScreen();

  fireEvent(screen.getByRole('button', {name: /^Dictate/}), 'longPress');
  await waitFor(() => expect(phoneVoice.isMicrophoneOpen()).toBe(true));
  act(() => phoneVoice.say(new Int16Array(VOICE_RATE).map((_, index) => Math.sin(index) * 9000)));
  press('Send the recording');
  expect(await screen.findByText('Try again')).toBeOnTheScreen();
});
