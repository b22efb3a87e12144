import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import type {BannerListItem} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';

import {PlatformBannerList} from './PlatformBannerList';

const pill = (more: BannerListItem = {}) => ({
  banner_id: 5,
  design_type: 2,
  banner_name: 'Pill',
  ...more,
});

function show(items: BannerListItem[], filters: number[] = []) {
  const recorded = jest.spyOn(AnalyticService, 'recordEvent');
  const followed: BannerListItem[] = [];
  const shown = renderOnScreen(
    <PlatformBannerList
      list={{items}}
      SelectedFilterIds={filters}
      placement="vendor_page"
      onItemClicked={banner => followed.push(banner)}
    />,
  );
  return {
    ...shown,
    followed,
    opened: () => shown.asked.map(({payload}) => payload),
    clicks: () =>
      recorded.mock.calls.filter(([name]) => name === 'Banner Clicked').map(call => call[2]),
  };
}

const click = {
  banner_id: 5,
  banner_name: 'Pill',
  screen: 'Platform Details',
  interaction_type: 'banner_click',
};

afterEach(() => jest.restoreAllMocks());

it.each([
  [
    1,
    'buy_and_deliver',
    'platform_banner',
    {name: 'Private', params: {screen: 'BuyAndDeliver', params: {img_url: 'a.png'}}},
  ],
  [
    2,
    'pick_and_drop',
    'platform_banner',
    {name: 'Private', params: {screen: 'PickAndDrop', params: {img_url: 'a.png'}}},
  ],
  [
    5,
    'home_cleaning',
    'platform_banner',
    {name: 'AddressModals', params: {screen: 'AddressesList', params: {isFromLaundry: true}}},
  ],
  [6, 'boats', 'boats_platform_banner', {name: 'Boats'}],
])('opens service %i for a guest, and records its flow', (service_type, flow, source, route) => {
  const {opened, clicks, followed} = show([pill({service_type, image: 'a.png'})]);
  fireEvent.press(screen.getByText('Pill'));
  expect(opened()).toEqual([route]);
  expect(followed).toEqual([]);
  expect(clicks()).toEqual([
    {
      ...click,
      service_type,
      [`${flow}_flow_started_at_ms`]: expect.any(Number) as number,
      [`${flow}_entry_source`]: source,
    },
  ]);
});

it('hands any other banner to its page, and keeps one interaction for two taps', () => {
  const banner = pill({service_type: 99, filter_id: 14});
  const {followed, clicks, store} = show([banner]);
  fireEvent.press(screen.getByText('Pill'));
  fireEvent.press(screen.getByText('Pill'));
  expect(followed).toEqual([banner, banner]);
  expect(clicks()).toHaveLength(2);
  expect(store.getState().interactions.interactions).toMatchObject([click]);
});

it('opens the list of a list banner from a carousel, which tells its placement', () => {
  const {opened, clicks} = show([pill({design_type: 4, list_id: 8, title: 'Fruit'})]);
  fireEvent.press(screen.getByTestId('5_banner_button'));
  expect(opened()).toMatchObject([
    {params: {screen: 'ProductSearch', params: {list_id: 8, pageTitle: 'Fruit', vendor_name: ''}}},
  ]);
  expect(clicks()).toEqual([{...click, placement: 'vendor_page'}]);
});

it('drops a service that is switched off before it chooses the design', () => {
  show([{banner_id: 1, design_type: 1, service_type: 14}, pill()]);
  expect(screen.queryByTestId('1_banner_button')).toBeNull();
  expect(screen.getByText('Pill')).toBeVisible();
});

it.each([1, 2, 3, 4, 5, 7])('hides design %i while a filter is chosen', design_type => {
  show([pill({design_type})], [14]);
  expect(screen.queryByRole('button')).toBeNull();
});

it('keeps the shopping-list banner under a filter, and opens the older list where lists are off', () => {
  const {opened, clicks} = show(
    [pill({design_type: 6, vendor_id: 5001, banner_image: 'b.png'})],
    [14],
  );
  fireEvent.press(screen.getByRole('button'));
  expect(opened()).toMatchObject([
    {params: {screen: 'GROCERY_SHOPPING_LIST', params: {vendorId: 5001, banner_image: 'b.png'}}},
  ]);
  expect(clicks()).toEqual([]);
});
