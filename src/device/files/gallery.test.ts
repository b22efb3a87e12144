import {PermissionsAndroid, Platform} from 'react-native';

import {saveToGallery} from '.';

const mockCreate = jest.fn();
jest.mock('expo-media-library', () => ({Asset: {create: () => mockCreate()}}));

it.each([
  ['Android 10', 29, ['android.permission.WRITE_EXTERNAL_STORAGE']],
  ['Android 11', 30, []],
])('asks for what saving a picture needs on %s', async (_, version, questions) => {
  const asked: string[] = [];
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async permission => {
    asked.push(permission);
    return 'granted';
  });
  mockCreate.mockImplementation(async () => {
    expect(asked).toEqual(questions);
    return {id: 'content://pictures/7'};
  });
  expect(await saveToGallery('/cache/receipt.png', 'receipt.png')).toBe('content://pictures/7');
});
