import {lazy} from 'react';

import type {Screens} from '@/components/screenStack';
import type {AuthParams} from '@/navigation/params';

export const authScreens: Screens<AuthParams> = {
  AuthPhoneLogin: {component: lazy(() => import('./AuthPhoneLogin'))},
  Otp: {component: lazy(() => import('./AuthOtpVerification'))},
  AuthProfile: {component: lazy(() => import('./AuthProfile'))},
  ChooseCountry: {
    component: lazy(() => import('@/screens/account/shared/ChooseCountry')),
    initialParams: {isModal: true},
  },
};
