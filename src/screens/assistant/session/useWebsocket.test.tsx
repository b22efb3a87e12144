import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {cutSockets, silenceSockets} from '@dev-backend/live/sockets';
import {changeWorld, getWorld} from '@dev-backend/world';

import {extractMessageText} from '@/screens/assistant/rows/messageText';
import {initChatAction} from '@/store/movaroAI/chatRequests';
import store from '@/store/store';
import {VOICE_RATE} from '@/utils/voiceSound';

import {useWebsocket} from './useWebsocket';

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);

const world = getWorld('default');
/** What was sent just before has arrived, unless nothing passed any more. */
const loseConnection = (hasArrived: boolean) => {
  if (!hasArrived) {
    silenceSockets(world, 'assistant/socket');
  }
  act(() => cutSockets(world, 'assistant/socket'));
};

it.each([
  ['arrived', true],
  ['been lost', false],
])('sends each text once, also when it has %s with its connection', async (_, hasArrived) => {
  const {result, rerender} = renderHook(useWebsocket, {wrapper, initialProps: {}});
  act(() => result.current.sendTextMessage('help'));
  const session = await store.dispatch(initChatAction()).unwrap();
  rerender(session);
  await waitFor(() =>
    expect(result.current).toMatchObject({
      history: {length: 2},
      isAnswered: true,
      agentName: 'Concierge',
    }),
  );

  act(() => result.current.sendTextMessage('hello'));
  loseConnection(hasArrived);
  await waitFor(() => expect(result.current.isReady).toBe(false));
  act(() => result.current.sendTextMessage('thanks'));
  await waitFor(
    () => {
      const said = result.current.history.map(({content}) => extractMessageText(content));
      expect(said).toEqual([
        'help',
        expect.any(String),
        'hello',
        'thanks',
        expect.stringMatching(/welcome/),
      ]);
      expect(result.current.isAnswered).toBe(true);
    },
    {timeout: 4000},
  );
});

it('does not count a question that was stopped before it left', async () => {
  const session = await store.dispatch(initChatAction()).unwrap();
  const {result} = renderHook(useWebsocket, {wrapper, initialProps: session});
  await waitFor(() => expect(result.current.isReady).toBe(true));
  loseConnection(true);
  await waitFor(() => expect(result.current.isReady).toBe(false));
  act(() => result.current.sendTextMessage('hello'));
  act(() => void result.current.sendResponseCancel());
  act(() => result.current.sendTextMessage('thanks'));
  await waitFor(
    () =>
      expect(result.current).toMatchObject({
        history: [{content: 'thanks'}, {role: 'assistant'}],
        isAnswered: true,
      }),
    {timeout: 4000},
  );
});

it.each([
  ['arrived', true],
  ['been lost', false],
])(
  'asks the first question aloud once, when it has %s with its connection',
  async (_, hasArrived) => {
    changeWorld(world, {heard: ['hello', 'thanks']});
    const session = await store.dispatch(initChatAction()).unwrap();
    const {result} = renderHook(useWebsocket, {wrapper, initialProps: session});
    await waitFor(() => expect(result.current.isReady).toBe(true));
    const speech = new Int16Array(VOICE_RATE).map((__, index) => Math.sin(index) * 9000);
    act(() => result.current.sendAudioMessage(speech));
    loseConnection(hasArrived);
    await waitFor(() => expect(result.current.isAnswered).toBe(true), {timeout: 9000});
    expect(result.current.history).toMatchObject([{content: 'hello'}, {role: 'assistant'}]);
  },
  20_000,
);
