// Finding out what became of a payment. "Nothing to be seen" is no "no": it is looked for again until
// something is certain, or until the customer decides.
import {reportIfOwnFault} from '@/services/reportError';

import {type Doubt, doubtsAbout, dropDoubt, isCostless, isOpen, latestOf} from './doubts';
import {type Decision, type Ending, failed, type Found, STOPPED, type Surroundings} from './ending';
import {NEXT_LOOK} from './patience';
import type {Finding} from './types';

/** What this phone or else the back end knows of it by now. */
export async function look(
  {host, isAttendedByOther}: Surroundings,
  doubt: Doubt,
): Promise<Finding> {
  const noted = await latestOf(doubt);
  if (!noted) {
    return {status: 'unpaid'};
  }
  if (noted.paidAt !== undefined) {
    return {status: 'paid', id: noted.id};
  }
  if (isAttendedByOther(noted)) {
    return {status: 'unseen'};
  }
  try {
    const finding = await host().lookup.find(noted);
    return finding.status === 'unseen' && !isOpen(noted) ? {status: 'unpaid'} : finding;
  } catch (error) {
    reportIfOwnFault('Looking for a payment', error);
    return {status: 'unseen'};
  }
}

type Outcome = Exclude<Finding, {status: 'unseen'}> | {status: Decision | 'left'};

/**
 * Looks until something is certain, a late answer comes, or the customer decides. `answer` gives nothing
 * if it has said nothing.
 */
export async function findOut<Answer = never>(
  around: Surroundings,
  doubt: Doubt,
  answer?: Promise<Answer | undefined>,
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
      await new Promise(resume => setTimeout(resume, NEXT_LOOK * (1 + looks / 30)));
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
  const decided = around.askCustomer(doubt).then(status => ({status}));
  const found = await Promise.race([lookAgain(), answered, decided]);
  isOver = true;
  around.showLoader();
  return found;
}

/** How an attempt ends by what was found out. */
export function endingBy(outcome: Outcome, {text}: Surroundings, found: Found): Ending {
  switch (outcome.status) {
    case 'paid':
      return {status: 'paid', paid: outcome, ...found};
    case 'unpaid': {
      void dropDoubt(found.doubt);
      const notice = text(
        'payment_not_made',
        'Your payment did not go through. Nothing has been charged.',
      );
      return failed({step: found.road === 'lookup' ? 'request' : 'page'}, notice);
    }
    case 'again':
      void dropDoubt(found.doubt);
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
  const {payer, host, openedAt, text} = around;
  const {subjects} = host().lookup;
  for (const doubt of await doubtsAbout({payer, subjects})) {
    const isNews = doubt.isUntold || (doubt.paidAt ?? Infinity) > openedAt;
    if (!isNews) {
      continue;
    }
    around.attend(doubt);
    const found = await findOut(around, doubt);
    if (found.status === 'unpaid' || found.status === 'again') {
      await dropDoubt(doubt);
    } else {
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
