import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import {bare} from '@/store/services/outsideParams';

import {commonScreens} from './commonScreens';
import {SplashBeforeHome} from './homePage';
import type {
  AddressModalParams,
  ChallengeParams,
  DrawCouponParams,
  ProParams,
  SettingsParams,
  SplashParams,
} from './params';
import {privateScreens} from './privateScreens';

export const splashScreens: Screens<SplashParams> = {
  Splash: {component: SplashBeforeHome},
  InitialAds: {component: lazyPage(() => import('@/screens/startup/InitialAds'))},
};

export const settingsScreens: Screens<SettingsParams> = {
  AboutUs: {component: lazyPage(() => import('@/screens/account/AboutUs')), accept: bare},
  TermsAndConditions: {
    component: lazyPage(() => import('@/screens/account/TermsAndConditions')),
    accept: bare,
  },
  PartnerWithUs: {
    component: lazyPage(() => import('@/screens/account/PartnerWithUs')),
    accept: bare,
  },
  ChooseCountry: {
    component: lazyPage(() => import('@/screens/account/shared/ChooseCountry')),
    initialParams: {isModal: false},
  },
};

export const addressModalScreens: Screens<AddressModalParams> = {
  AddressesList: {
    component: privateScreens.Addresses.component,
    signIn: true,
    again: 'back',
    initialParams: {isFromModal: true, isEditEnabled: true},
  },
  AddressesListEdit: {
    component: privateScreens.Addresses.component,
    signIn: true,
    initialParams: {isFromModal: true, isEditEnabled: false},
  },
  Locations: {...commonScreens.Location, signIn: true, initialParams: {isFromModal: true}},
  AddressFields: {...privateScreens.AddressFields, initialParams: {isFromModal: true}},
};

export const challengeScreens: Screens<ChallengeParams> = {
  Challenge: {
    component: lazyPage(() => import('@/screens/challenge/ChallengeScreen')),
    signIn: true,
  },
  challengeInvite: {
    component: lazyPage(() => import('@/screens/challenge/invite/ChallengesInviteScreen')),
    signIn: true,
  },
  CHALLENGE_HISTORY: {
    component: lazyPage(() => import('@/screens/challenge/ChallengesHistory')),
    signIn: true,
  },
};

export const drawCouponScreens: Screens<DrawCouponParams> = {
  DrawCoupon: {component: lazyPage(() => import('@/screens/challenge/draws/DrawCouponsModal'))},
  WinnersListModal: {
    component: lazyPage(() => import('@/screens/challenge/draws/WinnersListModal')),
  },
  DrawCouponWebViewModal: {
    component: lazyPage(() => import('@/screens/challenge/draws/DrawCouponWebViewModal')),
  },
};

export const proScreens: Screens<ProParams> = {
  MOVARO_PRO: {component: lazyPage(() => import('@/screens/pro/landing/MovaroProScreen'))},
  SUBSCRIPTION_CHECKOUT: {
    component: lazyPage(() => import('@/screens/pro/checkout/SubscriptionCheckout')),
    signIn: true,
  },
  PRO_SUBSCRIPTION_DETAILS: {
    component: lazyPage(() => import('@/screens/pro/details/SubscriptionDetailScreen')),
    signIn: true,
    accept: bare,
  },
};
