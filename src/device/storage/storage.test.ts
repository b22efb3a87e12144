import AsyncStorage from '@react-native-async-storage/async-storage';

import {storage} from '.';

it.each([
  ['written', () => storage.setItem('place', 'home'), 'home'],
  ['removed', () => storage.removeItem('place'), null],
])('holds what a full phone has not taken until the record is %s', async (_, change, left) => {
  await storage.setItem('place', 'harbour');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('database or disk is full'));
  await storage.keepItem('place', 'souk');
  expect(await storage.getItem('place')).toBe('souk');

  await change();

  expect(await storage.getItem('place')).toBe(left);
});
