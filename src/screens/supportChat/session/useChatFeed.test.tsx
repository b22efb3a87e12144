import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {Conversation} from '@/screens/supportChat/Conversation';

import {NO_SESSION} from './feed';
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
