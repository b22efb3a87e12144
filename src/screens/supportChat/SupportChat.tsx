import {useRef, useState} from 'react';

import {useResizingWindow} from '@/device/softInputMode';
import {showSystemAlert} from '@/device/systemAlert';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useReadState} from '@/store/hooks';

import {UNAVAILABLE} from './ChatLoading';
import {ChatScreen} from './ChatScreen';
import type {ChatTopic} from './session/useChatStart';

/** The chat with customer care: over its socket where that is switched on, else over live documents. */
export default function SupportChat({route}: {route: {params?: ChatTopic}}) {
  const text = useText();
  const goBack = useGoBack();
  const readState = useReadState();
  // Read once: a later start-up reply must not end a running chat.
  const [settings] = useState(() => readState().splash.splashData);
  const [usesSocket, setUsesSocket] = useState(Boolean(settings.support_chat_ws_enabled));
  const hasFailed = useRef(false);
  useResizingWindow();

  const onNewChatFail = () => {
    if (hasFailed.current) {
      return;
    }
    hasFailed.current = true;
    if (settings.support_chat_ws_fallback_enabled) {
      setUsesSocket(false);
    } else {
      showSystemAlert({
        title: '',
        message: text('support_chat_unavailable', UNAVAILABLE),
        buttons: [{text: text('OK', 'OK'), onPress: () => goBack()}],
        cancellable: false,
      });
    }
  };

  const topic = route.params ?? {};
  // A switch that was confirmed for one topic says nothing about the next.
  const about = `${topic.order_id} ${topic.type}`;
  return usesSocket ? (
    <ChatScreen key={`ws ${about}`} topic={topic} transport="ws" onFail={onNewChatFail} />
  ) : (
    <ChatScreen key={about} topic={topic} />
  );
}
