// Finding out what became of a payment. "Nothing to be seen" is no "no": it is looked for again until
// something is certain, or until the customer decides.
import {reportIfOwnFault} from '@/services/reportError';
import {wait} from '@/utils/wait';
import {within} from '@/utils/within';

import {
  type Doubt,
  doubtsAbout,
  dropDoubt,
  isAbout,
  isCostless,
  isOpen,
  latestOf,
  readDoubts,
} from './doubts';
import {type Decision, type Ending, failed, type Found, STOPPED, type Surroundings} from './ending';
import {LONGEST_LOOK, NEXT_LOOK} from './patience';
import type {Finding} from './types';

/** What this phone or else the back end knows of it by now. */
export async function look(
  {host, isAttendedByOther}: Surroundings,
  doubt: Doubt,
): Promise<Finding> {
  const noted = await latestOf(doubt);
  if (!noted) {
    // A later try at the same thing, once it was paid, has ended this one too. What was paid for before says nothing.
    const later = (await doubtsAbout(doubt)).find(
      ({paidAt, sentAt}) => paidAt !== undefined && sentAt > doubt.sentAt,
    );
    return later ? {status: 'paid', id: later.id} : {status: 'unpaid'};
  }
  if (noted.paidAt !== undefined) {
    return {status: 'paid', id: noted.id};
  }
  if (isAttendedByOther(noted)) {
    return {status: 'unseen'};
  }
  try {
    const finding = await within(host().lookup.find(noted), LONGEST_LOOK);
    // Only the back end's own no ends a doubt: a page that was closed may still be paid minutes later.
    if (finding?.status === 'unpaid') {
      await dropDoubt(noted);
    }
    return finding?.status === 'unseen' && !isOpen(noted)
      ? {status: 'unpaid'}
      : (finding ?? {status: 'unseen'});
  } catch (error) {
    reportIfOwnFault('Looking for a payment', error);
    return {status: 'unseen'};
  }
}

/**
 * Payments for the same thing that may have been made, or have been since the customer last looked. Then those
 * for what this one may replace, unless the customer has been told that they were made: then both are wanted.
 */
export async function inTheWay({payer, host, openedAt}: Surroundings) {
  const {subjects, mayReplace} = host().lookup;
  const doubts = (await readDoubts()).filter(one => one.payer === payer);
  const isSame = (one: Doubt) => isAbout(one, {payer, subjects});
  const isNews = ({paidAt, isUntold}: Doubt, since = Infinity) =>
    paidAt === undefined || isUntold || paidAt > since;
  return [
    ...doubts.filter(one => isSame(one) && isNews(one, openedAt)),
    ...doubts.filter(one => !isSame(one) && mayReplace?.(one) && isNews(one)),
  ];
}

type Outcome = Exclude<Finding, {status: 'unseen'}> | {status: Decision | 'left'};

/**
 * Looks until something is certain, a late answer comes, or the customer decides, which they may a minute
 * after `since`. `answer` gives nothing if it has said nothing.
 */
export async function findOut<Answer = never>(
  around: Surroundings,
  doubt: Doubt,
  {answer, since = doubt.sentAt}: {answer?: Promise<Answer | undefined>; since?: number} = {},
): Promise<Outcome | Answer> {
  around.showLoader();
  const first = await look(around, doubt);
  if (first.status !== 'unseen') {
    return first;
  }
  if (isCostless(doubt)) {
    return {status: 'unpaid'};
  }
  let isAtWork = answer !== undefined;
  let isOver = false;

  async function lookAgain(): Promise<Outcome> {
    for (let looks = 1; ; looks += 1) {
      await wait(NEXT_LOOK * (1 + looks / 30));
      // The doubt stays: the next press of Pay or the next list of orders ends it.
      if (isOver || (!isAtWork && !around.isWatched())) {
        return {status: 'left'};
      }
      const finding = await look(around, doubt);
      if (finding.status !== 'unseen') {
        return finding;
      }
    }
  }
  const answered = new Promise<Answer>(resolve => {
    void answer?.then(said => {
      isAtWork = false;
      if (said !== undefined) {
        resolve(said);
      }
    });
  });
  const decided = around.askCustomer(since).then(status => ({status}));
  const found = await Promise.race([lookAgain(), answered, decided]);
  isOver = true;
  around.showLoader();
  return found;
}

/** How an attempt ends by what was found out. */
export function endingBy(outcome: Outcome, {text, waived}: Surroundings, found: Found): Ending {
  switch (outcome.status) {
    case 'paid':
      return {status: 'paid', paid: outcome, ...found};
    case 'unpaid': {
      const notice = text(
        'payment_not_made',
        'Your payment did not go through. Nothing has been charged.',
      );
      return failed({step: found.road === 'lookup' ? 'request' : 'page'}, notice);
    }
    case 'again':
      waived.add(found.doubt.sentAt);
      return {status: 'unpaid', next: 'again'};
    case 'list':
      return {status: 'unpaid', next: 'list'};
    case 'left':
      return STOPPED;
  }
}

/**
 * Asked at each press of Pay, for payments of this and other screens, tabs and starts of the app. Nothing
 * when none of them stands in the way.
 */
export async function settleEarlier(around: Surroundings): Promise<Ending | undefined> {
  const {text, waived} = around;
  let isDecided = false;
  for (const doubt of await inTheWay(around)) {
    around.attend(doubt);
    around.showLoader();
    // "Pay again" is said once for all tries at it, unless one of them turns out to be paid after all.
    const isSaid = isDecided || waived.has(doubt.sentAt);
    const found = await (isSaid ? look(around, doubt) : findOut(around, doubt));
    if (found.status === 'again' || found.status === 'unseen') {
      // What was said at an earlier press holds for that one alone.
      isDecided ||= !waived.has(doubt.sentAt);
      waived.add(doubt.sentAt);
    } else if (found.status !== 'unpaid') {
      const message = text(
        'payment_earlier_found',
        'Your earlier payment went through. Nothing more has been charged.',
      );
      const told = found.status === 'paid' ? {...found, message} : found;
      const latest = (await latestOf(doubt)) ?? doubt;
      return endingBy(told, around, {road: 'lookup', isEarlier: true, doubt: latest});
    }
  }
  return undefined;
}
