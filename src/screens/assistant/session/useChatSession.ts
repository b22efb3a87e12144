import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {forgetExecutedActions} from '@/screens/assistant/commands/executedActions';
import {useAppDispatch} from '@/store/hooks';
import {closeChatAction, initChatAction} from '@/store/movaroAI/chatRequests';

/** The conversation on the server. It outlives the screen; only a new one closes it. */
export function useChatSession() {
  const dispatch = useAppDispatch();
  const [round, setRound] = useState(0);
  const {status, reply, retry} = useLoad(
    signal => dispatch(initChatAction(undefined, {signal})).unwrap(),
    round,
  );
  return {
    status,
    session: reply,
    retry,
    isClearingChat: round > 0 && status === 'loading',
    /** The old one is forgotten at once, whatever becomes of the next. */
    renew: () => {
      if (reply) {
        // It ends by itself if this fails.
        void dispatch(closeChatAction({session_id: reply.session_id}));
        void forgetExecutedActions(reply.session_id);
      }
      setRound(count => count + 1);
    },
  };
}
