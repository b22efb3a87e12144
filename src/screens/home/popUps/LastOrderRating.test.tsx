import {act, screen, waitFor} from '@testing-library/react-native';

import {ordersIn} from '@dev-backend/orders/orders';
import {getWorld, now} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';
import {press} from '@test/vendorPages';

import RatingHost from '@/screens/orders/shared/rating/RatingHost';
import {getOrderAgainAction} from '@/store/home/orderAgainRequests';
import {setWelcomeDue} from '@/store/modal/modalSlice';

import {LastOrderRating} from './LastOrderRating';

it('asks about a recent order once, after the welcome pages', async () => {
  const world = getWorld('default');
  ordersIn(world)[102060]!.started_at = now(world).getTime() - 3_600_000;
  const {store} = renderOnScreen(
    <>
      <LastOrderRating />
      <RatingHost />
    </>,
    {customer: 102},
  );
  const load = () => act(() => store.dispatch(getOrderAgainAction({useOld: false})));
  const question = () => screen.queryByText('How was your order?');

  act(() => void store.dispatch(setWelcomeDue(true)));
  await load();
  expect(question()).toBeNull();

  act(() => void store.dispatch(setWelcomeDue(false)));
  await press('Skip');
  await waitFor(() => expect(question()).toBeNull());
  await load();
  expect(question()).toBeNull();
});
