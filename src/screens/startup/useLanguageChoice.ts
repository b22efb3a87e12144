import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {hideLaunchScreen} from '@/device/launchScreen';
import AnalyticService from '@/services/analytics/AnalyticService';
import {changeLanguage} from '@/store/app/changeLanguage';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import type {LanguageOption} from './languageOptions';

/** Takes the customer's language: on to the next question, or a new start in the other language. */
export function useLanguageChoice() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const current = useAppSelector(state => state.app.languageId);

  useEffect(() => {
    hideLaunchScreen();
    AnalyticService.recordEvent('language_onboarding_screen_viewed', null, {});
  }, []);

  return async function handleLanguagePress({id, code, englishName}: LanguageOption) {
    haptic('impactLight');
    const choice = {'chosen Language': englishName, deviceLanguage: deviceInfo.systemLocale};
    AnalyticService.recordEvent('Language Changed', null, choice);
    AnalyticService.profileSet(choice);
    if (id === current) {
      navigation.navigate('LocationOnboardingScreen');
      return;
    }
    try {
      await changeLanguage(dispatch, id, code);
    } catch (error) {
      console.log('Error setting language:', error);
    }
  };
}
