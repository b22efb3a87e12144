import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {TamweenParams} from '@/navigation/verticalParams';

export const signInScreens: Screens<Pick<TamweenParams, 'TAMWEEN_LOGIN'>> = {
  TAMWEEN_LOGIN: {component: lazyPage(() => import('./TamweenScreen')), signIn: true},
};

export const cardScreens: Screens<Omit<TamweenParams, 'TAMWEEN_LOGIN'>> = {
  TAMWEEN_PRODUCTS_SCREEN: {
    component: lazyPage(() => import('./products/TamweenProductsScreen')),
    signIn: true,
    again: 'back',
  },
  TAMWEEN_CART_SCREEN: {
    component: lazyPage(() => import('./cart/TamweenCartScreen')),
    signIn: true,
  },
};
