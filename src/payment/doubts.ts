// Payments whose outcome the customer has not seen. They are kept on the phone, so that neither
// leaving the checkout nor a restart lets the same thing be paid twice.
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {sha256Hex} from '@/device/crypto/digest';
import {secretStorage} from '@/device/secretStorage';
import {
  boolean,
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
  /** What the reply has named, if one came. */
  id: text,
  /** `onPaid` has run, but the customer had left. */
  isConcluded: boolean,
});
export type Doubt = Read<typeof doubt>;

/** For so long Pay sends nothing while the back end cannot say what became of the payment. */
const HOLDS_UP_MS = 15 * 60_000;
/** For so long Pay still looks first. Whoever pays for the same thing later means it. */
const KEPT_MS = 2 * 60 * 60_000;

/** A clock that is set back must not prolong a doubt. */
const ageOf = ({sentAt}: Doubt) => Math.abs(Date.now() - sentAt);
export const holdsUpPay = (one: Doubt) => ageOf(one) < HOLDS_UP_MS;
const isKept = (one: Doubt) => (one.isConcluded ? holdsUpPay(one) : ageOf(one) < KEPT_MS);

/** Doubts outlast a sign-out, as the baskets do: a session may end in the middle of a payment. */
export const payerOf = ({auth}: RootState) =>
  String(auth.userData.id ?? sha256Hex(auth.token ?? ''));

/** What the storage would not take; it still guards until the app ends. */
let unwritten: Doubt[] | undefined;
let lastChange = Promise.resolve();

async function read() {
  const stored = await secretStorage.getItem(STORAGE_KEYS.paymentDoubts).catch(() => null);
  return (unwritten ?? jsonText(list(doubt)).read(stored) ?? []).filter(isKept);
}

/** One change after the other. Never rejects. */
function change(edit: (doubts: Doubt[]) => Doubt[]) {
  lastChange = lastChange.then(async () => {
    const doubts = edit(await read());
    try {
      await (doubts.length > 0
        ? secretStorage.setItem(STORAGE_KEYS.paymentDoubts, JSON.stringify(doubts))
        : secretStorage.removeItem(STORAGE_KEYS.paymentDoubts));
      unwritten = undefined;
    } catch (error) {
      unwritten = doubts;
      reportError('Keeping a payment in doubt', error);
    }
  });
  return lastChange;
}

type Matter = Pick<Doubt, 'payer' | 'subjects'>;

const isAbout = (one: Doubt, {payer, subjects}: Matter) =>
  one.payer === payer && one.subjects.some(subject => subjects.includes(subject));
const without = (doubts: Doubt[], {sentAt}: Doubt) => doubts.filter(one => one.sentAt !== sentAt);

/** The newest first. */
export async function doubtsAbout(matter: Matter) {
  await lastChange;
  return (await read()).filter(one => isAbout(one, matter));
}

/** Adds it, or replaces what was known of it. */
export const keepDoubt = (kept: Doubt) => change(doubts => [kept, ...without(doubts, kept)]);

/** It is certain that this one was not paid. */
export const dropDoubt = (dropped: Doubt) => change(doubts => without(doubts, dropped));

/** This one was paid, which also ends all earlier tries at the same thing. */
export const settleDoubt = (paid: Doubt, isSeen: boolean) =>
  change(doubts => [
    ...(isSeen ? [] : [{...paid, isConcluded: true}]),
    ...without(doubts, paid).filter(one => !isAbout(one, paid)),
  ]);

/** The `sentAt` of attempts that this run of the app is still at. Their screens may have closed. */
export const underWay = new Set<number>();
