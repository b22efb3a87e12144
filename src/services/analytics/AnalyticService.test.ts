import {act, renderHook, waitFor} from '@testing-library/react-native';

import {events} from '@/device/analytics/events';
import {messaging} from '@/device/messaging';
import {useExperiment} from '@/hooks/useExperiment';
import {addInteraction} from '@/store/interactions/interactionsSlice';
import store from '@/store/store';
import {reportsIn} from '@dev-backend/town/outside';
import {flagsIn} from '@dev-backend/town/flags';
import {getWorld} from '@dev-backend/world';

import AnalyticService from './AnalyticService';

const world = getWorld('default');

const told = (service: string) => reportsIn(world).filter(report => report.service === service);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  reportsIn(world).length = 0;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const banner = (banner_id: number, platform_id: number, interaction_type: string) =>
  store.dispatch(addInteraction({banner_id, platform_id, interaction_type}));

describe('recordEvent', () => {
  it('reaches the other services when one fails', () => {
    jest.spyOn(messaging, 'logCustomEvent').mockImplementation(() => {
      throw new Error('not started');
    });
    const log = jest.spyOn(console, 'error').mockImplementation();

    AnalyticService.recordEvent('Add Item to Cart', 'abc123', {'Vendor name': 'Sushi Bar'});

    expect(log).toHaveBeenCalledWith('Braze.logCustomEvent error:', expect.any(Error));
    expect(told('events')).toMatchObject([{name: 'Add Item to Cart'}]);
    expect(told('commerce')).toMatchObject([
      {name: 'add_item_to_cart', properties: {vendor_name: 'Sushi Bar'}},
    ]);
  });

  it.each([
    ['the current vertical', {}, {platform_id: 1}],
    ['all verticals', {platform_id: '0'}, {platform_id: 0, 'Platform Name': 'All'}],
    ['no vertical for an errand', {service_type: 2}, {platform_id: undefined}],
    ['the assistant', {isMovaroAI: true}, {ai_assistant_used: true}],
    ['no area without a delivery point', {Location: 'Moon'}, {Location: undefined}],
  ])('names %s', (_, given, expected) => {
    const track = jest.spyOn(events, 'track');
    AnalyticService.recordEvent('home_click', null, given);
    expect({
      platform_id: undefined,
      Location: undefined,
      ...track.mock.lastCall?.[1],
    }).toMatchObject(expected);
  });

  it('credits the banners of the vertical with an order, and forgets all a second later', () => {
    const track = jest.spyOn(events, 'track');
    banner(11, 1, 'banner_view');
    banner(12, 1, 'banner_click');
    banner(12, 1, 'banner_view');
    banner(13, 2, 'banner_click');

    AnalyticService.recordEvent('Order Placed');

    expect(track.mock.lastCall?.[1].banner_attribution).toMatchObject({
      type: 'banner_click',
      banners: [
        {banner_id: 11, interaction_type: 'viewed'},
        {banner_id: 12, interaction_type: 'clicked'},
      ],
      last_viewed_banner: {banner_id: 11},
    });
    expect(store.getState().interactions.interactions).toHaveLength(3);
    jest.advanceTimersByTime(1000);
    expect(store.getState().interactions.interactions).toEqual([]);
  });
});

it('reads flags from the back end, and again when the customer signs in', async () => {
  jest.useRealTimers();
  const {result} = renderHook(() => useExperiment('prime'));
  expect(result.current.isOn).toBe(false);

  await act(() => AnalyticService.initConfig());
  expect(result.current.isOn).toBe(true);
  expect(AnalyticService.isFeatureEnabledWithPayload('store-review')).toEqual({
    enabled: true,
    payload: {min_order_rating: 4},
  });

  flagsIn(world).prime = {value: 'off'};
  act(() => AnalyticService.setUserId('102'));
  await waitFor(() => expect(result.current.variant).toBe('off'));
});
