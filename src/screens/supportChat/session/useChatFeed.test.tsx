import {setTimeout as wait} from 'node:timers/promises';

import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {Conversation} from '@/screens/supportChat/Conversation';

import {type KeyedItem, NO_SESSION} from './feed';
import {openChatDocuments} from './openChatDocuments';

jest.mock('./openChatDocuments', () => ({openChatDocuments: jest.fn()}));

afterEach(() => jest.useRealTimers());

it('offers another try while no feed brings anything', async () => {
  jest.useFakeTimers();
  renderOnScreen(<Conversation sessionId="chat1" transport={undefined} />, {customer: 102});
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByText(/unavailable/)).toBeTruthy();

  fireEvent.press(screen.getByRole('button', {name: 'Try again'}));
  expect(screen.queryByText(/unavailable/)).toBeNull();
  expect(openChatDocuments).toHaveBeenCalledTimes(2);
});

it('lets the customer write when only the session record has come', async () => {
  renderOnScreen(<Conversation sessionId="chat1" transport={undefined} />, {customer: 102});
  const listeners = jest.mocked(openChatDocuments).mock.lastCall?.[1];

  act(() => listeners?.onSession({...NO_SESSION, show_input: true}));

  expect(await screen.findByLabelText('Type a message')).toBeTruthy();
});

it('keeps a message that does not say when it was sent between earlier and later ones', async () => {
  renderOnScreen(<Conversation sessionId="chat1" transport={undefined} />, {customer: 102});
  const listeners = jest.mocked(openChatDocuments).mock.lastCall?.[1];
  const message = (_id: string, sent_at?: number) =>
    ({_id, sent_at, type: 'message', message: _id}) as KeyedItem;

  act(() => listeners?.onItems([message('1')]));
  const second = message('2', Date.now());
  await wait(5);
  // The clock of the server is a minute ahead.
  const third = message('3', Date.now() + 60_000);
  act(() => listeners?.onItems([message('4'), message('1'), second, third]));
  const shown = screen.getAllByText(/^\d$/).map(({props}) => props.children as string);
  expect(shown).toEqual(['1', '2', '3', '4']);
});
