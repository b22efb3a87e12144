import {connect} from '.';

const mockAsked = jest.fn();
const mockOpen = new Set<number>();

/** As `WebSocketModule.kt`, which hears no close before the socket is open. */
jest.mock('react-native/src/private/specs_DEPRECATED/modules/NativeWebSocketModule', () => ({
  __esModule: true,
  default: {
    connect(url: string, _protocols: unknown, _options: unknown, id: number) {
      mockAsked(url);
      setTimeout(() => {
        mockOpen.add(id);
        const {DeviceEventEmitter} = jest.requireActual('react-native');
        DeviceEventEmitter.emit('websocketOpen', {id, protocol: ''});
      }, 100);
    },
    close: (_code: number, _reason: string, id: number) => mockOpen.delete(id),
  },
}));

/** Closes a socket on its way. Gives the failures until then. */
function openAndClose(address: string) {
  jest.useFakeTimers();
  const {WebSocket} = globalThis;
  const own = jest.requireActual('react-native/Libraries/WebSocket/WebSocket').default;
  Object.assign(globalThis, {WebSocket: own});
  const onClose = jest.fn();
  const connection = connect(address, {onOpen: () => {}, onFrame: () => {}, onClose});
  jest.advanceTimersByTime(50);
  connection.close();
  jest.advanceTimersByTime(100);
  Object.assign(globalThis, {WebSocket});
  jest.useRealTimers();
  return onClose.mock.calls.length;
}

// Android ends the app for what its `java.net.URI` cannot read.
it.each([
  ['wss://chat.example/ws?session_id=1', 'wss://chat.example/ws?session_id=1'],
  ['http://[::1]:4010/محادثة?a=%2F', 'ws://[::1]:4010/محادثة?a=%2F'],
  ['wss://chat.example/ws?a=1|2 3&b=4%', 'wss://chat.example/ws?a=1%7C2%203&b=4%25'],
])('asks for %s, and leaves no socket open that was closed on its way', (address, asked) => {
  expect(openAndClose(address)).toBe(0);
  expect(mockAsked).toHaveBeenLastCalledWith(asked);
  expect(mockOpen.size).toBe(0);
});

it.each([' wss://chat.example/ws', 'wss://', 'wss://chat example/ws', '/ws'])(
  'fails for "%s" as for a host that cannot be reached',
  address => {
    mockAsked.mockClear();
    expect(openAndClose(address)).toBe(1);
    expect(mockAsked).not.toHaveBeenCalled();
  },
);
