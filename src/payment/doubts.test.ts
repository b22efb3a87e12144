import {STORAGE_KEYS} from '@/constants/storageKeys';
import {secretStorage} from '@/device/secretStorage';
import {thisTab} from '@/device/thisTab';

import {
  type Doubt,
  doubtsAbout,
  dropDoubt,
  isInDoubt,
  isOpen,
  keepDoubt,
  newDoubt,
  settleDoubt,
} from './doubts';

jest.mock('@/services/reportError');
afterEach(() => jest.restoreAllMocks());

const MINUTE = 60_000;
const about = {payer: '102', subjects: ['cake', 'tea']};
const sent = (minutesAgo: number, fields: Partial<Doubt> = {}): Doubt => {
  const one = newDoubt({payer: '102', subjects: ['bread', 'cake'], clue: {earlier: [7]}});
  const ago = minutesAgo * MINUTE;
  return {...one, sentAt: one.sentAt - ago, openUntil: one.openUntil - ago, ...fields};
};

it('keeps a doubt for its customer and its subjects only', async () => {
  const own = sent(1);
  await Promise.all([own, sent(2, {payer: '101'}), sent(3, {subjects: ['soup']})].map(keepDoubt));
  expect(await doubtsAbout(about)).toEqual([own]);
  expect([isInDoubt(about), isInDoubt({...about, payer: '103'})]).toEqual([true, false]);
});

it.each([
  [14, [true]],
  [16, [false]],
  [8 * 24 * 60, []],
  [-8 * 24 * 60, []],
])('does not stay open for good (sent %d minutes ago)', async (minutes, open) => {
  await keepDoubt(sent(minutes));
  expect((await doubtsAbout(about)).map(isOpen)).toEqual(open);
  // No time undoes the word of the operator's own page.
  await keepDoubt(sent(minutes, {saidPaid: true}));
  expect((await doubtsAbout(about)).some(isOpen)).toBe(open.length > 0);
});

it('takes a payment page for closed once its tab has started anew, not one in another tab', async () => {
  const here = sent(5, {pageIn: thisTab, openUntil: Date.now() + 10 * MINUTE});
  const elsewhere = {...here, sentAt: here.sentAt - 1, pageIn: 'another tab'};
  await Promise.all([keepDoubt(here), keepDoubt(elsewhere)]);
  const later = Date.now() + MINUTE;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect((await doubtsAbout(about)).filter(isOpen)).toEqual([elsewhere]);
});

it('keeps an earlier try after a refusal, and ends all tries with the one that was paid', async () => {
  const [first, refused, paid] = [sent(3), sent(2), sent(1)];
  await Promise.all([keepDoubt(first), keepDoubt(refused), dropDoubt(refused)]);
  expect(await doubtsAbout(about)).toEqual([first]);
  await settleDoubt(paid, false);
  expect(await doubtsAbout(about)).toMatchObject([{sentAt: paid.sentAt, isUntold: true}]);
  expect(isInDoubt(about)).toBe(false);
});

it('tells only once of a payment that was noted by a clock that was fast', async () => {
  await settleDoubt(sent(1, {paidAt: Date.now() + 60 * MINUTE}), true);
  const [known] = await doubtsAbout(about);
  expect(known?.paidAt).toBeLessThanOrEqual(Date.now());
});

it('leaves stored doubts alone that it cannot read', async () => {
  expect(await doubtsAbout(about)).toEqual([]);
  await secretStorage.setItem(STORAGE_KEYS.paymentDoubts, JSON.stringify([sent(1)]));
  const noKey = new Error('No key');
  jest.spyOn(secretStorage, 'getItem').mockRejectedValueOnce(noKey);
  jest.spyOn(secretStorage, 'setItem').mockRejectedValueOnce(noKey);
  await dropDoubt(sent(2));
  expect(await secretStorage.getItem(STORAGE_KEYS.paymentDoubts)).toContain('cake');
});

it('still guards when the storage is full', async () => {
  jest.spyOn(secretStorage, 'setItem').mockRejectedValue(new Error('Full'));
  const one = sent(1);
  await keepDoubt(one);
  expect(await doubtsAbout(about)).toEqual([one]);
  await dropDoubt(one);
});
