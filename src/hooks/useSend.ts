import {useRef, useState} from 'react';

import {defaultErrorText, hasSessionEnded, isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {reportError, reportIfOwnFault} from '@/services/reportError';
import {useReadState} from '@/store/hooks';

import {offerSignIn} from './signInAgain';
import {useNotice} from './useNotice';
import {usePresence} from './usePresence';

export type Sending<Reply> = {
  /** Rejects when it has not succeeded. It is never cancelled. */
  request: () => Promise<Reply>;
  /** What must be kept of a success, even if the page has closed. Never for a customer who has left. */
  keep?: (reply: Reply) => unknown;
  /** What the customer sees of a success: only while they still look at this page. */
  onDone?: (reply: Reply) => unknown;
  /**
   * In place of the notice with the failure's text; also only while they look at this page, and not when
   * their session has ended: that leads to the sign-in.
   */
  onFailed?: (message: string, error: unknown) => unknown;
  /**
   * A 401 is a failure like any other: it may be said of a code or a PIN that was typed, or by another
   * host than the back end. Else it would sign the customer out.
   */
  keepsSession?: true;
};

/** For every button that sends something: one request at a time, a busy state, the failure shown. */
export function useSend(where?: Parameters<typeof usePresence>[0]) {
  const notice = useNotice();
  const isPresent = usePresence(where);
  const readState = useReadState();
  const [isBusy, setBusy] = useState(false);
  // Two taps may come before the next drawing.
  const isUnderWay = useRef(false);

  async function run<Reply>(sending: Sending<Reply>) {
    const {request, keep, onDone, onFailed, keepsSession = false} = sending;
    const isSameCustomer = watchSession();
    const isWatched = () => isSameCustomer() && isPresent();
    const outcome = await request().then(
      reply => ({reply}),
      (error: unknown) => {
        reportIfOwnFault('Sending', error);
        return {error};
      },
    );
    if ('reply' in outcome) {
      await (isSameCustomer() && keep?.(outcome.reply));
      await (isWatched() && onDone?.(outcome.reply));
    } else if (isWatched() && !isCancelled(outcome.error)) {
      const message = replyText(outcome.error, defaultErrorText());
      if (!keepsSession && hasSessionEnded(outcome.error) && readState().auth.isLogin) {
        offerSignIn(message);
      } else {
        await (onFailed ? onFailed(message, outcome.error) : notice(message));
      }
    }
  }

  /** Never rejects. Does nothing while an earlier request is under way. */
  async function send<Reply>(sending: Sending<Reply>): Promise<void> {
    if (isUnderWay.current) {
      return;
    }
    isUnderWay.current = true;
    setBusy(true);
    await run(sending).catch((error: unknown) => reportError('Steps after a request', error));
    isUnderWay.current = false;
    setBusy(false);
  }

  return {send, isBusy};
}
