import {lazy} from 'react';

import type {Screens} from '@/components/screenStack';
import type {AuthParams} from '@/navigation/params';
import AuthOtpVerification from './AuthOtpVerification';
import AuthPhoneLogin from './AuthPhoneLogin';

export const authScreens: Screens<AuthParams> = {
  AuthPhoneLogin: {component: AuthPhoneLogin},
  Otp: {component: AuthOtpVerification},
  AuthProfile: {component: lazy(() => import('./AuthProfile'))},
  ChooseCountry: {
    component: lazy(() => import('@/screens/account/shared/ChooseCountry')),
    initialParams: {isModal: true},
  },
};
