import {StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import type {ComponentType} from 'react';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';

import type {PlatformType} from '@/constants/enumerations';
import {rootNavigationRef} from '@/navigation/rootReference';
import AllVendors from '@/screens/platform/landing/AllVendors';
import PlatformDetails from '@/screens/platform/landing/PlatformDetails';
import PlatformDetailsGrocery from '@/screens/platform/landing/PlatformDetailsGrocery';
import PlatformDetailsMarket from '@/screens/platform/landing/PlatformDetailsMarket';
import FilterCuisinesModal from '@/screens/platform/shared/sheets/FilterCuisinesModal';
import FilterSelectionsModal from '@/screens/platform/shared/sheets/FilterSelectionsModal';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import {renderOnScreen} from './renderOnScreen';
import {sentTo} from './requests';

export const PATH = 'customer/v4/vendors/list';
const Stack = createStackNavigator();
const Start = () => null;
const PAGES = {
  Start,
  PlatformDetails,
  PlatformDetailsGrocery,
  PlatformDetailsMarket,
  AllVendors,
  Home: PlatformDetails,
};

/** All landings over an empty page, with their sheets. `open` pushes one. */
export async function startLandings() {
  const {store, asked} = renderOnScreen(
    <>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        {Object.entries(PAGES).map(([name, Page]) => (
          <Stack.Screen key={name} name={name} component={Page as ComponentType} />
        ))}
      </Stack.Navigator>
      <FilterCuisinesModal />
      <FilterSelectionsModal />
    </>,
  );
  await act(async () => {
    await AnalyticService.initConfig();
    await store.dispatch(splashScreenAction({}));
  });
  const open = (vertical: PlatformType, params?: object, page = 'PlatformDetails') =>
    act(() => {
      store.dispatch(updatePlatformId(vertical));
      rootNavigationRef.dispatch(StackActions.push(page, params));
    });
  return {store, asked, open};
}

export const back = () => act(() => rootNavigationRef.goBack());
export const pressChip = async (name: string) =>
  fireEvent.press(within(await screen.findByTestId('filter_scroll_horizontal')).getByText(name));
export const heading = (name: string) => screen.findByRole('header', {name});
export const fail = () => faultsIn(getWorld('default')).push({path: PATH, status: 500, times: 1});
/** Waits for the newest list of vendors. */
export const expectAsked = (fields: object) =>
  waitFor(() => {
    expect(sentTo(PATH).at(-1)).toMatchObject(fields);
    expect(screen.queryByRole('progressbar')).toBeNull();
  });
