import {act, render, renderHook, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Provider} from 'react-redux';

import {deviceInfo} from '@/device/deviceInfo';
import {huawei} from '@/device/huawei';
import {AppMap} from '@/device/map';
import {usePhonePosition} from '@/screens/location/shared/usePhonePosition';
import {GetLoadingDetails} from '@/screens/startup/findPosition';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import store from '@/store/store';

import {initAndroidLocationServiceSDK} from './huawei';

jest.mock('@/constants/buildSettings', () => ({
  ...jest.requireActual<object>('@/constants/buildSettings'),
  HUAWEI_API_KEY: 'huawei-key',
}));
jest.mock('@/device/map/systemMap', () => ({AppMap: 'SystemMap'}));
jest.mock('@/device/position', () => ({
  askPermission: async () => true,
  readPosition: async () => ({latitude: 1, longitude: 2}),
}));

const ofKit = {latitude: 25.31, longitude: 51.52};
const stored = {latitude: 25.2, longitude: 51.4, location_id: 6};
const region = {...ofKit, latitudeDelta: 0.1, longitudeDelta: 0.1};

/** A phone whose location kit starts slowly, and knows a position only after so many refreshes. */
function huaweiPhone(refreshesNeeded: number) {
  const kit = {isStarted: false, refreshes: 0};
  jest.spyOn(deviceInfo, 'getFeatures').mockResolvedValue(['com.huawei.software.features.full']);
  jest.spyOn(huawei, 'startLocation').mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 500));
    kit.isStarted = true;
  });
  jest.replaceProperty(huawei, 'location', {
    requestLocationUpdates: async () => {
      kit.refreshes++;
    },
    async getLastLocationWithAddress() {
      if (!kit.isStarted || kit.refreshes < refreshesNeeded) {
        throw new Error('No position');
      }
      return ofKit;
    },
  });
  void initAndroidLocationServiceSDK();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['at once', 0, ofKit, 500],
  ['after a refresh', 1, ofKit, 2500],
  ['never', Infinity, stored, 4500],
])('the start goes on when the kit finds the phone %s', async (_, refreshes, expected, ms) => {
  huaweiPhone(refreshes);
  store.dispatch(setDeliveryDeatilsAction(stored));
  const found = jest.fn();

  void GetLoadingDetails(store).then(found);

  await jest.advanceTimersByTimeAsync(ms - 1);
  expect(found).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(found).toHaveBeenCalledWith(expected);
});

it("shows Huawei's map, and puts its pin where the kit says", async () => {
  huawei.map = {
    AppMap: () => <Text>Map of the kit</Text>,
    MapMarker: () => null,
    MapLine: () => null,
  };
  jest.spyOn(deviceInfo, 'getFeatures').mockResolvedValue([]);
  await initAndroidLocationServiceSDK();
  render(<AppMap region={region} />);
  expect(screen.toJSON()).toMatchObject({type: 'SystemMap'});

  huaweiPhone(0);
  await jest.advanceTimersByTimeAsync(500);
  render(<AppMap region={region} />);
  expect(screen.getByText('Map of the kit')).toBeOnTheScreen();

  const {result} = renderHook(() => usePhonePosition({onFound: () => {}, onMissing: () => {}}), {
    wrapper: ({children}) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => result.current.locate());
  expect(result.current.phone).toEqual(ofKit);
});
