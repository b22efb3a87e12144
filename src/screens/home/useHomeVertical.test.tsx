import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {CommonActions} from '@react-navigation/native';
import {act} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {PlatformType} from '@/constants/enumerations';
import {FilterId} from '@/constants/listing';
import {rootNavigationRef} from '@/navigation/rootReference';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {setSelectedFilterIdsAction} from '@/store/listing/filterSlice';
import {setPlatformFlag, updatePlatformId} from '@/store/platform/platformSlice';

import {useHomeVertical} from './useHomeVertical';

const Tabs = createBottomTabNavigator();
const show = (name: string) => act(() => rootNavigationRef.dispatch(CommonActions.navigate(name)));

function Home() {
  useHomeVertical();
  return null;
}

it.each([
  ["a tab's landing", true, false],
  ["a link's vendor beyond the zone", false, true],
])('is in the restaurants again after %s', (_, isLanding, staysOutOfZone) => {
  const {store} = renderOnScreen(
    <Tabs.Navigator screenOptions={{headerShown: false}} tabBar={() => null}>
      <Tabs.Screen name="Home" component={Home} />
      <Tabs.Screen name="Other">{() => null}</Tabs.Screen>
    </Tabs.Navigator>,
  );
  show('Other');
  act(() => {
    store.dispatch(updatePlatformId(PlatformType.GROCERY));
    store.dispatch(setPlatformFlag(isLanding));
    store.dispatch(updateOutOfZone(true));
    // A banner chose it for a landing whose page had not come yet when the customer went back.
    store.dispatch(setSelectedFilterIdsAction(FilterId.FREE_DELIVERY));
  });
  show('Home');
  expect(store.getState()).toMatchObject({
    platform: {platform_id: PlatformType.RESTAURANT, isPlatform: false},
    cart: {is_odz: staysOutOfZone},
    filter: {selectedFilterIds: []},
  });
});
