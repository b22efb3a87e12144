import {events} from '@/device/analytics/events';
import AnalyticService from '@/services/analytics/AnalyticService';
import {mapBannerToSchema} from '@/services/analytics/bannerAttribution';
import store from '@/store/store';

import {addInteraction, isWithinAttributionWindow} from './interactionsSlice';

const DAY_MS = 86_400_000;

it.each([
  ['a millisecond less than a day old', DAY_MS - 1, true],
  ['a day old', DAY_MS, false],
  ['from the future', -1, false],
  ['no date', NaN, false],
])('counts for an order: %s', (_, age, counts) => {
  const now = Date.parse('2026-12-26T12:00:00.000Z');
  const timestamp = Number.isNaN(age) ? 'soon' : new Date(now - age).toISOString();
  expect(isWithinAttributionWindow({timestamp}, now)).toBe(counts);
});

it('keeps the first interaction with a banner and reports it once', async () => {
  await AnalyticService.initConfig();
  const track = jest.spyOn(events, 'track');

  store.dispatch(addInteraction({banner_id: 7, interaction_type: 'banner_click'}));
  store.dispatch(addInteraction({banner_id: 7, interaction_type: 'banner_view'}));
  store.dispatch(addInteraction({item_id: 8, interaction_type: 'banner_view'}));

  expect(store.getState().interactions.interactions).toMatchObject([
    {banner_id: 7, interaction_type: 'banner_click'},
  ]);
  expect(track.mock.calls.map(([name]) => name)).toEqual(['banner_click']);
});

it('describes a banner by what is known of it', () => {
  expect(
    mapBannerToSchema({
      item_id: 5,
      cost: 0,
      platform_id: 0,
      relevant: false,
      priority: '1',
      schedule_start_date: '2026-12-01',
    }),
  ).toEqual({
    banner_id: 5,
    cost: 0,
    relevant: false,
    interaction_type: 'viewed',
    schedule: [{start_date: '2026-12-01'}],
  });
});
