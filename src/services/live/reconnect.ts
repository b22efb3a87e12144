import {onNetworkReturn} from '@/device/network';
import {reportError} from '@/services/reportError';

/** Ends a channel for good. Calling it again does no harm. */
export type Stop = () => void;

/** What one attempt to connect reports. */
export type Attempt = {
  /** The connection works: after the next drop the pauses begin anew. */
  opened: () => void;
  /** The connection has ended or has failed. It is closed, and another attempt follows. */
  dropped: () => void;
};

/** What an owner may want to know of a channel that opens again by itself. */
export type ChannelWatch = {
  /** It has worked and is down: what it last told may be out of date. */
  onDrop?: () => void;
  /** It works again. What happened in between is not told: ask for it now. */
  onReconnect?: () => void;
};

export type KeptOpen = {
  /** Somebody needs the channel now: the pauses begin anew, and a long one ends. */
  hurry: () => void;
  stop: Stop;
};

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

const running = new Set<Stop>();

/** The store calls this at sign-out: no channel of a customer outlives their session. */
export function endLiveChannels() {
  running.forEach(stop => stop());
  shared.clear();
}

/**
 * Connects, and again after each drop, with pauses of 1, 2, 4, 8, 16 and then 30 seconds, and at once
 * when the network returns. `connect` gives the function that closes its connection, and must report
 * only after it has returned.
 */
export function keepOpen(
  connect: (attempt: Attempt) => Stop,
  {onDrop, onReconnect}: ChannelWatch = {},
): KeptOpen {
  let drops = 0;
  let triedAt = 0;
  let state: 'new' | 'works' | 'down' = 'new';
  let closeCurrent: Stop | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const close = () => {
    const closing = closeCurrent;
    closeCurrent = undefined;
    closing?.();
  };
  const openAfter = (milliseconds: number) => {
    clearTimeout(pause);
    pause = setTimeout(open, milliseconds);
  };
  const tellDrop = () => {
    if (state === 'works') {
      state = 'down';
      onDrop?.();
    }
  };
  const open = () => {
    triedAt = performance.now();
    const own: Stop = connect({
      opened: () => {
        const isBack = state === 'down';
        state = 'works';
        drops = 0;
        if (isBack) {
          onReconnect?.();
        }
      },
      dropped: () => {
        // An error and the close that follows it are one drop.
        if (closeCurrent === own) {
          close();
          openAfter(Math.min(FIRST_PAUSE_MS * 2 ** drops++, LONGEST_PAUSE_MS));
          tellDrop();
        }
      },
    });
    closeCurrent = own;
  };
  /** An open connection may be dead without knowing it, and one that is being made may never come about. */
  const renew = () => {
    clearTimeout(pause);
    close();
    drops = 0;
    open();
    tellDrop();
  };
  const stopWatching = onNetworkReturn(renew);
  const stop = () => {
    running.delete(stop);
    stopWatching();
    clearTimeout(pause);
    close();
  };

  open();
  running.add(stop);
  return {
    hurry() {
      drops = 0;
      if (running.has(stop) && !closeCurrent) {
        openAfter(Math.max(triedAt + FIRST_PAUSE_MS - performance.now(), 0));
      }
    },
    stop,
  };
}

export type Listener<Event> = ChannelWatch & {onEvent: (event: Event) => void};

type Channel<Event> = {listeners: Set<Listener<Event>>; latest?: Event; stop: Stop};
type Connect<Event> = (attempt: Attempt, tell: (event: Event) => void) => Stop;

const shared = new Map<string, Channel<unknown>>();

function openChannel<Event>(key: string, connect: Connect<Event>): Channel<Event> {
  const tellAll = (tell: (listener: Listener<Event>) => void) =>
    channel.listeners.forEach(listener => {
      try {
        tell(listener);
      } catch (error) {
        reportError(`Listener of ${key}`, error);
      }
    });
  const tellEvent = (event: Event) => {
    channel.latest = event;
    tellAll(({onEvent}) => onEvent(event));
  };
  const {stop} = keepOpen(attempt => connect(attempt, tellEvent), {
    onDrop() {
      channel.latest = undefined;
      tellAll(({onDrop}) => onDrop?.());
    },
    onReconnect: () => tellAll(({onReconnect}) => onReconnect?.()),
  });
  const channel: Channel<Event> = {listeners: new Set(), stop};
  shared.set(key, channel as Channel<unknown>);
  return channel;
}

/**
 * Keeps one channel open for all listeners of a key, until the last one stops. Whoever joins an open
 * channel gets its latest event at once.
 */
export function joinChannel<Event>(
  key: string,
  connect: Connect<Event>,
  listener: Listener<Event>,
): Stop {
  const channel = (shared.get(key) as Channel<Event> | undefined) ?? openChannel(key, connect);
  channel.listeners.add(listener);
  if (channel.latest !== undefined) {
    listener.onEvent(channel.latest);
  }
  return () => {
    channel.listeners.delete(listener);
    // After a sign-out the key may belong to a new channel.
    if (channel.listeners.size === 0 && shared.get(key) === channel) {
      shared.delete(key);
      channel.stop();
    }
  };
}
