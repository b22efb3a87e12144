import {act, screen, waitFor} from '@testing-library/react-native';

import {ordersIn} from '@dev-backend/orders/orders';
import {getWorld, now} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {dropLayer, showLayer} from '@/components/LayerHost';
import RatingHost from '@/screens/orders/shared/rating/RatingHost';
import {getOrderAgainAction} from '@/store/home/orderAgainRequests';
import {setWelcomeDue} from '@/store/modal/modalSlice';

import {LastOrderRating} from './LastOrderRating';

const question = () => screen.queryByText('How was your order?');

function start() {
  const {store} = renderOnScreen(
    <>
      <LastOrderRating />
      <RatingHost />
    </>,
    {customer: 102},
  );
  const load = () => act(() => store.dispatch(getOrderAgainAction({useOld: false})));
  return {store, load};
}

it('asks about each recent order once, after the welcome pages and an open sheet', async () => {
  const world = getWorld('default');
  const deliver = (order: number) => {
    const placed_at = now(world).getTime() - 3_600_000;
    Object.assign(ordersIn(world)[order]!, {placed_at, started_at: placed_at});
  };
  deliver(102059);
  const {store, load} = start();

  act(() => void store.dispatch(setWelcomeDue(true)));
  await load();
  expect(question()).toBeNull();

  act(() => showLayer('a sheet', null));
  act(() => void store.dispatch(setWelcomeDue(false)));
  await load();
  expect(question()).toBeNull();

  act(() => dropLayer('a sheet'));
  await press('Skip');
  await waitFor(() => expect(question()).toBeNull());
  await load();
  expect(question()).toBeNull();

  screen.unmount();
  const next = start();
  await next.load();
  expect(question()).toBeNull();

  deliver(102060);
  await next.load();
  await press('Skip');
});
