import {createStackNavigator} from '@react-navigation/stack';
import {act, screen} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import {CustomText} from '@/components/CustomText';
import {rootNavigationRef} from '@/navigation/rootReference';

import {usePearlsLanding} from './usePearlsLanding';

const Pages = createStackNavigator();
const Home = () => <CustomText>{usePearlsLanding(false).status}</CustomText>;

it('asks again on a return to a page that never closes', async () => {
  faultsIn(getWorld('default')).push({path: 'public/loyalty/landing', status: 500});
  renderOnScreen(
    <Pages.Navigator screenOptions={{animation: 'none'}}>
      <Pages.Screen name="Home" component={Home} />
      <Pages.Screen name="Away">{() => null}</Pages.Screen>
    </Pages.Navigator>,
  );
  await screen.findByText('failed');
  act(() => rootNavigationRef.navigate('Away' as never));
  act(() => rootNavigationRef.goBack());
  await screen.findByText('ready');
});
