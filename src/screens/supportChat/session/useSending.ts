import {useEffect, useEffectEvent, useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {isCancelled, isCertainRefusal} from '@/services/api/errors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  clearChatDraft,
  forgetReturned,
  returnMessage,
  selectChatDraft,
  setChatDraft,
} from '@/store/supportChat/chatDraftsSlice';
import {sendMessage} from '@/store/supportChat/supportChatRequests';

import {idsOf, isBrought} from './brought';
import type {KeyedItem} from './feed';

/** The feed often brings a message whose answer was lost, a moment after the request has failed. */
const FEED_MS = 1500;

/**
 * The typed text and the quick replies. A message joins the list only when the feed brings it, so
 * `checkFeed` runs with each; the feed also settles what became of one whose answer was lost.
 */
export function useSending(session_id: string, items: KeyedItem[], checkFeed: () => void) {
  const dispatch = useAppDispatch();
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const replying = useSend();
  const {text: draft, returned} = useAppSelector(state => selectChatDraft(state, session_id));
  const latest = useRef(items);

  const settle = useEffectEvent(() => {
    latest.current = items;
    returned
      .filter(({known, message}) => isBrought(items, known, message))
      .forEach(sent => dispatch(forgetReturned({session_id, sent})));
  });
  useEffect(() => settle(), [items]);

  const post = (message: string) => {
    checkFeed();
    return dispatch(sendMessage({session_id, message, languageCode: 'en'})).unwrap();
  };
  const tellFailure = () =>
    openSnackbar({
      variant: 'error',
      position: 'top',
      message: text('support_chat_not_sent', 'Your message was not sent. Please try again.'),
    });

  return {
    draft,
    setDraft: (typed: string) => dispatch(setChatDraft({session_id, text: typed})),
    isReplying: replying.isBusy,
    sendReply: (reply: string) =>
      void replying.send({keepsSession: true, request: () => post(reply), onFailed: tellFailure}),
    // Not through `useSend`: it would drop a message that is sent while another is under way.
    sendDraft() {
      const sent = {message: draft.trim(), at: Date.now(), known: idsOf(items)};
      const isThere = () => isBrought(latest.current, sent.known, sent.message);
      dispatch(clearChatDraft({session_id}));
      post(sent.message).catch((error: unknown) => {
        if (!isCancelled(error) && !isThere()) {
          dispatch(returnMessage({session_id, sent}));
          setTimeout(() => isThere() || tellFailure(), isCertainRefusal(error) ? 0 : FEED_MS);
        }
      });
    },
  };
}
