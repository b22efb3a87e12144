import {lazy} from 'react';

import type {Screens} from '@/components/screenStack';
import type {AuthParams} from '@/navigation/params';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const authScreens: Screens<AuthParams> = {
  AuthPhoneLogin: {component: missingScreen},
  Otp: {component: missingScreen},
  AuthProfile: {component: missingScreen},
  ChooseCountry: {
    component: lazy(() => import('@/screens/account/shared/ChooseCountry')),
    initialParams: {isModal: true},
  },
};
