import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {AuthParams} from '@/navigation/params';

export const authScreens: Screens<AuthParams> = {
  AuthPhoneLogin: {component: lazyPage(() => import('./AuthPhoneLogin'))},
  Otp: {component: lazyPage(() => import('./AuthOtpVerification'))},
  AuthProfile: {component: lazyPage(() => import('./AuthProfile'))},
  ChooseCountry: {
    component: lazyPage(() => import('@/screens/account/shared/ChooseCountry')),
    initialParams: {isModal: true},
  },
};
