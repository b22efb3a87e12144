// The second half of an attempt: the request, the page, and finding out what became of them.
import {defaultErrorText, isCancelled, isCertainRefusal} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {reportIfOwnFault} from '@/services/reportError';

import {type Doubt, doubtsAbout, dropDoubt, holdsUpPay, keepDoubt, underWay} from './doubts';
import {type Ending, failed, STOPPED, type Surroundings} from './ending';
import type {OpenPage} from './page/types';
import type {Paid, PaidBy, Payment, PaymentHost, PaymentReply} from './types';

export type Answer = PaymentReply | {status: 'unanswered'; message: string; id?: string};
type Sent = {payment: Payment; answer: Answer; doubt: Doubt};

/** Only a 3xx, a 4xx or a reply that gives its reason says for certain that nothing was charged. Never rejects. */
async function answerTo(host: PaymentHost, payment: Payment): Promise<Answer> {
  try {
    const reply = await host.send(payment);
    // Neither paid, nor a page, nor a reason: the reply has lost what it was to say.
    return reply.status === 'refused' && !reply.message
      ? {status: 'unanswered', message: defaultErrorText(), id: reply.id}
      : reply;
  } catch (error) {
    reportIfOwnFault('Paying', error);
    const isCertain = isCertainRefusal(error);
    const message = isCancelled(error) ? '' : replyText(error, '');
    return {status: isCertain ? 'refused' : 'unanswered', message: message || defaultErrorText()};
  }
}

/** The doubt is written down first, because the app may be ended at any moment after that. */
export async function send(around: Surroundings, payment: Payment): Promise<Sent> {
  const host = around.host();
  const {subjects, clue} = host;
  const doubt: Doubt = {payer: around.payer, sentAt: Date.now(), subjects, clue: clue(payment)};
  around.onSend(doubt);
  await keepDoubt(doubt);
  const answer = await answerTo(host, payment);
  const named = {...doubt, id: answer.id};
  if (answer.id) {
    void keepDoubt(named);
  }
  return {payment, answer, doubt: named};
}

export async function follow(around: Surroundings, sent: Sent): Promise<Ending> {
  const {payment, answer, doubt} = sent;
  switch (answer.status) {
    case 'paid':
      return {status: 'paid', paid: answer, road: 'reply', doubt};
    case 'refused':
      void dropDoubt(doubt);
      return failed('request', answer.message || defaultErrorText());
    case 'unanswered':
      return (await lookAgain(around, doubt)) ?? failed('request', answer.message);
    case 'page':
      return around.isWatched() ? byPage(around, {...answer, payment}, doubt) : STOPPED;
  }
}

/** For a payment that may have gone through unseen. Gives `ifUnknown` when the host cannot tell. */
async function lookAgain({host}: Surroundings, doubt: Doubt, ifUnknown?: Ending) {
  try {
    const paid = await host().reload(doubt);
    return paid && ({status: 'paid', paid, road: 'reload', doubt} as const);
  } catch (error) {
    reportIfOwnFault('Reloading after a payment', error);
    return ifUnknown;
  }
}

const unknownOutcome = ({text}: Surroundings): Ending => ({
  status: 'unpaid',
  notice: text(
    'payment_outcome_unknown',
    'We cannot tell yet whether your last payment went through. Please check before you pay again.',
  ),
});

/** Asked at each press of Pay: a request that has timed out may have been at work at the last look. */
export async function findEarlierPayment(around: Surroundings): Promise<Ending | undefined> {
  const {payer, host, text} = around;
  for (const doubt of await doubtsAbout({payer, subjects: host().subjects})) {
    if (underWay.has(doubt.sentAt)) {
      return unknownOutcome(around);
    }
    around.showLoader();
    const ifUnknown = holdsUpPay(doubt) ? unknownOutcome(around) : undefined;
    const ending = await lookAgain(around, doubt, ifUnknown);
    if (ending?.status === 'paid') {
      const message = text(
        'payment_earlier_found',
        'Your earlier payment went through. Nothing more has been charged.',
      );
      return {...ending, paid: {...ending.paid, message}, isEarlier: true};
    }
    if (ending) {
      return ending;
    }
  }
  return undefined;
}

async function byPage(around: Surroundings, page: OpenPage, doubt: Doubt): Promise<Ending> {
  const {text, host} = around;
  async function claimed(paid: Paid, road: PaidBy['road'], isCredible = false): Promise<Ending> {
    const isTrue = (isCredible && !host().checksPages) || (await lookAgain(around, doubt));
    return isTrue ? {status: 'paid', paid, road, doubt} : unknownOutcome(around);
  }

  const result = await around.showPage(page);
  // Only the operator's own no is certain.
  if ((result.status === 'cancelled' || result.status === 'failed') && result.isOperators) {
    void dropDoubt(doubt);
  }
  switch (result.status) {
    case 'paid':
      // Without an id to compare, any page in the view could have made the link up.
      return claimed(result, 'link', page.id !== undefined || result.isOperators);
    case 'closedPaid':
      return claimed({status: 'paid', id: page.id, message: page.message}, 'closedPage', true);
    case 'cancelled':
      return failed('cancelled', text('Payment_mode_has_been_cancelled', 'Payment cancelled'));
    case 'failed':
      return failed('page', result.message || text('payment_failed_notice', 'Payment failed'));
    case 'closedUnpaid':
    case 'abandoned': {
      const step = result.status === 'abandoned' ? 'cancelled' : 'closedPage';
      const failure = {step, reason: 'payment_webview_failed'} as const;
      const leaves = host().rules.leavesWithPage;
      return (await lookAgain(around, doubt)) ?? {status: 'unpaid', failure, leaves};
    }
  }
}
