import 'react-native-gesture-handler/jestSetup';

import {configure} from '@testing-library/react-native';
import {setUpTests} from 'react-native-reanimated';

jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('./bottomSheetMock'));

setUpTests();
// The first render of a run compiles modules; a busy machine needs more than one second.
configure({asyncUtilTimeout: 10_000});
