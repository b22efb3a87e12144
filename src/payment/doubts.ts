// Payments whose outcome the customer has not seen, and those that were paid lately. They are kept on
// the phone, or in the browser for all its tabs, so that nothing is paid twice: not after leaving the
// checkout, not after a restart, not from a second tab.
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {sha256Hex} from '@/device/crypto/digest';
import {secretStorage} from '@/device/secretStorage';
import {thisTab} from '@/device/thisTab';
import {
  boolean,
  type Id,
  id,
  isSameId,
  jsonText,
  list,
  needed,
  number,
  opaque,
  type Read,
  record,
  text,
} from '@/records/shape';
import {reportError} from '@/services/reportError';
import type {RootState} from '@/store/store';

const doubt = record({
  payer: needed(text),
  /** In milliseconds; it also tells one doubt from another. */
  sentAt: needed(number),
  subjects: needed(list(text)),
  clue: needed(opaque),
  /**
   * What a list held that was asked for before the request left, but answered after it. A row that is new
   * there may be this payment's own, or may have been bought elsewhere before: nobody can tell.
   */
  unsure: list(id),
  /** The booking's, once a reply has named it. */
  id: text,
  /** The operator's own result page has said "paid". */
  saidPaid: boolean,
  /** Until then the payment may still be at work, and "nothing to be seen" is no "no". */
  openUntil: needed(number),
  /** The tab that has shown its payment page. */
  pageIn: text,
  /** When it turned out to be paid. */
  paidAt: number,
  /** It was paid after the customer had left, who has not been told. */
  isUntold: boolean,
});
export type Doubt = Read<typeof doubt>;

/** An order that nobody pays for is given up after as long. */
const OPEN_MS = 15 * 60_000;
/** A page that was closed may still be charging what was confirmed on it. */
const OPEN_AFTER_PAGE_MS = 10_000;
/** A gateway may give up minutes before the back end has done its work. */
const OPEN_AFTER_SILENCE_MS = 3 * 60_000;
/** The paid goods of somebody who comes back days later still lie in the cart. */
const KEPT_MS = 7 * 24 * 60 * 60_000;

/** A clock that is set back must not prolong a doubt. */
export const ageOf = ({sentAt}: Doubt) => Math.abs(Date.now() - sentAt);
/** It may still go through. What the operator's own page has called paid is never unpaid for want of a sign. */
export const isOpen = (one: Doubt) =>
  one.paidAt === undefined &&
  (one.saidPaid === true || (Date.now() < one.openUntil && ageOf(one) < OPEN_MS));

/** A second request would cost nothing, so this one holds nothing up. */
export const isCostless = ({subjects}: Doubt) => subjects.length === 0;

type Matter = Pick<Doubt, 'payer' | 'subjects'>;

export const newDoubt = (about: Matter & Pick<Doubt, 'clue'>): Doubt => ({
  ...about,
  // The fraction tells apart what two tabs send in one millisecond.
  sentAt: Date.now() + Math.random(),
  openUntil: Date.now() + OPEN_MS,
});

/** Doubts outlast a sign-out, as the baskets do: a session may end in the middle of a payment. */
export const payerOf = ({auth}: RootState) =>
  String(auth.userData.id ?? sha256Hex(auth.token ?? ''));

/** As last read or written. */
let known: Doubt[] = [];
/** The storage would not take `known`, which still guards until the app ends. */
let isUnwritten = false;
let lastChange = Promise.resolve();
const watchers = new Set<() => void>();

const STARTED = Date.now();

/** A page that was open in this tab is gone once the app has started anew, as if it had been closed by hand. */
const closedByStart = (one: Doubt): Doubt =>
  one.pageIn === thisTab && one.sentAt < STARTED
    ? {...one, openUntil: Math.min(one.openUntil, STARTED + OPEN_AFTER_PAGE_MS)}
    : one;

async function read() {
  const stored = isUnwritten
    ? undefined
    : await secretStorage.getItem(STORAGE_KEYS.paymentDoubts).catch(() => undefined);
  const doubts = stored === undefined ? known : (jsonText(list(doubt)).read(stored) ?? []);
  return doubts.filter(one => ageOf(one) < KEPT_MS).map(closedByStart);
}

function note(doubts: Doubt[]) {
  known = doubts;
  watchers.forEach(tell => tell());
  return doubts;
}

/** One change after the other. Never rejects. */
function change(edit: (doubts: Doubt[]) => Doubt[]) {
  lastChange = lastChange.then(async () => {
    const doubts = note(edit(await read()));
    try {
      // Also an empty list: removing it would need no key, and might drop doubts that could not be read.
      await secretStorage.setItem(STORAGE_KEYS.paymentDoubts, JSON.stringify(doubts));
      isUnwritten = false;
    } catch (error) {
      isUnwritten = true;
      reportError('Keeping a payment in doubt', error);
    }
  });
  return lastChange;
}

