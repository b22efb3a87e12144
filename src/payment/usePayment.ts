import {useEffect, useLayoutEffect, useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {offerSignIn} from '@/hooks/signInAgain';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {defaultErrorText} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {reportError, reportIfOwnFault} from '@/services/reportError';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {forgetChoices} from '@/store/keptChoices/keptChoicesSlice';

import {kindOf} from './amountDue';
import {attempt} from './attempt';
import {getOnlinePaymentMode, sharesOf} from './choice';
import {
  amendDoubt,
  type Doubt,
  isCostless,
  isForAll,
  payerOf,
  settleDoubt,
  underWay,
} from './doubts';
import {draftOf, type TypedCard} from './draft';
import type {Ending} from './ending';
import {type Lookup, Means, type PaymentFailure, type PaymentHost} from './types';
import {useChoice} from './useChoice';
import {useInDoubt} from './useInDoubt';
import {useStage} from './useStage';

type Tell = (message: string) => void;

/** An answer that names no booking leaves it to whichever payment is looked for next. */
async function noteBooking({find}: Lookup, doubt: Doubt) {
  const found = await find(doubt).catch(() => undefined);
  if (found?.status === 'paid' && found.id !== undefined) {
    await amendDoubt(doubt, {id: found.id});
  }
}

export type PaymentEngine = ReturnType<typeof usePayment>;

/** The payment of one checkout; `docs/payment.md` says how to be its host. */
export function usePayment(host: PaymentHost) {
  const text = useText();
  const notice = useNotice();
  const {openSnackbar} = useSnackbar();
  const goBack = useGoBack();
  const isPresent = usePresence();
  const readState = useReadState();
  const dispatch = useAppDispatch();
  const {stage, rest, askCustomer, ...shows} = useStage();
  const [isCardSheetOpen, showCardSheet] = useState(false);
  // Two taps may come before the next drawing.
  const isLocked = useRef(false);
  const {about = host.lookup.subjects} = host;
  const {terms, choice, ...taps} = useChoice(host, about, () => isLocked.current);
  // A new reply may end the choice under the open sheet, whose button would then charge another means.
  if (isCardSheetOpen && choice.means !== Means.NEW_CARD) {
    showCardSheet(false);
  }

  const latest = useRef({host, terms, choice, isCardSheetOpen});
  useLayoutEffect(() => {
    latest.current = {host, terms, choice, isCardSheetOpen};
  });
  // What other screens and tabs have paid since counts for this one too.
  const openedAt = useRef(0);
  useEffect(() => {
    openedAt.current = Date.now();
  }, []);
  const pendingId = useRef<string>(undefined);
  const waived = useRef(new Set<number>());

  function tell(message: string, failure?: PaymentFailure, tellInSheet = notice) {
    // With a name of its own it is a refusal of the host's.
    if (failure?.httpStatus === 401 && !failure.code) {
      offerSignIn(message);
    } else if (!failure || !latest.current.host.tellFailure?.(message, failure)) {
      (failure?.step === 'vault' ? tellInSheet : notice)(message);
    }
  }

  async function conclude(ending: Ending, isWatched: boolean, tellInSheet?: Tell) {
    const {onPaid, onFailed, lookup} = latest.current.host;
    if (ending.status === 'paid') {
      // An earlier payment may be found while the next card is being typed.
      showCardSheet(false);
      const {road, doubt, isEarlier} = ending;
      dispatch(forgetChoices(latest.current.host.about ?? doubt.subjects));
      const {id, ticketUrl, message} = ending.paid;
      void settleDoubt({...doubt, id}, isWatched);
      if (id === undefined && !isCostless(doubt) && !isForAll(doubt)) {
        void noteBooking(lookup, doubt);
      }
      const earlier = isEarlier ? doubt : undefined;
      pendingId.current = undefined;
      if (!isWatched) {
        // A host that says more replaces it.
        openSnackbar({
          message: text('payment_done_meanwhile', 'Your last checkout went through.'),
          variant: 'success',
        });
      }
      const noteTold = () => void amendDoubt(doubt, {isUntold: false});
      await onPaid(id, {road, ticketUrl, message, isWatched, noteTold, earlier});
      return;
    }
    pendingId.current = ending.pendingId ?? pendingId.current;
    if (ending.failure) {
      onFailed?.(ending.failure);
    }
    if (isWatched && ending.notice) {
      tell(ending.notice, ending.failure, tellInSheet);
    }
    if (isWatched && ending.next === 'back') {
      goBack();
    } else if (isWatched && ending.next === 'list') {
      showCardSheet(false);
      lookup.list.open();
    }
  }

  /** Never rejects. Does nothing while an attempt is under way, or after one has paid. */
  async function start(typed?: TypedCard, tellInSheet?: Tell) {
    if (isLocked.current) {
      return;
    }
    isLocked.current = true;
    haptic('impactMedium');
    const isSameCustomer = watchSession();
    const isWatched = () => isSameCustomer() && isPresent();
    const attended = new Set<number>();
    function attend({sentAt}: Pick<Doubt, 'sentAt'>) {
      if (!underWay.has(sentAt)) {
        attended.add(sentAt);
        underWay.add(sentAt);
      }
    }
    // Else the order that this attempt makes could pass for the one that it repeats.
    waived.current.forEach(sentAt => attend({sentAt}));
    const around = {
      host: () => latest.current.host,
      draft: () => draftOf(latest.current.choice, latest.current.terms, typed),
      isWatched,
      payer: payerOf(readState()),
      openedAt: openedAt.current,
      pendingId: pendingId.current,
      waived: waived.current,
      attend,
      isAttendedByOther: ({sentAt}: Doubt) => underWay.has(sentAt) && !attended.has(sentAt),
      text,
      showCardSheet,
      isCardSheetOpen: () => latest.current.isCardSheetOpen,
      ...shows,
      askCustomer: (since: number) => askCustomer(since, latest.current.host.lookup.list.label),
    };
    const ending = await attempt(around, typed).catch((error: unknown): Ending => {
      reportIfOwnFault('Checks before paying', error);
      return {status: 'unpaid', notice: replyText(error, defaultErrorText())};
    });
    const isSeen = isWatched();
    if (isSameCustomer()) {
      await conclude(ending, isSeen, tellInSheet).catch((error: unknown) =>
        reportError('Steps after a payment', error),
      );
    }
    attended.forEach(sentAt => underWay.delete(sentAt));
    const isPaid = ending.status === 'paid';
    openedAt.current = isPaid ? Date.now() : openedAt.current;
    // Paid under another page: whoever comes back to this one is led on by the next press, which sends nothing.
    isLocked.current = isPaid && isSeen && !latest.current.host.rules.paysAgain;
    rest(isLocked.current);
    if (!isPaid && ending.next === 'again' && isWatched()) {
      // A card has to be typed anew: its number is forgotten by now.
      await start();
    }
  }

  function choose(means: Means) {
    if (taps.choose(means) && means === Means.NEW_CARD && host.rules.asksCardAtOnce) {
      showCardSheet(true);
    }
  }

  return {
    choice,
    currency: host.currency,
    code: getOnlinePaymentMode(choice),
    kind: kindOf(choice.means),
    shares: sharesOf(choice, terms),
    isBusy: stage.name !== 'idle',
    isInDoubt: useInDoubt(host.lookup.subjects),
    pay: () => start(),
    choose,
    chooseCard: taps.chooseCard,
    toggleWallet: taps.toggleWallet,
    /** For the engine's own components. */
    view: {
      terms,
      cashLabel: host.cashLabel ?? text('payment_cash', 'Cash on delivery'),
      stage,
      isCardSheetOpen,
      closeCardSheet: () => showCardSheet(false),
      payWith: start,
    },
  };
}
