import {secretStorage} from '@/device/secretStorage';

import {type Doubt, doubtsAbout, dropDoubt, holdsUpPay, keepDoubt, settleDoubt} from './doubts';

jest.mock('@/services/reportError');
afterEach(() => jest.restoreAllMocks());

const sent = (minutesAgo: number, fields: Partial<Doubt> = {}): Doubt => ({
  payer: '102',
  sentAt: Date.now() - minutesAgo * 60_000,
  subjects: ['bread', 'cake'],
  clue: {earlier: [7]},
  ...fields,
});
const ofCake = () => doubtsAbout({payer: '102', subjects: ['cake', 'tea']});

it('keeps a doubt for its customer and its subjects only', async () => {
  const own = sent(1);
  await Promise.all([own, sent(2, {payer: '101'}), sent(3, {subjects: ['soup']})].map(keepDoubt));
  expect(await ofCake()).toEqual([own]);
});

it.each([
  [14, [true]],
  [16, [false]],
  [121, []],
  [-121, []],
])('never holds up Pay for good (sent %d minutes ago)', async (minutes, holdsUp) => {
  await keepDoubt(sent(minutes));
  expect((await ofCake()).map(holdsUpPay)).toEqual(holdsUp);
});

it('keeps an earlier try after a refusal, and a paid one until the customer has seen it', async () => {
  const [first, refused, paid] = [sent(3), sent(2), sent(1)];
  await Promise.all([keepDoubt(first), keepDoubt(refused), dropDoubt(refused)]);
  expect(await ofCake()).toEqual([first]);
  await settleDoubt(paid, false);
  expect(await ofCake()).toEqual([{...paid, isConcluded: true}]);
  await settleDoubt(paid, true);
  expect(await ofCake()).toEqual([]);
});

it('still guards when the storage is full', async () => {
  jest.spyOn(secretStorage, 'setItem').mockRejectedValue(new Error('Full'));
  const one = sent(1);
  await keepDoubt(one);
  expect(await ofCake()).toEqual([one]);
  await dropDoubt(one);
});
