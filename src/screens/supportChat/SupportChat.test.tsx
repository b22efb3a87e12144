import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';

import {devBackend} from '@dev-backend/app';
import {countSockets, cutSockets} from '@dev-backend/live/sockets';
import {chatsIn} from '@dev-backend/supportChat/chats';
import {advanceClock, changeWorld, getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo, sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {closeSheets} from '@/components/sheet/openSheets';
import {deviceInfo} from '@/device/deviceInfo';
import {askPermission, pickMedia} from '@/device/photo';
import {fitted} from '@/device/photo/fitted';
import {readOut} from '@/device/screenReader';
import {showSystemAlert} from '@/device/systemAlert';

import type {ChatTopic} from './session/useChatStart';
import SupportChat from './SupportChat';

jest.mock('@/device/systemAlert', () => ({showSystemAlert: jest.fn()}));
jest.mock('@/device/photo', () => ({askPermission: jest.fn(), pickMedia: jest.fn()}));
jest.mock('@/device/screenReader', () => ({readOut: jest.fn()}));

const world = getWorld('default');
const alerts = jest.mocked(showSystemAlert);
const SETTINGS = {
  support_chat_ws_enabled: true,
  support_chat_ws_fallback_enabled: true,
  support_chat_ws_url: 'ws://localhost:4010/w/default/support/socket?v=2',
  support_chat_file_size_limit: 1,
  language_keys: {en: {}},
};

function openChat(
  params: ChatTopic = {},
  settings = {},
  who: {customer?: number} = {customer: 102},
) {
  const app = renderOnScreen(<></>, who);
  act(
    () =>
      void app.store.dispatch({
        type: 'splashscreen/fulfilled',
        payload: {...SETTINGS, ...settings},
        meta: {},
      }),
  );
  app.redraw(<SupportChat route={{params}} />);
  return app;
}

const input = () => screen.getByLabelText('Type a message');
const plant = (fault: object) => changeWorld(world, {faults: [fault]});

async function reachAgent() {
  await press('Talk to an agent');
  await waitFor(() => expect(chatsIn(world).chat1?.stage).toBe('agent'));
  advanceClock(world, 10);
  await screen.findByText(/this is Layla/);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(deviceInfo, 'getUniqueId').mockResolvedValue('phone-7');
});

it.each([
  ['the socket', []],
  ['live documents when the socket is refused', [{path: 'support/socket', answer: 'none'}]],
])(
  'talks over %s, through a drop and a failed message',
  async (_, faults) => {
    changeWorld(world, {faults: [...faults]});
    const {redraw} = openChat({order_id: 102001});
    await reachAgent();
    expect(requestsTo('/auth').length > 0).toBe(faults.length > 0);

    fireEvent.changeText(input(), 'No fries');
    await waitFor(() => expect(chatsIn(world).chat1?.customerInputPreview).toBe('No fries'));
    cutSockets(world);
    plant({path: 'chat/chat1', status: 500, delay_ms: 1000});
    await press('Send message');
    fireEvent.changeText(input(), 'And no drink');
    await screen.findByText(/Your message was not sent/);
    expect(input()).toHaveDisplayValue('No fries\nAnd no drink');

    await press('Send message');
    await screen.findByLabelText('Photo');
    expect(screen.getAllByText(/No fries/)).toHaveLength(1);
    expect(requestsTo('%231.jpg')).toMatchObject([{status: 200}]);

    redraw(<></>);
    await waitFor(() => expect(countSockets(world)).toBe(0));
  },
  60_000,
);

it('settles by the feed what became of a message, and keeps a draft when the page closes', async () => {
  const {redraw} = openChat();
  await reachAgent();
  fireEvent.changeText(input(), 'No fries');
  plant({path: 'chat/chat1', answer: 'lost'});
  await press('Send message');
  await screen.findByLabelText('Photo');
  expect(screen.getAllByText('No fries')).toHaveLength(1);
  expect(input()).toHaveDisplayValue('');
  expect(screen.queryByText(/was not sent/)).toBeNull();

  // Lost while the page was closed: only the next page can tell.
  fireEvent.changeText(input(), 'And no drink');
  plant({path: 'chat/chat1', answer: 'lost'});
  await press('Send message');
  redraw(<></>);
  await screen.findByText(/Your message was not sent/);
  redraw(<SupportChat route={{}} />);
  await screen.findByText('And no drink');
  await waitFor(() => expect(input()).toHaveDisplayValue(''));

  fireEvent.changeText(input(), 'By the way');
  redraw(<></>);
  redraw(<SupportChat route={{}} />);
  expect(await screen.findByDisplayValue('By the way')).toBeTruthy();
}, 60_000);

it('lets a screen reader say what comes in, once, and nothing that stood there already', async () => {
  const {redraw} = openChat();
  await reachAgent();
  fireEvent.changeText(input(), 'No fries');
  await press('Send message');
  await screen.findByText('No fries');
  const said = [[expect.stringMatching(/^Layla joined/)], [expect.stringMatching(/this is Layla/)]];
  expect(jest.mocked(readOut).mock.calls).toEqual(said);

  redraw(<></>);
  redraw(<SupportChat route={{}} />);
  await screen.findByText(/this is Layla/);
  expect(jest.mocked(readOut).mock.calls).toEqual(said);
}, 60_000);

it('talks to a guest too', async () => {
  openChat({type: 'hotel'}, {support_chat_ws_fallback_enabled: false}, {});
  await reachAgent();
  fireEvent.changeText(input(), 'Is there a pool?');
  await press('Send message');
  await screen.findByText('Is there a pool?');
  expect(alerts).not.toHaveBeenCalled();
}, 60_000);

