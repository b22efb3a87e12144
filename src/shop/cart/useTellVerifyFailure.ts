import {offerSignIn} from '@/hooks/signInAgain';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {isRecord} from '@/records/shape';
import {hasSessionEnded, wordsOr} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';

/** Gives the function that says why an order was not verified. A failure without words tells at least its number. */
export function useTellVerifyFailure() {
  const text = useText();
  const notice = useNotice();
  return (error?: unknown) => {
    if (hasSessionEnded(error)) {
      offerSignIn(replyText(error, ''));
      return;
    }
    // The HTTP status, if there was an answer.
    const status = isRecord(error) ? Number(error.code) : 0;
    const suffix = status >= 300 ? ` (error ${status})` : '';
    const words = text('checkout_server_error', 'A server error occurred, please try again later');
    notice(wordsOr(replyText(error, ''), words + suffix), {title: ''});
  };
}
