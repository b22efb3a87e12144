import {storage} from '@/device/storage';

import {findRandomGreeting} from './findRandomGreeting';
import {
  getRecentStickerNames,
  removeRecentStickerName,
  saveRecentStickerName,
} from './recentStickerNames';

it('remembers the last ten names, each once and as it was first written', async () => {
  const names = Array.from({length: 10}, (_, index) => `Name ${index}`);
  await storage.setItem('recentStickerNames', JSON.stringify([7, ...names]));

  expect(await saveRecentStickerName('  ')).toEqual(names);
  await saveRecentStickerName(' NAME 3 ');
  await saveRecentStickerName(' Noor ');
  await removeRecentStickerName('name 0');
  expect(await getRecentStickerNames()).toEqual([
    'Noor',
    ...[3, 1, 2, 4, 5, 6, 7, 8].map(at => names[at]),
  ]);

  await storage.setItem('recentStickerNames', '{"broken');
  expect(await getRecentStickerNames()).toEqual([]);
});

it.each([
  [['Hi', 'Hi', 'Hello'], 'Hi', 'Hello'],
  [['Hi', 'Hi'], 'Hi', 'Hi'],
  [['a'.repeat(70), 'Hi'], 'a'.repeat(60), 'Hi'],
  [[], 'Hi', ''],
])('draws from %j, beside "%s"', (greetings, current, expected) => {
  expect(findRandomGreeting(greetings, current)).toBe(expected);
});