export const isAbout = (one: Doubt, {payer, subjects}: Matter) =>
  one.payer === payer && one.subjects.some(subject => subjects.includes(subject));
const without = (doubts: Doubt[], {sentAt}: Doubt) => doubts.filter(one => one.sentAt !== sentAt);

/** All of them, the newest first. */
export async function readDoubts() {
  await lastChange;
  return note(await read());
}

export const doubtsAbout = async (matter: Matter) =>
  (await readDoubts()).filter(one => isAbout(one, matter));

/** What is known of it by now: another screen or tab may have ended it. */
export const latestOf = async ({sentAt}: Doubt) =>
  (await readDoubts()).find(one => one.sentAt === sentAt);

export const keepDoubt = (kept: Doubt) => change(doubts => [kept, ...without(doubts, kept)]);

/** Adds to what is known of it, unless it has ended meanwhile. */
export const amendDoubt = ({sentAt}: Doubt, news: Partial<Doubt>) =>
  change(doubts => doubts.map(one => (one.sentAt === sentAt ? {...one, ...news} : one)));

/** Its page opens here. */
export const notePage = (open: Doubt) => amendDoubt(open, {pageIn: thisTab});

/** Its page was closed, or names an end that is not the back end's own. */
export const closeDoubt = (closed: Doubt) =>
  amendDoubt(closed, {openUntil: Date.now() + OPEN_AFTER_PAGE_MS});

/** Its request ended without a clear answer, and nothing else of it will come. */
export const noteSilence = (silent: Doubt) =>
  amendDoubt(silent, {openUntil: Date.now() + OPEN_AFTER_SILENCE_MS});

/** Its answer says so. Until the attempt has told it, the customer does not know. */
export const notePaid = ({sentAt}: Doubt, id?: string) =>
  change(doubts =>
    doubts.map(one =>
      one.sentAt === sentAt && one.paidAt === undefined
        ? {...one, id, paidAt: Date.now(), isUntold: true}
        : one,
    ),
  );

/** It was certainly not paid. */
export const dropDoubt = (dropped: Doubt) => change(doubts => without(doubts, dropped));

/** It was paid, which also ends all earlier tries at the same thing. */
export function settleDoubt(paid: Doubt, isTold: boolean) {
  // After a clock that was fast has been set right, a time to come would be news at every press.
  const paidAt = Math.min(paid.paidAt ?? Infinity, Date.now());
  const settled = {...paid, paidAt, isUntold: !isTold};
  const isOver = (one: Doubt) => isAbout(one, paid) && one.sentAt < paid.sentAt;
  return change(doubts => [settled, ...without(doubts, paid).filter(one => !isOver(one))]);
}

/** The `sentAt` of those that an attempt of this run of the app will end. Its screen may have closed. */
export const underWay = new Set<number>();

/** Whether a payment for one of these may still go through: hold back what would undo it. */
export const isInDoubt = (matter: Matter) => known.some(one => isOpen(one) && isAbout(one, matter));

export const watchOtherTabs = (listener: () => void) =>
  secretStorage.watch(STORAGE_KEYS.paymentDoubts, listener);

/** Subjects begin with it: "hotel" of "hotel 3001, 4 to 6 March". */
const kindOf = ({subjects: [name = '']}: Matter) => name.split(' ', 1)[0];

/** It stands for all of its kind, such as "top-up": no payment for something else could take its booking. */
export const isForAll = (matter: Matter) =>
  matter.subjects.some(subject => subject === kindOf(matter));

/** Other payments for the same kind of thing that this booking was named to. */
const othersWith = (doubt: Doubt, id: Id | undefined) =>
  known.filter(
    one => one.sentAt !== doubt.sentAt && kindOf(one) === kindOf(doubt) && isSameId(one.id, id),
  );

/** Another payment is known to have paid for this booking. */
export const isPaidByOther = (doubt: Doubt, id: Id | undefined) =>
  othersWith(doubt, id).some(({paidAt}) => paidAt !== undefined);

/** The same, or the back end has named it to another one last, or has named another booking to this one. */
export const isOfOther = (doubt: Doubt, id: Id | undefined) =>
  othersWith(doubt, id).some(
    one =>
      one.paidAt !== undefined ||
      one.sentAt > doubt.sentAt ||
      (doubt.id !== undefined && !isSameId(doubt.id, id)),
  );

/** Where no number is taken up again: the back end has named this one to a payment for something else. */
export const isForOther = (doubt: Doubt, id: Id | undefined) =>
  othersWith(doubt, id).some(one => !isAbout(one, doubt));

/** Tells of every change, by this tab or another. */
export function watchDoubts(listener: () => void) {
  const stop = watchOtherTabs(() => void readDoubts());
  watchers.add(listener);
  return () => {
    stop();
    watchers.delete(listener);
  };
}
