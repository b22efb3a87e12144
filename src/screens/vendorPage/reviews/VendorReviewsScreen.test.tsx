import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {push, startWithPages} from '@test/vendorPages';

import {formatReviewDate, mapDistributionToBreakdown} from '@/store/vendorReviews/reviewMapping';
import {getVendorReviewsSummaryAction} from '@/store/vendorReviews/vendorReviewsRequests';
import {selectVendorReviews} from '@/store/vendorReviews/vendorReviewsSlice';

import VendorReviewsScreen from './VendorReviewsScreen';

const world = getWorld('default');
const PAGES = 'public/vendors/1007/reviews';

const reachEnd = () => act(async () => fireEvent(screen.getByTestId('reviews'), 'endReached'));

async function openReviews() {
  const {store} = await startWithPages({VendorReviews: VendorReviewsScreen});
  await push('VendorReviews', {vendor: {vendor_id: '1007'}});
  await screen.findAllByText(/^Ordered: /);
  return {store, shown: () => selectVendorReviews(store.getState(), 1007).reviews};
}

it('asks each page once, and again after a failure', async () => {
  const {shown} = await openReviews();
  expect(await screen.findByText(/^\d+ ratings, \d+ reviews$/)).toBeOnTheScreen();
  faultsIn(world).push({path: PAGES, status: 500});
  await reachEnd();
  await screen.findByText('Try again');
  await reachEnd();
  await press('Try again');
  await waitFor(() => expect(new Set(shown().map(({id}) => id)).size).toBe(40));
  expect(sentTo(PAGES).map(({page}) => page)).toEqual(['1', '2', '2']);
});

it('keeps a late page of the former filter out of the new list', async () => {
  const {shown} = await openReviews();
  const secondPage = holdAnswer(PAGES);
  await reachEnd();
  await secondPage.isAnswered();
  await press('Lowest rated');
  await screen.findAllByText(/^Ordered: /);
  await secondPage.release();
  expect(shown().filter(({rating}) => rating > 3)).toEqual([]);

  await press('Latest');
  await screen.findAllByText(/^Ordered: /);
  await press('Lowest rated');
  await screen.findAllByText(/^Ordered: /);
  expect(sentTo(PAGES).slice(2)).toEqual([
    {sort: 'latest', page: '1', filter: 'bad', language_id: '0'},
    {sort: 'oldest', page: '1', filter: 'bad', language_id: '0'},
    {sort: 'oldest', page: '1', language_id: '0'},
  ]);
});

it('shows no figures of the vendor before when a summary fails', async () => {
  const {store} = await startWithPages({VendorReviews: VendorReviewsScreen});
  await act(() => store.dispatch(getVendorReviewsSummaryAction({vendor_id: 1001})));
  faultsIn(world).push({path: 'reviews/summary', status: 500});
  await push('VendorReviews', {vendor: {id: 1004}});
  await screen.findByText('No reviews here yet');
  expect(screen.queryByText(/ratings,/)).toBeNull();
});

it('writes dates as customers read them, and leaves what is no date', () => {
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  const dates = [
    new Date().toISOString(),
    yesterday.toISOString(),
    '2025-03-05',
    '2025-02-30',
    '05/03/2025',
    null,
  ];
  expect(dates.map(date => formatReviewDate(date, {yesterday: 'أمس'}))).toEqual([
    'Today',
    'أمس',
    '05 Mar 2025',
    '2025-02-30',
    '05/03/2025',
    '',
  ]);
});

it('counts the last entry of each star from 1 to 5', () => {
  const entries = [4, 4, 6, 0].map((star, index) => ({star, count: index + 1}));
  expect(mapDistributionToBreakdown(entries)).toEqual({5: 0, 4: 2, 3: 0, 2: 0, 1: 0});
});
