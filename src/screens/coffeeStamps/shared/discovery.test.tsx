import {act, screen} from '@testing-library/react-native';
import {AppState, Text} from 'react-native';

import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {SectionKind} from '@/constants/listing';
import {askPermission, hasPermission} from '@/device/position';
import {section, type SectionOf} from '@/records/listing';
import {CoffeeStampVendorsList} from '@/screens/platform/coffee/CoffeeStampVendorsList';

import {useCoffeeStampVendorPress} from './useCoffeeStampVendorPress';
import {useCurrentLocationName} from './useCurrentLocationName';

jest.mock('@/device/position', () => ({
  askPermission: jest.fn(async () => false),
  hasPermission: jest.fn(async () => true),
  readPosition: async () => ({latitude: 25.3, longitude: 51.5}),
}));
jest.mock('@/device/places', () => ({addressOf: async () => undefined}));

function Cafes({items}: {items: object[]}) {
  const open = useCoffeeStampVendorPress();
  const read = section.read({items_type: SectionKind.VENDORS, uniqueKey: 'cafes', items});
  return (
    <CoffeeStampVendorsList
      RowItem={read as SectionOf<SectionKind.VENDORS>}
      onVendorPress={(item, position, discoverySource) =>
        open({item, position, discoverySource, platformId: 112, screenName: 'Platform'})
      }
    />
  );
}

it.each([true, 1, '1'])('opens the map of a brand whose flag is %p', async has_branches => {
  const brand = {id: 7, name_english: 'Finjan', has_branches, num_branches: 5};
  const {asked} = renderOnScreen(<Cafes items={[brand]} />);
  await press(/\+5 Branches/);
  expect(asked[0]?.payload).toMatchObject({
    params: {
      screen: 'CoffeeStampMap',
      params: {vendor_id: 7, platform_id: 112, discovery_source: 'list'},
    },
  });
});

it('shows a rail of one café as a row, which opens its menu for take-away', async () => {
  const cafe = {id: 8, name_english: 'Slow Pour', open: '0', busy_by_min: 30, has_takeaway: '1'};
  const rail = {is_swimline: 1, items_type: SectionKind.VENDORS, items: [cafe]};
  const {asked, store} = renderOnScreen(<Cafes items={[{id: 7}, rail]} />);
  expect(screen.queryByText('Busy')).toBeNull();
  await press(/Closed/);
  expect(store.getState().vendorProductlist.takeAwayId).toBe(8);
  expect(asked[0]?.payload).toMatchObject({
    params: {
      screen: 'VendorDetails',
      params: {
        vendor_id: 8,
        is_stamp: true,
        vendor_open_event_params: {Position: 2, discovery_source: 'list'},
      },
    },
  });
});

it('asks for the position once, and only looks when the app returns', async () => {
  function Place() {
    const {ready, locationPermissionDenied} = useCurrentLocationName(true);
    return ready && <Text>{locationPermissionDenied ? 'Refused' : 'Found'}</Text>;
  }
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const comeBack = () =>
    listen.mock.calls.forEach(([type, tell]) => type === 'change' && tell('active'));
  renderOnScreen(<Place />);
  // The prompt itself brings the app back.
  act(comeBack);
  await screen.findByText('Refused');
  expect(hasPermission).not.toHaveBeenCalled();

  act(comeBack);
  await screen.findByText('Found');
  expect(askPermission).toHaveBeenCalledTimes(1);
});
