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

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

const running = new Set<Stop>();

/** The store calls this at sign-out: no channel of a customer outlives their session. */
export function endLiveChannels() {
  running.forEach(stop => stop());
  shared.clear();
}

/**
 * Connects, and again after each drop, with pauses of 1, 2, 4, 8, 16 and then 30 seconds. `connect`
 * gives the function that closes its connection, and must report only after it has returned.
 */
export function keepOpen(connect: (attempt: Attempt) => Stop): Stop {
  let drops = 0;
  let closeCurrent: Stop | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const close = () => {
    const closing = closeCurrent;
    closeCurrent = undefined;
    closing?.();
  };
  const open = () => {
    const own: Stop = connect({
      opened: () => {
        drops = 0;
      },
      dropped: () => {
        // An error and the close that follows it are one drop.
        if (closeCurrent === own) {
          close();
          pause = setTimeout(open, Math.min(FIRST_PAUSE_MS * 2 ** drops++, LONGEST_PAUSE_MS));
        }
      },
    });
    closeCurrent = own;
  };
  const stop = () => {
    running.delete(stop);
    clearTimeout(pause);
    close();
  };

  open();
  running.add(stop);
  return stop;
}

export type Listener<Event> = {
  onEvent: (event: Event) => void;
  /** The channel is down. It opens again by itself, and the next event says that it has. */
  onDrop?: () => void;
};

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
  const channel: Channel<Event> = {
    listeners: new Set(),
    stop: keepOpen(({opened, dropped}) =>
      connect(
        {
          opened,
          dropped: () => {
            channel.latest = undefined;
            dropped();
            tellAll(({onDrop}) => onDrop?.());
          },
        },
        event => {
          channel.latest = event;
          tellAll(({onEvent}) => onEvent(event));
        },
      ),
    ),
  };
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
