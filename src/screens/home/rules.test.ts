import {orderRow} from '@/records/orderList';
import {activeStep, getLiveOrderEta, getStatusTime} from '@/screens/orders/shared/orderStatus';
import {orderTarget} from '@/screens/orders/shared/orderTarget';

import {getVisibleBannerIndex} from './header/heroBanners';
import {resolveBannerOrder} from './pager/bannerPages';
import {getStartTitleLines, hasTickets, ticketStats} from './pager/drawTickets';

const order = (fields: object) => orderRow.read({id: 7, ...fields})!;

it.each([
  [null, 'challenge pearl stamps draw'],
  [['DRAW', 'draw', 'pearls', 'Dudir'], 'draw pearl challenge stamps'],
  [[' pearl', 'stamps'], 'stamps challenge pearl draw'],
])('orders the reward pages by %j', (named, pages) => {
  expect(resolveBannerOrder(named).join(' ')).toBe(pages);
});

it.each([
  [undefined, []],
  ['Win', ['Win']],
  ['Order now and win\u00a0QAR 500', ['Order now and win', 'QAR 500']],
  ['one two three four five', ['one two three', 'four five']],
  ['one \n\n two\nthree', ['one', 'two']],
])('breaks the draw title %j', (title, lines) => {
  expect(getStartTitleLines(title)).toEqual(lines);
});

it('counts the tickets of an answer without draws', () => {
  const draw = {info: {draws: [], weekly_count: 0, final_count: 3}};
  expect(ticketStats(draw)).toEqual([{count: 0}, {count: 3}]);
  expect([draw, {info: {count: 2}}, {}].map(hasTickets)).toEqual([true, true, false]);
});

it('takes the first banner for the one shown while the hero wraps', () => {
  expect([0.9, 2, 2.4].map(progress => getVisibleBannerIndex(progress, 3))).toEqual([0, 2, 0]);
});

it.each([
  [{service_type: 0}, '11112220'],
  [{service_type: 0, isTakeAway: true}, '12233330'],
  [{service_type: 1}, '11111222'],
  [{service_type: 2}, '11122222'],
])('lights the steps of %j', (kind, steps) => {
  const lit = [0, 1, 2, 3, 4, 5, 6, 7].map(order_status =>
    activeStep(order({...kind, order_status})),
  );
  expect(lit.join('')).toBe(steps);
});

it.each([
  [{id: '7', eta_short: '9 mins'}, {eta: 25}, '9 mins'],
  [{id: '7', eta_short_ar: '٩'}, {eta: 25}, '25 mins'],
  [undefined, {etaUnit: 'h', emptyEtaDefault: '1'}, '1 h'],
  [undefined, {}, null],
])('tells the time of %j and %j', (live, fallback, eta) => {
  expect(getLiveOrderEta(live, fallback)).toBe(eta);
});

it.each([
  [{order_status: 2, service_type: 1}, 'Mar 01, 12:05 am'],
  [{order_status: 2, is_pre_order: 1}, 'Mar 02, 06:30 pm'],
  [{order_status: 15, is_pre_order: 1, service_type: 2}, 'Mar 02, 06:30 pm'],
  [{order_status: 15, service_type: 2, preorder_date_time: ''}, 'Mar 01, 12:05 am'],
  [{order_status: 7}, ''],
])('shows the status time of %j', (fields, time) => {
  const times = {placed_at: '2026-03-01 00:05:00', preorder_date_time: '2026-03-02 18:30:00'};
  expect(getStatusTime(order({...times, ...fields}))).toBe(time);
});

it.each([
  [0, 0, 'OrderTrack'],
  [1, 0, undefined],
  [1, 3, 'SelectQuotations'],
  [1, 4, 'ServiceTrack'],
  [2, 1, 'ServiceTrack'],
  [5, 0, 'LaundryDetailsPage'],
  [9, 2, undefined],
])('leads service %i at status %i to %s', (service_type, order_status, screen) => {
  expect(orderTarget(order({service_type, order_status}), {})?.screen).toBe(screen);
});
