import {useEffect, useEffectEvent, useState} from 'react';

import {showSystemAlert} from '@/device/systemAlert';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {useAppDispatch} from '@/store/hooks';
import {chatAuthentication, startSession} from '@/store/supportChat/supportChatRequests';

import type {Transport} from './useChatFeed';

export type ChatTopic = NonNullable<PrivateParams['ChatScreen']>;

/** Starts or resumes the chat, and asks before an open chat about something else is given up. */
export function useChatStart(
  {order_id, type}: ChatTopic,
  transport: Transport,
  onFail?: () => void,
) {
  const dispatch = useAppDispatch();
  const text = useText();
  const [force, setForce] = useState(false);
  const start = {order_id, type, force};
  const {status, reply, isLate, retry} = useLoad(async signal => {
    if (transport !== 'ws') {
      await dispatch(chatAuthentication(undefined, {signal})).unwrap();
    }
    return dispatch(startSession(start, {signal})).unwrap();
  }, start);

  const switchChat = () => {
    setForce(true);
    retry();
  };
  const follow = useEffectEvent(() => {
    if (status === 'failed' && !isLate) {
      onFail?.();
    } else if (reply?.should_ask_for_switch) {
      showSystemAlert({
        title: text('ask_for_switch_chat_title', 'You have active chat'),
        message: text('ask_for_switch_chat_message', 'Do you want to switch the chat?'),
        buttons: [
          {text: text('ask_for_switch_chat_confirm', 'Confirm'), onPress: switchChat},
          {text: text('ask_for_switch_chat_cancel', 'Cancel'), style: 'cancel'},
        ],
        cancellable: true,
      });
    }
  });
  useEffect(() => follow(), [status, isLate, reply]);

  return {
    status,
    isLate,
    sessionId: reply?.session_id,
    /** The chat that is open is about something else. */
    isAboutOther: reply?.should_ask_for_switch === true,
    retry: () => {
      // The switch may have been made: then the chat that it has opened goes on.
      setForce(false);
      retry();
    },
    switchChat,
  };
}
