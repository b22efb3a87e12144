import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {pressLast} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {GoApiClient} from '@/services/api/GoApiClient';
import {useAppSelector} from '@/store/hooks';
import {rideTrackingAction} from '@/store/rideTracking/rideTrackingRequests';
import {followTrip, selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import {RideInfo} from '../cards/RideInfo';

const Head = () => <RideInfo isCompleted rating={useAppSelector(selectTrip)?.ratingStars} />;

it('sends the stars with a word that fits them, and shows them afterwards', async () => {
  const {store} = renderOnScreen(<Head />, {customer: 102});
  await act(() => store.dispatch(rideTrackingAction({tripId: '7006'})));
  await pressLast('5 / 5');
  await pressLast('Clean car');
  await pressLast('Close');
  await waitFor(() => expect(screen.queryByText('Submit')).toBeNull());
  await pressLast('1 / 5');
  await pressLast('2 / 5');
  expect(screen.queryByRole('button', {name: 'Clean car'})).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Write your feedback'), 'Too fast');

  faultsIn(getWorld('default')).push({path: 'rate-trip', status: 500});
  await pressLast('Submit');
  await screen.findByText('Planted fault');
  await pressLast('Rough driving');
  await pressLast('Submit');
  await screen.findByText('Thank you for your feedback');
  const sent = {customer_rating: 2, trip_id: '7006', customer_comment: 'Too fast'};
  expect(sentTo('rate-trip')).toMatchObject([
    {...sent, rating_tag_id: ''},
    {...sent, rating_tag_id: 9, tip_amount: null},
  ]);
  await pressLast('Close');
  await waitFor(() => expect(screen.getByText('Your rating')).toBeTruthy());
});

it('gives a late rating to its own trip, not to the one that is looked at meanwhile', async () => {
  const {store} = renderOnScreen(<Head />, {customer: 102});
  const look = async (tripId: string) => {
    store.dispatch(followTrip(tripId));
    await act(() => store.dispatch(rideTrackingAction({tripId})));
  };
  await look('7005');
  await pressLast('4 / 5');
  const answer = holdAnswer('ride/api/v1/rate-trip', GoApiClient);
  await pressLast('Submit');
  await answer.isAnswered();
  await look('7004');
  await answer.release();
  expect(selectTrip(store.getState())?.ratingStars?.displayRating).toBe(0);
});
