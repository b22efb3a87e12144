import {useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {isCancelled} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {sendMessage} from '@/store/supportChat/supportChatRequests';

/**
 * The typed text and the quick replies. A message joins the list only when the feed brings it, so
 * `checkFeed` runs with each.
 */
export function useSending(session_id: string, checkFeed: () => void) {
  const dispatch = useAppDispatch();
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const replying = useSend();
  const [draft, setDraft] = useState('');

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
    setDraft,
    isReplying: replying.isBusy,
    sendReply: (reply: string) =>
      void replying.send({request: () => post(reply), onFailed: tellFailure}),
    // Not through `useSend`: it would drop a message that is sent while another is under way.
    sendDraft() {
      setDraft('');
      post(draft.trim()).catch((error: unknown) => {
        if (!isCancelled(error)) {
          setDraft(typedSince => (typedSince ? `${draft}\n${typedSince}` : draft));
          tellFailure();
        }
      });
    },
  };
}
