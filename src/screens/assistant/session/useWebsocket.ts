import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useAppStore} from '@/store/hooks';

import {cartForAssistant} from './cartSync';
import {type ChatCallbacks, NO_CHAT, openChat} from './chatConnection';

type Chat = ReturnType<typeof openChat>;
type Options = ChatCallbacks & {
  /** Of the conversation; the socket is open as long as there is one. */
  websocket_url?: string;
  session_id?: string;
};

/** The conversation of one screen. Another session begins with nothing; leaving ends the connection. */
export function useWebsocket({websocket_url, session_id, ...callbacks}: Options) {
  const store = useAppStore();
  const [state, setState] = useState(NO_CHAT);
  const chat = useRef<Chat | null>(null);
  /** Said or written before there was a session. */
  const early = useRef<((opened: Chat) => void)[]>([]);
  const listener = useEffectEvent(() => callbacks);

  useEffect(() => {
    if (!websocket_url) {
      return undefined;
    }
    const opened = openChat({
      url: websocket_url,
      session_id,
      readCart: () => cartForAssistant(store.getState()),
      onChange: setState,
      callbacks: {
        onAudioChunk: delta => listener().onAudioChunk?.(delta),
        onAudioDone: () => listener().onAudioDone?.(),
        onConversationFinished: (event, history) =>
          listener().onConversationFinished?.(event, history),
        onServerError: (event, history) => listener().onServerError?.(event, history),
        onSessionLost() {
          chat.current = null;
          listener().onSessionLost?.();
        },
      },
    });
    chat.current = opened;
    early.current.splice(0).forEach(say => say(opened));
    const stop = store.subscribe(opened.syncCart);
    return () => {
      stop();
      opened.close();
      chat.current = null;
      setState(NO_CHAT);
    };
  }, [websocket_url, session_id, store]);

  const send = (say: (opened: Chat) => void) => {
    if (chat.current) {
      say(chat.current);
    } else {
      early.current.push(say);
    }
  };
  return {
    ...state,
    sendTextMessage: (...message: Parameters<Chat['sendTextMessage']>) =>
      send(opened => opened.sendTextMessage(...message)),
    sendAudioMessage: (samples: Int16Array) => send(opened => opened.sendAudioMessage(samples)),
    /** Whether the latest question still waits for its answer; if it was not heard, it is on its way again. */
    sendUnheard: () => early.current.length > 0 || (chat.current?.sendUnheard() ?? false),
    sendResponseCancel() {
      early.current = [];
      return chat.current?.sendResponseCancel() ?? false;
    },
    /** Ends the conversation. What is asked from now on waits for the next one. */
    leave() {
      early.current = [];
      chat.current?.sendResponseCancel();
      chat.current?.close();
      chat.current = null;
      setState(NO_CHAT);
    },
  };
}
