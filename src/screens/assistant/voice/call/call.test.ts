import {keepScreenOn} from '@/device/keepAwake';
import {voiceCall} from '@/device/voiceCall';
import type {CallStream, CallTrack} from '@/device/voiceCall/types';
import type {ToolResult} from '@/records/routes/assistantCall';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';

import {type CallState, createCall, NO_CALL} from './createCall';
import {createPhase} from './phase';

type Listener = (event: object) => void;

class FakeTrack {
  readonly kind = 'audio';
  enabled = true;
  isLive = true;
  constructor(readonly id: string) {}
  stop = () => void (this.isLive = false);
  addEventListener = () => {};
}
const streamOf = (...tracks: FakeTrack[]): CallStream => ({
  getTracks: () => tracks as CallTrack[],
  getAudioTracks: () => tracks as CallTrack[],
});

/** The other side's end of one line. */
class FakePeer {
  connectionState = 'new';
  listeners: Record<string, Listener> = {};
  told: Record<string, unknown>[] = [];
  received: FakeTrack[] = [];
  channel = {
    readyState: 'connecting',
    send: (text: string) => void this.told.push(JSON.parse(text)),
    close: () => {},
    addEventListener: (type: string, listener: Listener) => (this.listeners[type] = listener),
  };
  addEventListener = (type: string, listener: Listener) => (this.listeners[type] = listener);
  addTrack = () => {};
  createDataChannel = () => this.channel;
  createOffer = async () => ({type: 'offer', sdp: 'v=0'});
  setLocalDescription = async () => {};
  setRemoteDescription = async () => {};
  getSenders = () => [];
  getReceivers = () => this.received.map(track => ({track}));
  close = () => void (this.connectionState = 'closed');

  become(state: string) {
    this.connectionState = state;
    this.listeners.connectionstatechange?.({});
  }
  answer() {
    this.become('connected');
    this.channel.readyState = 'open';
    this.listeners.open?.({});
  }
  speak(id: string) {
    const track = new FakeTrack(id);
    this.received.push(track);
    this.listeners.track?.({track, streams: [streamOf(track)]});
    return track;
  }
  tell(type: string, fields: object = {}) {
    this.listeners.message?.({data: JSON.stringify({type, ...fields})});
  }
}

jest.mock('@/device/keepAwake', () => ({keepScreenOn: jest.fn()}));
const isScreenKeptOn = () => jest.mocked(keepScreenOn).mock.lastCall?.[0];

const peers: FakePeer[] = [];
const microphones: FakeTrack[] = [];
Object.assign(voiceCall, {
  createPeer: () => peers[peers.push(new FakePeer()) - 1],
  openMicrophone: async () => {
    const track = new FakeTrack('microphone');
    microphones.push(track);
    return streamOf(track);
  },
  playVoice: () => () => {},
});

const results: Record<string, ToolResult> = {};
const [onError, onActionReceived] = [jest.fn(), jest.fn()];
let state: CallState;
let rows: AssistantMessage[];
let isOnline: boolean;
let call: ReturnType<typeof createCall>;

const peer = () => peers.at(-1)!;
const settle = () => jest.advanceTimersByTimeAsync(100);
async function connect() {
  void call.connect();
  await settle();
  peer().answer();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  peers.length = 0;
  microphones.length = 0;
  [state, rows, isOnline] = [NO_CALL, [], true];
  onError.mockClear();
  onActionReceived.mockClear();
  globalThis.fetch = jest.fn(async () => new Response('v=0'));
  call = createCall({
    phase: createPhase({
      updateAudioLevels: () => {},
      updateConversationState: () => {},
      updateUserSpeaking: () => {},
    }),
    askForMicrophone: async () => true,
    async requestToken() {
      if (!isOnline) {
        throw new Error('offline');
      }
      return {token: 'secret', url: 'https://voice.example/calls'};
    },
    isSoundOn: () => true,
    runTool: async ({call_id}) => results[call_id] ?? {},
    onChange: next => (state = next),
    onMessages: next => (rows = next),
    onActionReceived,
    onError,
  });
});
afterEach(() => {
  call.disconnect();
  jest.useRealTimers();
});

it('leaves one call, or none, after quick taps', async () => {
  void call.connect();
  call.disconnect();
  void call.connect();
  call.disconnect();
  await connect();
  expect(microphones.filter(({isLive}) => isLive)).toHaveLength(1);
  expect(peers.filter(({connectionState}) => connectionState !== 'closed')).toHaveLength(1);
  expect(state).toMatchObject({connected: true, connecting: false});
  expect(isScreenKeptOn()).toBe(true);

  call.disconnect();
  await settle();
  expect(microphones.some(({isLive}) => isLive)).toBe(false);
  expect(isScreenKeptOn()).toBe(false);
  expect(state).toEqual(NO_CALL);
});

it('comes back by itself after a loss, muted if it was, and is heard again', async () => {
  await connect();
  const first = peer().speak('voice');
  await call.toggleMute();
  expect(peer().told.at(-1)).toEqual({type: 'input_audio_buffer.clear'});

  const lost = peer();
  lost.become('disconnected');
  expect(state).toMatchObject({connected: false, muted: true});
  await jest.advanceTimersByTimeAsync(2100);
  peer().answer();
  // What the old line still tells does not end the new one.
  lost.become('closed');
  expect(state).toMatchObject({connected: true, muted: true});
  expect(microphones.map(({isLive, enabled}) => [isLive, enabled])).toEqual([
    [false, false],
    [true, false],
  ]);
  expect(peer().told).toMatchObject([{type: 'session.update', session: {type: 'realtime'}}]);

  const [heard, second] = [peer().speak('voice again'), peer().speak('another')];
  expect([first.enabled, heard.enabled, second.enabled]).toEqual([true, true, false]);
  call.setSound(false);
  expect(heard.enabled).toBe(false);
});

