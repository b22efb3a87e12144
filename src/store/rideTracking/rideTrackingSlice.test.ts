import {encodePolyline} from '@dev-backend/town/ways';

import {trip, type Trip} from '@/records/ride';
import {createAppStore} from '@/store/store';

import {rateTripAction, rerouteAction, rideTrackingAction} from './rideTrackingRequests';
import {
  clippingPolyline,
  followTrip,
  selectRideTracking,
  setFeedbackForm,
  setIsRated,
  setPolyline,
} from './rideTrackingSlice';

const LINE = [51.5, 51.51, 51.52].map(longitude => ({latitude: 25.3, longitude}));
const [LINE_6, LINE_5] = [encodePolyline(LINE, 6), encodePolyline(LINE, 5)];
const documentOf = (id: string, status: string, polyLine?: string) =>
  trip.read({trip: {id, status}, map: {polyLine}, ratingStars: {displayRating: 0}}) as Trip;

function open() {
  const {store} = createAppStore();
  const {dispatch} = store;
  const answer = (requestId: string, document: Trip) =>
    dispatch(rideTrackingAction.fulfilled(document, requestId, {tripId: String(document.trip.id)}));
  return {
    dispatch,
    answer,
    state: () => selectRideTracking(store.getState()),
    ask: (requestId: string, tripId: string) =>
      dispatch(rideTrackingAction.pending(requestId, {tripId})),
    fail: (requestId: string, tripId: string) =>
      dispatch(rideTrackingAction.rejected(new Error('down'), requestId, {tripId})),
  };
}

it('holds one trip, and nothing of the one before', () => {
  const {dispatch, state, ask, answer} = open();
  dispatch(followTrip('7'));
  ask('a', '7');
  answer('a', documentOf('7', 'accepted', LINE_6));
  dispatch(setFeedbackForm({name: 'rating', value: 2}));
  ask('late', '7');
  dispatch(followTrip('8'));
  expect(state()).toMatchObject({isFetching: true, feedbackForm: {rating: 0}});
  expect(state().decodedPolyline).toBeUndefined();

  answer('late', documentOf('7', 'completed', LINE_6));
  ask('b', '7');
  answer('b', documentOf('7', 'completed', LINE_6));
  expect(state().trackingData).toBeUndefined();
});

it('keeps the last document when a refresh fails, and the newest of two answers', () => {
  const {state, ask, answer, fail} = open();
  ask('a', '7');
  fail('a', '7');
  expect(state()).toMatchObject({isFetching: false, trackingData: null});
  ask('b', '7');
  ask('c', '7');
  answer('c', documentOf('7', 'accepted'));
  answer('b', documentOf('7', 'created'));
  ask('d', '7');
  fail('d', '7');
  expect(state()).toMatchObject({isFetching: false, trackingData: {trip: {status: 'accepted'}}});
});

it('shortens the line behind the car, until the trip has another one', () => {
  const {dispatch, state, ask, answer} = open();
  const line = () => state().decodedPolyline?.map(({longitude}) => longitude);
  const refresh = (status: string, polyLine?: string) => {
    ask(status, '7');
    answer(status, documentOf('7', status, polyLine));
  };
  dispatch(clippingPolyline({latitude: 25.3, longitude: 51.5}));
  dispatch(setPolyline(''));
  expect(line()).toBeUndefined();

  refresh('accepted', LINE_6);
  expect(line()).toEqual([51.5, 51.51, 51.52]);
  dispatch(clippingPolyline({latitude: 25.30001, longitude: 51.515}));
  refresh('arrived_at_pickup', LINE_6);
  refresh('arrived_at_pickup');
  expect(line()).toEqual([51.515, 51.52]);

  dispatch(rerouteAction.fulfilled({polyline: LINE_5}, '1', {origin: '', destination: ''}));
  expect(line()).toEqual([51.5, 51.51, 51.52]);
  refresh('in_progress', encodePolyline(LINE.slice(1), 6));
  expect(line()).toEqual([51.51, 51.52]);
});

it('shows the given stars, and forgets the form with which they were sent', () => {
  const {dispatch, state, ask, answer} = open();
  dispatch(setIsRated(4));
  ask('a', '7');
  answer('a', documentOf('7', 'completed'));
  dispatch(setFeedbackForm({name: 'customerComment', value: 'Kind'}));
  dispatch(setIsRated(4));
  dispatch(rateTripAction.fulfilled({}, '1', {trip_id: '7'} as never));
  expect(state()).toMatchObject({
    trackingData: {ratingStars: {displayRating: 4}},
    feedbackForm: {feedback: '', rating: 0, tip: null},
  });
  expect(state().feedbackForm.customerComment).toBeUndefined();
});
