import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import type {SplashData} from '@/store/splash/splashRequests';

export type FirstRoute =
  | {name: 'LanguageOnboardingScreen'}
  | {
      name: 'Common';
      params: {screen: 'Location'; params: {OnlyForLocationChoose: true; splash: true}};
    }
  | {name: 'Bottom'; params: {screen: 'Home'}}
  | {name: 'InitialLoading'; params: {screen: 'InitialAds'}};

/** The first-run questions are still to be asked. */
export async function isOnboardingDue(): Promise<boolean> {
  try {
    return (await storage.getItem(STORAGE_KEYS.onboardingRequired)) === 'true';
  } catch (error) {
    console.log('Error checking onboarding status:', error);
    return false;
  }
}

/** What follows the splash once the back end has answered, or cannot be asked for want of a place. */
export async function handleNavigation(
  startUp: SplashData | undefined,
  hasPlace: boolean,
): Promise<FirstRoute> {
  if (await isOnboardingDue()) {
    return {name: 'LanguageOnboardingScreen'};
  }
  if (!hasPlace) {
    return {
      name: 'Common',
      params: {screen: 'Location', params: {OnlyForLocationChoose: true, splash: true}},
    };
  }
  return startUp?.splachscreen.length
    ? {name: 'InitialLoading', params: {screen: 'InitialAds'}}
    : {name: 'Bottom', params: {screen: 'Home'}};
}
