import type {Screens} from '@/components/screenStack';
import type {ShoppingListParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const shoppingListScreens: Screens<ShoppingListParams> = {
  ShoppingListLanding: {component: missingScreen, again: 'back'},
  ShoppingListVendorSelection: {component: missingScreen, options: {presentation: 'modal'}},
  ShoppingListNote: {component: missingScreen},
  ShoppingListResults: {component: missingScreen, again: 'back'},
  ShoppingListViewSaved: {component: missingScreen},
};