it('tries six times with growing pauses, also without a network, then leaves it to a tap', async () => {
  await connect();
  isOnline = false;
  peer().become('failed');
  for (const seconds of [2, 4, 8, 16, 30, 30]) {
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 200);
    expect(state.connecting).toBe(false);
    expect(onError).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(200);
  }
  expect(onError.mock.calls).toMatchObject([[{message: 'Connection lost. Tap to try again.'}]]);

  isOnline = true;
  await connect();
  expect(state).toMatchObject({connected: true, error: null});
});

/** Lets the voice ask for a tool that takes its time; gives the function that ends it. */
function askForLate() {
  let find: (result: ToolResult) => void = () => {};
  results.late = new Promise(resolve => (find = resolve)) as ToolResult;
  const item = {type: 'function_call', call_id: 'late', name: 'add'};
  peer().tell('response.output_item.done', {item});
  return find;
}

it.each([
  ['add_to_cart', 1],
  ['navigation', 0],
])('after the customer has hung up, a late %s is done %i times', async (action, times) => {
  await connect();
  const find = askForLate();
  call.disconnect();
  find({type: 'action', action, data: {}});
  await settle();
  // Its name is that of the call, where the result has none.
  expect(onActionReceived.mock.calls).toMatchObject(Array(times).fill([{action, id: 'late'}]));
  expect(state).toEqual(NO_CALL);
});

it('tells a voice that has come back nothing of what the former one had asked for', async () => {
  await connect();
  const find = askForLate();
  peer().become('failed');
  await jest.advanceTimersByTimeAsync(2100);
  peer().answer();
  peer().told.length = 0;
  find({type: 'action', action: 'add_to_cart', id: 'late', data: {}});
  await settle();
  expect(onActionReceived).toHaveBeenCalledTimes(1);
  expect(peer().told).toEqual([]);
});

it('ends its last sentence without hearing the customer, and makes room for the next call', async () => {
  await connect();
  peer().tell('response.created');
  peer().tell('output_audio_buffer.started');
  const last = peer();
  call.finish();
  last.tell('response.done', {response: {status: 'completed'}});
  expect(microphones[0]!.isLive).toBe(false);
  expect(last.connectionState).toBe('connected');
  last.tell('output_audio_buffer.stopped');
  expect(last.connectionState).toBe('closed');
  expect(state).toEqual(NO_CALL);

  await connect();
  peer().tell('response.created');
  call.finish();
  await connect();
  expect(peers.map(({connectionState}) => connectionState)).toEqual([
    'closed',
    'closed',
    'connected',
  ]);
});

it('says why a first attempt has failed', async () => {
  globalThis.fetch = async () => new Response('No seat', {status: 503});
  void call.connect();
  await settle();
  const message = 'OpenAI SDP exchange failed: 503 - No seat';
  expect(state).toMatchObject({connecting: false, error: {message}});
  expect(onError).toHaveBeenCalledTimes(1);
  expect(microphones[0]!.isLive).toBe(false);
});

it('puts cards under the sentences that speak of them, and asks for one more answer', async () => {
  const search = (words: string) => ({search_params: {search: words}});
  results.pizza = {data: {products: [{id: 1}], title: 'Pizzas', ...search('Pizza Margherita')}};
  results.sushi = {component_type: 'vendors', data: {vendors: [{id: 2}], ...search('sushi')}};
  results.add = {type: 'action', action: 'add_to_cart', id: 'add', data: {products: [{id: 1}]}};
  results.open = {type: 'action', action: 'navigation', id: 'open', data: {navigation: 'Common'}};
  const ask = (call_id: string) =>
    peer().tell('response.output_item.done', {
      item: {type: 'function_call', call_id, name: 'search_food', arguments: '{"q": " pizza "}'},
    });
  const say = (item_id: string, transcript: string) =>
    peer().tell('response.audio_transcript.done', {item_id, transcript});
  await connect();
  peer().told.length = 0;

  peer().tell('input_audio_buffer.committed', {item_id: 'question'});
  peer().tell('response.created');
  ask('pizza');
  expect(state.activeToolCalls).toMatchObject([
    {id: 'pizza', hint: 'pizza', isProductSearch: true},
  ]);
  ask('sushi');
  await settle();
  expect(state.activeToolCalls).toEqual([]);
  // Two results while it speaks are owed one answer.
  expect(peer().told.map(({type}) => type)).toEqual([
    'conversation.item.create',
    'conversation.item.create',
  ]);
  peer().tell('response.done', {response: {status: 'completed'}});
  expect(peer().told.slice(2)).toEqual([{type: 'response.create'}]);

  say('one', 'There is sushi nearby.');
  peer().tell('conversation.item.input_audio_transcription.completed', {
    item_id: 'question',
    transcript: 'What is there to eat?',
  });
  say('two', 'And pizza.');
  ask('add');
  ask('open');
  await settle();
  expect(rows).toMatchObject([
    {role: 'user', content: 'What is there to eat?'},
    {role: 'assistant', content: 'There is sushi nearby.', vendors: [{id: 2}]},
    {role: 'assistant', content: 'And pizza.', products: [{id: 1}], products_title: 'Pizzas'},
  ]);
  expect(rows[1]).not.toHaveProperty('products');
  expect(onActionReceived.mock.calls).toMatchObject([
    [{id: 'add', action: 'add_to_cart'}],
    [{id: 'open', action: 'navigation'}],
  ]);
});
