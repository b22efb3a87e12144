import {useEffect, useLayoutEffect, useRef, useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {defaultErrorText} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {reportError, reportIfOwnFault} from '@/services/reportError';
import {useReadState} from '@/store/hooks';

import {kindOf} from './amountDue';
import {attempt} from './attempt';
import {getOnlinePaymentMode, sharesOf} from './choice';
import {type Doubt, payerOf, settleDoubt, underWay} from './doubts';
import {draftOf, type TypedCard} from './draft';
import type {Ending} from './ending';
import type {OpenPage, PageResult} from './page/types';
import {Means, type PaymentHost} from './types';
import {useChoice} from './useChoice';

type Stage =
  | {name: 'idle' | 'working' | 'paid'}
  | {name: 'page'; open: OpenPage; end: (result: PageResult) => void};

export type PaymentEngine = ReturnType<typeof usePayment>;

/** The payment of one checkout; `docs/payment.md` says how to be its host. */
export function usePayment(host: PaymentHost) {
  const text = useText();
  const notice = useNotice();
  const goBack = useGoBack();
  const isPresent = usePresence();
  const readState = useReadState();
  const [stage, setStage] = useState<Stage>({name: 'idle'});
  const [isCardSheetOpen, showCardSheet] = useState(false);
  // Two taps may come before the next drawing.
  const isLocked = useRef(false);
  const {terms, choice, ...taps} = useChoice(host, () => isLocked.current);
  // A new reply may end the choice under the open sheet, whose button would then charge another means.
  if (isCardSheetOpen && choice.means !== Means.NEW_CARD) {
    showCardSheet(false);
  }

  const latest = useRef({host, terms, choice});
  useLayoutEffect(() => {
    latest.current = {host, terms, choice};
  });
  const endPage = useRef<(result: PageResult) => void>(undefined);
  useEffect(() => () => endPage.current?.({status: 'abandoned'}), []);

  async function showPage(open: OpenPage) {
    const result = await new Promise<PageResult>(end => {
      endPage.current = end;
      setStage({name: 'page', open, end});
    });
    setStage({name: 'working'});
    return result;
  }

  async function conclude(ending: Ending, isWatched: boolean) {
    const {onPaid, onFailed, tellRefusal} = latest.current.host;
    if (ending.status === 'paid') {
      // An earlier payment may be found while the next card is being typed.
      showCardSheet(false);
      const {id, ticketUrl, message} = ending.paid;
      const earlier = ending.isEarlier ? ending.doubt : undefined;
      void settleDoubt(ending.doubt, isWatched);
      await onPaid(id, {road: ending.road, ticketUrl, message, isWatched, earlier});
      return;
    }
    if (ending.failure) {
      onFailed?.(ending.failure);
    }
    if (isWatched && ending.notice) {
      ((ending.failure?.step === 'request' && tellRefusal) || notice)(ending.notice);
    }
    if (isWatched && ending.leaves) {
      goBack();
    }
  }

  /** Never rejects. Does nothing while an attempt is under way, or after one has paid. */
  async function start(typed?: TypedCard, tellCardRefusal?: (words: string) => void) {
    if (isLocked.current) {
      return;
    }
    isLocked.current = true;
    haptic('impactMedium');
    const isSameCustomer = watchSession();
    const isWatched = () => isSameCustomer() && isPresent();
    const sent: Doubt[] = [];
    const around = {
      host: () => latest.current.host,
      draft: () => draftOf(latest.current.choice, latest.current.terms, typed),
      showLoader: () => setStage({name: 'working'}),
      isWatched,
      payer: payerOf(readState()),
      onSend(doubt: Doubt) {
        sent.push(doubt);
        underWay.add(doubt.sentAt);
      },
      text,
      showCardSheet,
      showPage,
    };
    const ending = await attempt(around, typed).catch((error: unknown): Ending => {
      reportIfOwnFault('Checks before paying', error);
      return {status: 'unpaid', notice: replyText(error, defaultErrorText())};
    });
    if (isSameCustomer()) {
      await conclude(ending, isPresent()).catch((error: unknown) =>
        reportError('Steps after a payment', error),
      );
    }
    sent.forEach(({sentAt}) => underWay.delete(sentAt));
    if (ending.status === 'unpaid' && ending.cardRefusal) {
      tellCardRefusal?.(ending.cardRefusal);
    }
    isLocked.current = ending.status === 'paid' && !latest.current.host.rules.paysAgain;
    setStage({name: isLocked.current ? 'paid' : 'idle'});
  }

  function choose(means: Means) {
    if (taps.choose(means) && means === Means.NEW_CARD && host.rules.asksCardAtOnce) {
      showCardSheet(true);
    }
  }

  return {
    choice,
    code: getOnlinePaymentMode(choice),
    kind: kindOf(choice.means),
    shares: sharesOf(choice, terms),
    isBusy: stage.name !== 'idle',
    pay: () => start(),
    choose,
    chooseCard: taps.chooseCard,
    toggleWallet: taps.toggleWallet,
    /** For the engine's own components. */
    view: {
      terms,
      stage,
      isCardSheetOpen,
      closeCardSheet: () => showCardSheet(false),
      payWith: start,
    },
  };
}
