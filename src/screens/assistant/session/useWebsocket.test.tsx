import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {cutSockets} from '@dev-backend/live/sockets';
import {getWorld} from '@dev-backend/world';

import {extractMessageText} from '@/screens/assistant/rows/messageText';
import {initChatAction} from '@/store/movaroAI/chatRequests';
import store from '@/store/store';

import {useWebsocket} from './useWebsocket';

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);

it('sends each text once, also what was written without a connection', async () => {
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

  // The first text may have arrived before the connection was lost, and may not.
  act(() => result.current.sendTextMessage('hello'));
  act(() => cutSockets(getWorld('default'), 'assistant/socket'));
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
  act(() => cutSockets(getWorld('default'), 'assistant/socket'));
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
