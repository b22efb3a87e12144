import type {Screens} from '@/components/screenStack';
import type {TamweenParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const tamweenScreens: Screens<TamweenParams> = {
  TAMWEEN_LOGIN: {component: missingScreen, signIn: true},
  TAMWEEN_PRODUCTS_SCREEN: {component: missingScreen, signIn: true, again: 'back'},
  TAMWEEN_CART_SCREEN: {component: missingScreen, signIn: true},
};
