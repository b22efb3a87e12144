import type * as Restart from '.';
import type * as Links from '../openedLinks';

const LINK = 'kelvadi://open?vendor_id=3';
const mockStored = new Map<string, string>();

jest.mock('expo', () => ({reloadAppAsync: async () => {}}));
jest.mock('react-native', () => ({
  Linking: {getInitialURL: async () => 'kelvadi://open?vendor_id=3'},
}));
jest.mock('../storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));

function nextRun() {
  jest.resetModules();
  return {...(require('../openedLinks') as typeof Links), ...(require('.') as typeof Restart)};
}

it('keeps the launch link over a restart only until the app has acted on it', async () => {
  const onboarding = nextRun();
  expect(await onboarding.openedLinks.getInitial()).toBe(LINK);
  await onboarding.restartApp();

  const atHome = nextRun();
  expect(await atHome.openedLinks.getInitial()).toBe(LINK);
  atHome.openedLinks.forgetInitial();
  await atHome.restartApp();

  const inOtherLanguage = nextRun();
  expect(await inOtherLanguage.openedLinks.getInitial()).toBeNull();

  const launchedAnew = nextRun();
  expect(await launchedAnew.openedLinks.getInitial()).toBe(LINK);
});
