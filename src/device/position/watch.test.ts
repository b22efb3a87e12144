import {waitFor} from '@testing-library/react-native';

import {watchPosition} from '.';

const mockWatch = jest.fn();
jest.mock('expo-location', () => ({
  Accuracy: {},
  watchPositionAsync: (...given: unknown[]) => mockWatch(...given),
}));

it('offers once to switch the location services on, and watches without them too', async () => {
  const offers: boolean[] = [];
  const remove = jest.fn();
  mockWatch.mockImplementation(async ({mayShowUserSettingsDialog}) => {
    offers.push(mayShowUserSettingsDialog);
    if (mayShowUserSettingsDialog) {
      throw new Error('Declined');
    }
    return {remove};
  });
  const onError = jest.fn();

  watchPosition({onMove: () => {}, onError})();
  await waitFor(() => expect(remove).toHaveBeenCalledTimes(1));
  watchPosition({onMove: () => {}, onError})();
  await waitFor(() => expect(remove).toHaveBeenCalledTimes(2));
  expect(offers).toEqual([true, false, false]);
  expect(onError).not.toHaveBeenCalled();
});
