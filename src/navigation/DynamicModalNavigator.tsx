import {CommonActions, type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {PageLoading} from '@/components/PageLoading';
import {createScreenStack} from '@/components/screenStack';
import {stayInside} from '@/components/stackRules';
import {isAssistantOpen} from '@/hooks/moves';
import {boolean, either, isRecord, list, number, record, text} from '@/records/shape';
import {flightsScreens} from '@/screens/flights/flightsScreens';
import {laundryScreens} from '@/screens/laundry/laundryScreens';
import {walletScreens} from '@/screens/wallet/walletScreens';
import {initializeGrocerySearch} from '@/store/groceryShoppingList/grocerySearch';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setAiFlowActive} from '@/store/movaroAI/movaroAISlice';

import {commonScreens} from './commonScreens';
import {HotelCare} from './HotelCare';
import type {RootParams} from './params';
import {privateScreens} from './privateScreens';
import {findRoute, rootNavigationRef} from './rootReference';
import {rootScreens} from './rootScreens';

/** All that opens with a stack over the assistant's chat; a screen that is named there stays there. */
const REGISTRY = {
  ...laundryScreens,
  ...flightsScreens,
  ...privateScreens,
  ...commonScreens,
  // With all their screens, and the wallet's with the sheets that tell how a transfer has ended.
  RIDE_NAVIGATOR: rootScreens.RIDE_NAVIGATOR,
  Wallet: rootScreens.Wallet,
};
const ScreensOverChat = createScreenStack(REGISTRY, {rule: stayInside});

const isRegistered = (name: unknown): name is keyof typeof REGISTRY =>
  typeof name === 'string' && Object.hasOwn(REGISTRY, name);

/** What the assistant has named for a shopping list. */
const groceries = record({
  isMovaroAI: boolean,
  items: list(text),
  vendorId: number,
  cpc_id: either(number, text),
});

type Target = RootParams['MovaroAIDynamicModal'];

/** A screen of the rides or the wallet opens with the stack that it lives in. */
function targetOf({screenName, navigatorName, params}: Target): Target {
  // Not everybody names the wallet's.
  const stack = screenName in walletScreens ? 'Wallet' : navigatorName;
  return (stack === 'RIDE_NAVIGATOR' || stack === 'Wallet') && screenName !== stack
    ? {screenName: stack, params: {screen: screenName, params}}
    : {screenName, params};
}

/** The reels play what their rail hands over, and a product's page shows the record that it gets. */
const isEmpty = (root: string, params: {item?: unknown} = {}) =>
  root === 'REELS_NAVIGATOR' || (root === 'PRODUCT_DETAILS' && !isRecord(params.item));

/** Any other page opens in its own stack, and a home tab in place of the chat. */
function openElsewhere({screenName, navigatorName, params}: Target) {
  const route = findRoute(screenName, navigatorName);
  if (route && !isEmpty(route.root, params)) {
    const {root, screen} = route;
    rootNavigationRef.dispatch(CommonActions.navigate(root, screen ? {screen, params} : params));
  }
}

/** Opens any screen over the assistant's chat, with a stack of its own for what follows. */
export default function DynamicModalNavigator() {
  const {key, params} = useRoute<RouteProp<RootParams, 'MovaroAIDynamicModal'>>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const place = useAppSelector(state => state.app.deliveryDetails);
  const {screenName, ...given} = targetOf(params);
  const wish: object = given.params ?? {};
  const isKnown = isRegistered(screenName);

  useEffect(() => {
    if (!isKnown) {
      console.warn(`[MovaroAI] No screen is registered as "${screenName}"`);
      navigation.goBack();
      openElsewhere(params);
    }
  }, [isKnown, screenName, params, navigation]);

  // The button opens pages without the chat, whose end would end what began with the assistant.
  useEffect(
    () => () => {
      if (!isAssistantOpen()) {
        dispatch(setAiFlowActive(false));
      }
    },
    [dispatch],
  );

  const wanted = screenName === 'GROCERY_LIST_RESULTS' ? groceries.read(wish) : undefined;
  const {vendorId, cpc_id} = wanted ?? {};
  const sought = (wanted?.isMovaroAI && wanted.items?.join('\n')) || '';
  useEffect(() => {
    const filling = sought
      ? dispatch(initializeGrocerySearch({items: sought.split('\n'), vendorId, cpc_id}))
      : undefined;
    return () => filling?.abort();
  }, [sought, vendorId, cpc_id, dispatch]);

  if (!isKnown) {
    return <PageLoading />;
  }
  const isLaundry = screenName in laundryScreens;
  return (
    <View style={styles.fill}>
      <ScreensOverChat
        initialRouteName={screenName}
        openingParams={isLaundry ? {address: place ?? {}, ...wish} : wish}
      />
      <HotelCare routeKey={key} />
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
