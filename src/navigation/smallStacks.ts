import {createScreenStack} from '@/components/screenStack';

import {
  addressModalScreens,
  challengeScreens,
  drawCouponScreens,
  proScreens,
  splashScreens,
} from './smallScreens';

export const SplashNavigator = createScreenStack(splashScreens, {
  options: {animation: 'none', gestureEnabled: false},
});
export const AddressModalScreens = createScreenStack(addressModalScreens);
export const ChallengeModal = createScreenStack(challengeScreens);
export const DrawCouponModal = createScreenStack(drawCouponScreens, {
  options: {cardStyle: {backgroundColor: '#FFFFFF'}},
});
export const MovaroProModalStack = createScreenStack(proScreens);
