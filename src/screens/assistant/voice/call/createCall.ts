import {keepScreenOn} from '@/device/keepAwake';
import {onNetworkReturn} from '@/device/network';
import {restoreAudioSession} from '@/device/voiceRoute';
import {isRecord} from '@/records/shape';

import {dial, type Dialling, MicrophoneRefused} from './dial';
import {closeMicrophone, hangUp, type Line, sendOn, setMicrophone} from './line';
import {failAt, warnAt, warnTagged} from './log';
import type {Phase} from './phase';
import {createConversation, type Options as ConversationOptions} from './serverEvents';
import type {ToolCall} from './toolCalls';

export type CallState = {
  connecting: boolean;
  connected: boolean;
  listening: boolean;
  muted: boolean;
  /** Why the call has ended by itself. */
  error: Error | null;
  /** Tools that work for the voice at the moment. */
  activeToolCalls: ToolCall[];
  isAssistantAudioPlaying: boolean;
  hasExternalMicrophone: boolean;
};

const DOWN = {
  connecting: false,
  connected: false,
  listening: false,
  isAssistantAudioPlaying: false,
};
export const NO_CALL: CallState = {
  ...DOWN,
  muted: false,
  error: null,
  activeToolCalls: [],
  hasExternalMicrophone: false,
};

const MOST_RETRIES = 6;
const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 30_000;
/** An answered call that has not come about by now will not. */
const CONNECT_MS = 20_000;
/** The last answer of a call is heard for so long at most. */
const LAST_WORDS_MS = 20_000;

export type Options = Pick<
  Dialling,
  'askForMicrophone' | 'onPermissionGranted' | 'requestToken' | 'isSoundOn'
> &
  Pick<ConversationOptions, 'runTool' | 'onActionReceived' | 'onMessages'> & {
    phase: Phase;
    onChange: (state: CallState) => void;
    onError: (error: Error) => void;
  };

const errorOf = (thrown: unknown) =>
  thrown instanceof Error
    ? thrown
    : new Error(isRecord(thrown) ? String(thrown.message) : 'The call has failed.');

/** A conversation by voice. Its connection comes back by itself until `disconnect`. */
export function createCall({phase, onChange, onError, ...options}: Options) {
  let state = NO_CALL;
  /** The one attempt or connection that counts. What any other still tells is not heard. */
  let line: Line | null = null;
  let isWanted = false;
  /** Also of connections to come. */
  let isMuted = false;
  let retries = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;
  let patience: ReturnType<typeof setTimeout> | undefined;
  let stopWatching = () => {};

  const publish = (change: Partial<CallState>) => {
    state = {...state, ...change};
    onChange(state);
  };
  const send = (event: object) => sendOn(line, event);
  const conversation = createConversation({...options, phase, send, onChange: publish});

  /** Gives the phone back, unless a newer line has taken it. */
  function release(own: Line) {
    hangUp(own);
    if (line === own) {
      line = null;
      clearTimeout(patience);
    }
    if (!line) {
      restoreAudioSession().catch(() => {});
      keepScreenOn(false);
    }
  }

  function stopPause() {
    clearTimeout(pause);
    pause = undefined;
  }

  function fail(error: Error) {
    publish({error});
    onError(error);
  }

  function tryAgain() {
    if (!isWanted || pause) {
      return;
    }
    if (retries >= MOST_RETRIES) {
      warnTagged('reconnect-gave-up', {attempts: retries});
      fail(new Error('Connection lost. Tap to try again.'));
      return;
    }
    pause = setTimeout(hurry, Math.min(FIRST_PAUSE_MS * 2 ** retries, LONGEST_PAUSE_MS));
    retries += 1;
  }

  function hurry() {
    stopPause();
    if (isWanted && !line) {
      void open();
    }
  }

  function close(own: Line) {
    release(own);
    publish(DOWN);
    phase.become('idle');
  }

  function follow(own: Line, connection: string) {
    if (line !== own) {
      return;
    }
    if (connection === 'connected') {
      clearTimeout(patience);
      retries = 0;
      publish({connecting: false, connected: true, listening: true});
      phase.become('listening');
    } else if (['disconnected', 'failed', 'closed'].includes(connection)) {
      close(own);
      tryAgain();
    }
  }

  async function open() {
    const own: Line = {end: new AbortController()};
    line = own;
    conversation.begin();
    publish({connecting: true, error: null});
    try {
      await dial(own, {
        ...options,
        isMuted: () => isMuted,
        onProfile: ({hasExternalMic}) => publish({hasExternalMicrophone: hasExternalMic}),
        onConnectionState: connection => follow(own, connection),
        onEvent(event) {
          conversation.hear(event);
          if (!isWanted && !conversation.isBusy()) {
            disconnect();
          }
        },
      });
      if (line === own && !state.connected) {
        patience = setTimeout(() => follow(own, 'failed'), CONNECT_MS);
      }
    } catch (thrown) {
      if (line === own) {
        close(own);
        explain(errorOf(thrown));
      } else {
        // It may have opened something after it was given up.
        release(own);
      }
    }
  }

  function explain(error: Error) {
    if (error instanceof MicrophoneRefused) {
      isWanted = false;
      stopWatching();
      publish({error});
      return;
    }
    failAt('[ERROR] Connection failed:', error);
    if (retries > 0) {
      tryAgain();
    } else {
      fail(error);
    }
  }

  function disconnect() {
    if (!isWanted && !line) {
      return;
    }
    isWanted = false;
    isMuted = false;
    stopPause();
    stopWatching();
    if (line) {
      release(line);
    }
    conversation.end();
    phase.hear(false);
    phase.become('idle');
    publish(NO_CALL);
  }

  return {
    async connect() {
      if (line && !isWanted) {
        // The former call still says its last words.
        disconnect();
      }
      if (line) {
        warnAt('[CONNECT] Aborted - Peer connection already exists');
        return;
      }
      isWanted = true;
      retries = 0;
      stopPause();
      stopWatching();
      stopWatching = onNetworkReturn(hurry);
      await open();
    },

    disconnect,

    /** Hears the customer no more, but lets the voice end what it says. */
    finish() {
      if (line && state.connected && conversation.isBusy()) {
        isWanted = false;
        stopPause();
        stopWatching();
        closeMicrophone(line);
        phase.hear(false);
        patience = setTimeout(disconnect, LAST_WORDS_MS);
      } else {
        disconnect();
      }
    },

    async toggleMute() {
      const [track] = line?.microphone?.getAudioTracks() ?? [];
      const wasMuted = track ? !track.enabled : isMuted;
      if (wasMuted && !(await options.askForMicrophone())) {
        return;
      }
      isMuted = !wasMuted;
      setMicrophone(line, !isMuted);
      publish({muted: isMuted});
      if (isMuted) {
        phase.hear(false);
        send({type: 'input_audio_buffer.clear'});
      } else {
        hurry();
      }
    },

    /** The customer turns the voice itself off or on. */
    setSound(isOn: boolean) {
      if (line?.voice) {
        line.voice.enabled = isOn;
      }
    },

    /** Lets the assistant fall silent, so that the customer can go on. */
    interrupt: () => conversation.interrupt(),
  };
}
