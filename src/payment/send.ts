// The second half of an attempt: the request, and what follows its answer.
import {isOffline} from '@/device/network';
import {number, record, text as words} from '@/records/shape';
import {
  asCertain,
  checkInternetError,
  defaultErrorText,
  isCertainRefusal,
} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {reportIfOwnFault} from '@/services/reportError';
import {within} from '@/utils/within';

import {
  ageOf,
  amendDoubt,
  closeDoubt,
  type Doubt,
  dropDoubt,
  isOpen,
  keepDoubt,
  newDoubt,
  notePaid,
} from './doubts';
import {isSamePayment} from './draft';
import {type Ending, failed, STOPPED, type Surroundings} from './ending';
import {endingBy, findOut, inTheWay} from './inquiry';
import {followPage} from './page/followPage';
import {USUAL_ANSWER} from './patience';
import type {Payment, PaymentHost, PaymentReply} from './types';

/** How long a list of bookings may hold up a payment. */
const LIST_MS = 100;

type Certain =
  | Exclude<PaymentReply, {status: 'refused'}>
  | (Extract<PaymentReply, {status: 'refused'}> & {message: string})
  /** The request has not left. */
  | {status: 'stopped'; ending: Ending; id?: string};
export type Answer = Certain | {status: 'unanswered'; id?: string};

export type Sent = {
  payment: Payment;
  doubt: Doubt;
  answer: Promise<Answer>;
  /** Then the doubt has all that `find` needs. */
  listed: Promise<unknown>;
};

/** Asked after every wait: what is sent is what the customer saw as they pressed. */
export function reasonToStop({isWatched, draft, host, text}: Surroundings, pressed: Payment) {
  if (!isWatched() || host().maySend?.() === false) {
    return STOPPED;
  }
  const notice = text('payment_amount_changed', 'The amount has changed. Please check it and pay.');
  return isSamePayment(pressed, draft()) ? undefined : ({status: 'unpaid', notice} as const);
}

const rejection = record({code: number, statusText: words});

/** Only a 3xx, a 4xx or a reply that gives its reason says for certain that nothing was charged. Never rejects. */
async function answerTo(host: PaymentHost, payment: Payment): Promise<Answer> {
  try {
    const reply = await host.send(payment).catch(asCertain);
    if (reply.status !== 'refused') {
      return reply;
    }
    // Neither paid, nor a page, nor a reason: the reply has lost what it was to say.
    return reply.message || reply.code
      ? {...reply, message: reply.message || defaultErrorText()}
      : {status: 'unanswered', id: reply.id};
  } catch (error) {
    reportIfOwnFault('Paying', error);
    if (!isCertainRefusal(error)) {
      return {status: 'unanswered'};
    }
    const {code: httpStatus, statusText: code} = rejection.read(error) ?? {};
    return {status: 'refused', message: replyText(error, defaultErrorText()), code, httpStatus};
  }
}

/** Anything that speaks against sending, after the last wait. */
async function lastCheck(around: Surroundings, pressed: Payment, doubt: Doubt) {
  if (await isOffline()) {
    return failed({step: 'request'}, checkInternetError());
  }
  // Another tab may have begun to pay, or have paid, since this one has looked. Then it looks again.
  const others = (await inTheWay(around)).filter(
    one =>
      one.sentAt !== doubt.sentAt &&
      (one.paidAt !== undefined || (isOpen(one) && !around.waived.has(one.sentAt))),
  );
  const again: Ending | undefined =
    others.length > 0 ? {status: 'unpaid', next: 'again'} : undefined;
  return reasonToStop(around, pressed) ?? again;
}

/** The doubt is written before the request leaves, because the app may be ended at any moment after that. */
export async function send(around: Surroundings, pressed: Payment): Promise<Sent> {
  const {payer, pendingId, host} = around;
  const payment = {...pressed, pendingId};
  const {subjects, clue, ...lookup} = host().lookup;
  const before = lookup.before?.();
  const earlier = before && (await within(before.now, LIST_MS));
  const doubt = newDoubt({
    payer,
    subjects,
    clue: await clue(payment, earlier ?? before?.atOpening),
  });
  around.attend(doubt);
  await keepDoubt(doubt);
  const ending = await lastCheck(around, pressed, doubt);
  const answer: Promise<Answer> = ending
    ? Promise.resolve({status: 'stopped', ending})
    : answerTo(host(), payment);
  const listed = (async () => {
    const unsure = earlier ? undefined : await before?.now;
    if (unsure) {
      await amendDoubt(doubt, {clue: await clue(payment, before?.atOpening ?? []), unsure});
    }
  })();
  // Another screen or tab may be looking for this payment, and learns of a late answer by the doubt.
  void answer.then(async said => {
    const {status, id} = said;
    if (status === 'refused' && said.mayBePaid) {
      await closeDoubt(doubt);
    } else if (status === 'refused' || status === 'stopped') {
      await dropDoubt(doubt);
    } else if (status === 'paid') {
      // A later list would take the new booking out of the store again.
      before?.stop();
      await notePaid(doubt, id);
    } else if (id) {
      await amendDoubt(doubt, {id});
    }
  });
  return {payment, doubt, answer, listed};
}

/** Nothing, if it does not come in time. */
export const usualAnswer = ({answer, doubt}: Sent) => within(answer, USUAL_ANSWER - ageOf(doubt));

async function endingByAnswer(around: Surroundings, given: Certain, sent: Sent): Promise<Ending> {
  switch (given.status) {
    case 'paid':
      return {status: 'paid', paid: given, road: 'reply', doubt: sent.doubt};
    case 'page':
      if (around.isWatched()) {
        return followPage(around, {...given, payment: sent.payment}, sent.doubt);
      }
      // Nobody can have paid on a page that never opened.
      await dropDoubt(sent.doubt);
      return {status: 'unpaid', pendingId: given.id};
    case 'stopped':
      return given.ending;
    case 'refused': {
      const {message, code, httpStatus} = given;
      return failed({step: 'request', code, httpStatus}, message);
    }
  }
}

/** From the request to the end of the attempt. */
export async function follow(around: Surroundings, sent: Sent): Promise<Ending> {
  const {answer, doubt, listed} = sent;
  const given = await usualAnswer(sent);
  if (given && given.status !== 'unanswered') {
    return endingByAnswer(around, given, sent);
  }
  const late = answer.then(said =>
    said.status === 'unanswered' ? undefined : ({status: 'answered', said} as const),
  );
  await listed;
  const found = await findOut(around, doubt, {answer: late});
  return found.status === 'answered'
    ? endingByAnswer(around, found.said, sent)
    : endingBy(found, around, {road: 'lookup', doubt});
}
