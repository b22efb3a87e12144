import {createStackNavigator} from '@react-navigation/stack';
import {act, render} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {Provider} from 'react-redux';

import {textTable} from '@dev-backend/texts/textTable';

import {rootNavigationRef} from '@/navigation/rootReference';
import CashbackModal from '@/screens/pro/cashback/CashbackModal';
import SubscriptionCheckout from '@/screens/pro/checkout/SubscriptionCheckout';
import SubscriptionDetailScreen from '@/screens/pro/details/SubscriptionDetailScreen';
import MovaroProModal from '@/screens/pro/invitation/MovaroProModal';
import MovaroProScreen from '@/screens/pro/landing/MovaroProScreen';
import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {allowBaskets} from './carts';
import {FeedbackRoot} from './FeedbackRoot';

const Root = createStackNavigator();
const Pro = createStackNavigator();
const STILL = {headerShown: false, animation: 'none'} as const;
const Empty = () => null;

const ProStack = () => (
  <Pro.Navigator screenOptions={STILL}>
    <Pro.Screen name="MOVARO_PRO" component={MovaroProScreen} />
    <Pro.Screen name="SUBSCRIPTION_CHECKOUT" component={SubscriptionCheckout} />
    <Pro.Screen name="PRO_SUBSCRIPTION_DETAILS" component={SubscriptionDetailScreen} />
  </Pro.Navigator>
);

/** The membership's pages over empty home tabs, for a customer of the town or a guest. */
export async function openProApp(customer?: number) {
  const {store, persistedStore} = createAppStore();
  persistedStore.pause();
  await allowBaskets(store, {language_keys: textTable.keys});
  store.dispatch(updateAuthToken(customer ? `t-${customer}` : null));
  render(
    <Provider store={store}>
      <FeedbackRoot ref={rootNavigationRef as ComponentProps<typeof FeedbackRoot>['ref']}>
        <Root.Navigator screenOptions={STILL}>
          <Root.Screen name="Bottom" component={Empty} />
          <Root.Screen name="Auth" component={Empty} />
          <Root.Screen name="MOVARO_PRO" component={ProStack} />
          <Root.Screen name="ProViewModal" component={MovaroProModal} />
          <Root.Screen name="CashbackModal" component={CashbackModal} />
        </Root.Navigator>
      </FeedbackRoot>
    </Provider>,
  );
  return store;
}

export const openPage = (name: string, params?: object) =>
  act(() => rootNavigationRef.dispatch({type: 'NAVIGATE', payload: {name, params}}));
export async function openProLanding(customer?: number) {
  const store = await openProApp(customer);
  openPage('MOVARO_PRO');
  return store;
}

export const shownPage = () => rootNavigationRef.getCurrentRoute()?.name;
