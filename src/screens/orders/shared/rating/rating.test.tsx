import {NavigationContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {requestReview} from 'expo-store-review';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {ordersIn} from '@dev-backend/orders/orders';
import {ratingFeedbackOf} from '@dev-backend/orders/ratingQuestions';
import {ratingsIn} from '@dev-backend/orders/ratings';
import {getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {orderTrack} from '@/records/orderTrack';
import {StarRatingView} from '@/screens/orders/tracking/rating/StarRatingView';
import {getOrderAgainAction} from '@/store/home/orderAgainRequests';
import {selectOrderTrackDetails} from '@/store/orders/orderTrackSlice';
import {trackOrderAction} from '@/store/orders/trackRequests';
import {openOfferedRating, selectIsRatingOpen} from '@/store/rating/ratingSteps';
import type {AppStore} from '@/store/store';

import RatingHost from './RatingHost';

jest.mock('expo-store-review', () => ({
  isAvailableAsync: () => Promise.resolve(true),
  requestReview: jest.fn(() => Promise.resolve()),
}));

const world = getWorld('default');
const LAST_ORDER = 102060;
const TAKE_AWAY = orderTrack.read({
  data: {id: 102059, order_status: 7, rateTheOrder: true, isTakeAwayOrder: 1},
  feedback: ratingFeedbackOf(0),
})!;

/** As in the app, it belongs to no page. */
const Home = () => (
  <NavigationContext value={undefined}>
    <RatingHost />
  </NavigationContext>
);

async function start() {
  jest.mocked(requestReview).mockClear();
  delete ratingsIn(world)[LAST_ORDER];
  const app = await startWithPages({Home, Track: () => <StarRatingView reply={TAKE_AWAY} />}, 102);
  act(() => void app.store.dispatch(trackOrderAction.fulfilled(TAKE_AWAY, '', {order_id: 102059})));
  return app;
}

const offerLastOrder = (store: AppStore) =>
  act(async () => {
    const {data} = await store.dispatch(getOrderAgainAction({is_home_rating: true})).unwrap();
    store.dispatch(openOfferedRating(data.reviewFeature!));
  });

/** The sheet's stars, where the page has some too. */
const giveStars = async (count: number) =>
  fireEvent.press((await screen.findAllByRole('radio', {name: `${count} of 5 stars`})).at(-1)!);
const write = (comment: string) =>
  fireEvent.changeText(screen.getByLabelText('Write your feedback'), comment);
const sent = () => sentTo('feedback/add').map(({order_id, feedback}) => ({order_id, feedback}));

it('rates order and driver with the answers of their last stars, whatever was tracked before', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const {store} = await start();
  await offerLastOrder(store);
  await giveStars(2);
  await press('Packaging', 'checkbox');
  write('Lovely');
  await giveStars(5);
  await press('Good value', 'checkbox');
  await press('Continue');
  await screen.findByText('Rate your driver');
  await giveStars(3);
  await press('Hard to reach', 'checkbox');
  write('Slow');

  faultsIn(world).push({path: 'feedback/add', status: 500, message: 'Not now.'});
  await press('Continue');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Not now.'));
  await press('Continue');
  await screen.findByText('Thank you');
  const body = {
    order_id: LAST_ORDER,
    feedback: {
      order: {rating: 5, comment: 'Lovely', question_id: 15, answers: [153]},
      rider: {rating: 3, comment: 'Slow', question_id: 23, answers: [232]},
    },
  };
  expect(sent()).toEqual([body, body]);
  expect(store.getState().home.reviewFeature).toBeNull();

  expect(requestReview).not.toHaveBeenCalled();
  await press('Continue');
  await waitFor(() => expect(requestReview).toHaveBeenCalledTimes(1));
});

it('rates a take-away from tracking in one step, without what was said about another order', async () => {
  const {store, events} = await start();
  await offerLastOrder(store);
  await giveStars(3);
  await press('Quality', 'checkbox');
  write('About the other one');
  await press('Close');

  await push('Track', {});
  await waitFor(() => expect(screen.queryByText('Write your feedback')).toBeNull());
  await giveStars(3);
  await press('Continue');
  await screen.findByText('Thank you');
  expect(sent()).toEqual([
    {
      order_id: 102059,
      feedback: {
        order: {rating: 3, comment: '', question_id: 13, answers: []},
        rider: {rating: 5, comment: '', question_id: 25, answers: []},
      },
    },
  ]);

  expect(selectOrderTrackDetails(store.getState())?.data.rateTheOrder).toBe(false);

  await press('Close');
  await waitFor(() => expect(screen.queryByText('Thank you')).toBeNull());
  expect(sentTo('orders/track').at(-1)).toMatchObject({order_id: 102059});
  expect(events('vendor_rating')).toEqual([{screenName: 'RiderRatingSheet', rating: 3}]);
  expect(requestReview).not.toHaveBeenCalled();
});

it.each(['home', 'tracking'])(
  'gives thanks for a rating from %s that has arrived, though its answer was lost',
  async from => {
    const {store} = await start();
    await (from === 'home' ? offerLastOrder(store) : push('Track', {}));
    await giveStars(4);
    if (from === 'home') {
      await press('Continue');
      await screen.findByText('Rate your driver');
      await giveStars(4);
    }
    faultsIn(world).push({path: 'feedback/add', answer: 'lost'});
    await press('Continue');
    await screen.findByText('Thank you');
  },
);

it('asks about no driver where there was none, or nothing to ask', async () => {
  const {store} = await start();
  const {data} = await store.dispatch(getOrderAgainAction({is_home_rating: true})).unwrap();
  const feedback = data.reviewFeature!.feedback.map(({order}) => ({order}));
  act(() => store.dispatch(openOfferedRating({...data.reviewFeature!, feedback})));
  await giveStars(4);
  await press('Continue');
  await screen.findByText('Thank you');
  await press('Close');
  await waitFor(() => expect(screen.queryByText('Thank you')).toBeNull());

  const donation = {...TAKE_AWAY.data, isTakeAwayOrder: false, is_without_delivery: true};
  const reply = {...TAKE_AWAY, data: donation};
  act(() => void store.dispatch(trackOrderAction.fulfilled(reply, '', {order_id: donation.id})));
  await push('Track', {});
  await giveStars(2);
  await press('Continue');
  await screen.findByText('Thank you');
  const bothSent = [4, 2].map(rating => ({feedback: {order: {rating}, rider: {rating: 5}}}));
  expect(sent()).toMatchObject(bothSent);
});

it('asks at home about no driver of an order that was collected, and leaves tracking its own', async () => {
  const order = ordersIn(world)[LAST_ORDER]!;
  order.is_takeaway = true;
  const {store} = await start();
  await offerLastOrder(store);
  await waitFor(() => expect(sentTo('orders/track')).toHaveLength(1));
  await giveStars(4);
  write('Lovely');
  await press('Continue');
  await screen.findByText('Thank you');
  order.is_takeaway = false;
  expect(sent()).toMatchObject([
    {
      order_id: LAST_ORDER,
      feedback: {order: {comment: 'Lovely'}, rider: {rating: 5, question_id: 25}},
    },
  ]);
  expect(selectOrderTrackDetails(store.getState())?.data.id).toBe(TAKE_AWAY.data.id);
});

it('opens again from tracking after a dismissal, and closes with the screen', async () => {
  const {store} = await start();
  await push('Track', {});
  await giveStars(1);
  await press('Close');
  await waitFor(() => expect(screen.queryByText('What went wrong?')).toBeNull());
  await giveStars(4);
  await screen.findByText('What did you like?');
  await goBack();
  expect(selectIsRatingOpen(store.getState())).toBe(false);
});