it('says that the chat is unavailable when there is no fall-back', async () => {
  plant({path: 'api/chat', status: 503});
  openChat({}, {support_chat_ws_fallback_enabled: false});

  await waitFor(() => expect(alerts.mock.calls).toHaveLength(1));
  expect(alerts.mock.calls[0]?.[0].message).toMatch(/unavailable/);
});

it('gives up an open chat about something else only when the customer confirms', async () => {
  const {redraw} = openChat({order_id: 102001});
  await screen.findByText(/about order 102001/);
  redraw(<SupportChat route={{params: {type: 'hotel'}}} />);
  await waitFor(() => expect(alerts.mock.calls[0]?.[0].title).toBe('You have active chat'));
  await screen.findByText(/about order 102001/);

  act(() => alerts.mock.calls[0]?.[0].buttons?.[0]?.onPress?.());

  await screen.findByText(/I am the Movaro helper/);
  expect(screen.queryByText(/about order/)).toBeNull();
  expect(sentTo('api/chat').at(-1)).toEqual({
    device_id: 'phone-7',
    fcm_token: null,
    order_id: null,
    languageCode: 'en',
    type: 'hotel',
    force: true,
  });
  await waitFor(() => expect(countSockets(world)).toBe(1));
});

it('names no other order than the one that the chat is about', async () => {
  const {redraw} = openChat({order_id: 102001});
  await screen.findByText('Order 102001');
  await screen.findByText(/about order 102001/);
  redraw(<SupportChat route={{params: {order_id: 102002}}} />);
  await waitFor(() => expect(alerts).toHaveBeenCalled());
  await screen.findByText(/about order 102001/);
  expect(screen.queryByText('Order 102002')).toBeNull();

  act(() => alerts.mock.calls[0]?.[0].buttons?.[0]?.onPress?.());

  await screen.findByText(/about order 102002/);
  expect(screen.getByText('Order 102002')).toBeTruthy();
});

it('waits for the answer to a switch question that comes without a chat', async () => {
  jest
    .spyOn(devBackend, 'request')
    .mockResolvedValueOnce(Response.json({should_ask_for_switch: true}));
  openChat({}, {support_chat_ws_fallback_enabled: false});

  await press('Confirm');

  await screen.findByText(/I am the Movaro helper/);
  expect(alerts.mock.calls.map(([{title}]) => title)).toEqual(['You have active chat']);
});

it('refuses a photo over the limit, and keeps one whose upload fails', async () => {
  const takePhoto = async (size: number) => {
    jest.mocked(pickMedia).mockResolvedValue({uri: '/a.jpg', name: 'a', type: 'image/jpeg', size});
    await press('Attach a photo or video');
    await press('Take a photo');
  };
  jest.mocked(askPermission).mockResolvedValue('granted');
  openChat();
  await reachAgent();

  await takePhoto(1_048_577);
  await waitFor(() => expect(alerts.mock.calls[0]?.[0].title).toBe('File too big'));
  // What a camera takes is too big as it is, and an iPhone keeps no JPEG: both are drawn anew.
  const [options] = jest.mocked(pickMedia).mock.calls[0]!;
  expect(fitted({width: 4032, height: 3024}, options)).toBeDefined();
  expect(fitted({width: 800, height: 600}, options, 'image/heic')).toBeDefined();
  await takePhoto(1_048_576);
  plant({path: 'chat/chat1', status: 500});
  await press('Share photo');

  await screen.findByText(/Your photo was not sent/);
  await screen.findByRole('button', {name: 'Share photo'});
  await waitFor(() =>
    expect(screen.queryByLabelText('Sending', {includeHiddenElements: true})).toBeNull(),
  );
}, 60_000);

it('says so when a chosen photo cannot be read', async () => {
  jest.mocked(pickMedia).mockRejectedValue(new Error('The source image could not be decoded.'));
  openChat();
  await reachAgent();

  await press('Attach a photo or video');
  await press('Choose a photo');

  await screen.findByText(/Your photo was not sent/);
}, 60_000);

it('keeps a video when a notice opens a page, and when its upload fails under one', async () => {
  jest.mocked(askPermission).mockResolvedValue('granted');
  jest.mocked(pickMedia).mockResolvedValue({uri: '/a.mp4', name: 'a', type: 'video/mp4', size: 9});
  await startWithPages({Chat: SupportChat as ComponentType, Player: () => null}, 102);
  await push('Chat', {});
  await reachAgent();
  await press('Attach a photo or video');
  await press('Record a video');
  plant({path: 'chat/chat1', status: 500, message: 'No room'});
  await screen.findByRole('button', {name: 'Share Video'});
  act(closeSheets);

  fireEvent.press(screen.getByRole('button', {name: 'Share Video'}));
  await push('Player', {});

  await waitFor(() => expect(alerts.mock.lastCall?.[0].message).toBe('No room'));
  expect(screen.queryByRole('button', {name: 'Share Video'})).toBeNull();
  await goBack();
  await screen.findByRole('button', {name: 'Share Video'});
}, 60_000);

it('keeps the stars of a failed rating, and locks them once it is sent', async () => {
  openChat();
  await reachAgent();
  fireEvent.changeText(input(), 'bye');
  await press('Send message');
  await press('5');
  await press('2');
  plant({path: 'rating', status: 500, message: 'Try later'});
  await press('Submit');
  await screen.findByText('Try later');

  await press('Submit');

  await screen.findByText(/We've got your feedback/);
  expect(sentTo('/rating').at(-1)).toEqual({rating: 2, app_platform: expect.any(String)});
  expect(screen.getByRole('button', {name: '5'})).toBeDisabled();
  expect(screen.queryByRole('button', {name: 'Submit'})).toBeNull();
}, 60_000);
