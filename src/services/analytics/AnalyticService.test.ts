/*
 * Runs the analytics service against the simulated back end and reads what each outside service
 * was told from that world's reports. Spies make single services fail, or show the properties just
 * before they are sent. The service is one shared object, so its customer and its flag client pass
 * from one test to the next; only the reports, timers and mocks are put back around each test.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';
import axios from 'axios';

import {flagsIn} from '@dev-backend/town/flags';
import {reportsIn} from '@dev-backend/town/outside';
import {getWorld} from '@dev-backend/world';

import {events} from '@/device/analytics/events';
import {attribution} from '@/device/attribution';
import {messaging} from '@/device/messaging';
import {sessionAnalytics} from '@/device/sessionAnalytics';
import {useExperiment} from '@/hooks/useExperiment';
import {addInteraction} from '@/store/interactions/interactionsSlice';
import store from '@/store/store';

import AnalyticService from './AnalyticService';
import {startAttribution} from './attributionEvents';

const world = getWorld('default');

const told = (service: string) => reportsIn(world).filter(report => report.service === service);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // Emptied in place, because the reports are read again from the world and not from a copy held
  // here.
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

    // The failure has to be logged under its own label, while the same event still arrives at two
    // other services, for commerce with its names in snake case.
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
    // An expected undefined matches only a property that exists, so both names are laid down first
    // and the tracked properties written over them.
    expect({
      platform_id: undefined,
      Location: undefined,
      ...track.mock.lastCall?.[1],
    }).toMatchObject(expected);
  });

  // Four reports leave three interactions: banner 12 is kept once, as clicked, although a view
  // followed. Banner 13 stands in vertical 2 and gets no credit. As 12 counts as a click, the last
  // viewed banner is 11.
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
    // Nothing is cleared in the same moment as the order; the faked clock has to move on first.
    expect(store.getState().interactions.interactions).toHaveLength(3);
    jest.advanceTimersByTime(1000);
    expect(store.getState().interactions.interactions).toEqual([]);
  });
});

it('sends the profile to the others when one service fails', () => {
  const fail = () => {
    throw new Error('not started');
  };
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(messaging, 'changeUser').mockImplementation(fail);
  jest.spyOn(events, 'identify').mockImplementation(fail);

  // The number 7 differs from the remembered customer, so the user is set before the profile goes
  // out. Both failing calls are caught, and the user id and the first name still arrive.
  AnalyticService.profileSet({Identity: 7, FirstName: 'Noor'});

  expect(told('events')).toMatchObject([{type: 'user', name: '7'}]);
  expect(told('messaging').find(({type}) => type === 'profile')).toMatchObject({
    properties: {first_name: 'Noor'},
  });
});

it('keeps the user, the launch link and the push token for services that start later', () => {
  AnalyticService.setUserId('8');
  AnalyticService.setPushTokenForAdjust('token-1');
  attribution.evaluateUrl('kelvadi://open?vendor_id=3');
  // Nothing may be reported before the start, so this also proves that no earlier test has started
  // these two services.
  expect([...told('sessions'), ...told('attribution')]).toEqual([]);

  sessionAnalytics.start('project', {logLevel: 'error'});
  startAttribution();

  // A report without a name ends in a space, as in "push-token ".
  const heard = (service: string) => told(service).map(({type, name}) => `${type} ${name ?? ''}`);
  expect(heard('sessions')).toContain('user 8');
  expect(heard('attribution')).toEqual(
    expect.arrayContaining(['push-token ', 'link kelvadi://open?vendor_id=3']),
  );
});

it('reads flags from the back end, and again when the customer signs in', async () => {
  // The flags come in asynchronous answers that the test waits for, so the faked clock is given up
  // here.
  jest.useRealTimers();
  const {result} = renderHook(() => useExperiment('prime'));
  expect(result.current.isOn).toBe(false);

  await act(() => AnalyticService.initConfig());
  expect(result.current.isOn).toBe(true);
  expect(AnalyticService.isFeatureEnabledWithPayload('store-review')).toEqual({
    enabled: true,
    payload: {min_order_rating: 4},
  });

  // A change at the back end alone alters nothing in the app; the new customer id causes the fetch
  // that brings it.
  flagsIn(world).prime = {value: 'off'};
  act(() => AnalyticService.setUserId('102'));
  await waitFor(() => expect(result.current.variant).toBe('off'));

  // An answer that cannot be read leaves the flags as they are.
  jest.spyOn(axios, 'get').mockResolvedValueOnce({data: null});
  // The notice goes out after a failed fetch too, so waiting for it shows that the unreadable
  // answer has been dealt with before the flag is read.
  const notify = jest.spyOn(AnalyticService, 'notifyExperimentUpdated');
  act(() => AnalyticService.setUserId('101'));
  await waitFor(() => expect(notify).toHaveBeenCalled());
  expect(AnalyticService.getVariantValue('prime')).toBe('off');
});
