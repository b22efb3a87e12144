import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {ShoppingListParams} from '@/navigation/verticalParams';

export const shoppingListScreens: Screens<ShoppingListParams> = {
  ShoppingListLanding: {
    component: lazyPage(() => import('./landing/ShoppingListLanding')),
    again: 'back',
  },
  ShoppingListVendorSelection: {
    component: lazyPage(() => import('./vendors/ShoppingListVendorSelection')),
    options: {presentation: 'modal'},
  },
  ShoppingListNote: {component: lazyPage(() => import('./note/ShoppingListNote'))},
  ShoppingListResults: {
    component: lazyPage(() => import('./results/ShoppingListResults')),
    again: 'back',
  },
  ShoppingListViewSaved: {component: lazyPage(() => import('./saved/ViewSavedList'))},
};
