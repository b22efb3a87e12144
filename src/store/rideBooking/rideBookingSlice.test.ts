import type {RideAddress} from '@/records/ride';
import type {RidesHistory} from '@/records/rideHistory';
import {createAppStore} from '@/store/store';

import {estimatedQuotesAPI} from './rideBookingRequests';
import {
  addAddressSuggestion,
  resetRideBooking,
  selectRideBooking,
  setDropAddress,
  setPickUpAddress,
  setPickUpAndDropAddress,
} from './rideBookingSlice';
import {recentRides, ridesHistoryAPI} from './rideHistoryRequests';

const place = (title: string, lat: number): RideAddress => ({
  country: 'QA',
  title,
  description: '',
  type: 'City',
  lat,
  long: 51.5,
});
const [home, work, airport] = [place('Home', 25.2), place('Work', 25.3), place('Airport', 25.26)];

function open() {
  const {store} = createAppStore();
  return {dispatch: store.dispatch, state: () => selectRideBooking(store.getState())};
}

const askedFor = (from: RideAddress, to: RideAddress) =>
  ({
    pickup_location: {lat: from.lat, lng: from.long},
    dropoff_location: {lat: to.lat, lng: to.long},
    currency: 'QAR',
    save_location: false,
    trip_id: null,
    lang: 'en',
  }) as const;

const car = {id: 'go', vehicleType: 'go', vehicleName: 'Go', vehicleNameAr: '', currency: 'QAR'};
const reply = (fare: string, discount?: string) => ({
  estimates: [{...car, enabled: true, displayFare: 20}],
  fare: {id: fare},
  pickupPoints: [],
  ...(discount && {discount_label: {text: discount}}),
});

it('takes the latest price only, and only for the two places that are chosen now', () => {
  const {dispatch, state} = open();
  const {pending, fulfilled, rejected} = estimatedQuotesAPI;
  dispatch(setPickUpAddress(home));
  dispatch(setDropAddress(work));
  dispatch(pending('1', askedFor(home, work)));
  dispatch(fulfilled(reply('to work', '10 % off'), '1', askedFor(home, work)));
  expect(state()).toMatchObject({
    fare: {id: 'to work'},
    estimateDiscountLabel: {text: '10 % off'},
  });

  dispatch(pending('2', askedFor(home, work)));
  dispatch(setDropAddress(airport));
  dispatch(fulfilled(reply('late'), '2', askedFor(home, work)));
  expect(state()).toMatchObject({estimatedQuotes: [], estimateDiscountLabel: null});
  expect(state().fare).toBeUndefined();
  dispatch(pending('3', askedFor(home, airport)));
  dispatch(pending('4', askedFor(home, airport)));
  const unlabelled = {...reply('airport'), discount_label: {}};
  dispatch(fulfilled(unlabelled, '4', askedFor(home, airport)));
  dispatch(rejected(new Error('No connection'), '3', askedFor(home, airport)));
  expect(state()).toMatchObject({
    fare: {id: 'airport'},
    estimateDiscountLabel: null,
    estimateError: null,
  });

  dispatch(pending('5', askedFor(home, airport)));
  dispatch(fulfilled({...reply('no cars'), estimates: []}, '5', askedFor(home, airport)));
  expect(state().estimateError).toBeTruthy();
});

it('fills the place in focus, and keeps the pick-up for the next attempt', () => {
  const {dispatch, state} = open();
  dispatch(setPickUpAndDropAddress(home));
  expect(state()).toMatchObject({focusedField: 'DROP', showRideEstimationModal: false});
  dispatch(setPickUpAndDropAddress(work));
  expect(state()).toMatchObject({
    focusedField: 'PICK',
    showPickUpAndDropOffModal: false,
    showRideEstimationModal: true,
  });
  dispatch(resetRideBooking());
  expect(state()).toMatchObject({
    pickUpAddress: home,
    dropAddress: null,
    showRideEstimationModal: false,
  });
});

it('suggests each earlier place once', () => {
  const {dispatch, state} = open();
  dispatch(addAddressSuggestion([home, work]));
  dispatch(addAddressSuggestion({...home, title: 'Same spot'}));
  dispatch(addAddressSuggestion({...work, lat: 25.31}));
  dispatch(addAddressSuggestion(null));
  expect(state().autoSuggestions).toEqual([home, work]);
});

it('does not bring an ended ride back when an older list comes late', () => {
  const {dispatch, state} = open();
  const {pending, fulfilled} = ridesHistoryAPI;
  const underWay = {activeTrips: [{id: '7001'}]} as RidesHistory;
  ['older', 'newest'].forEach(id => dispatch(pending(id, recentRides())));
  dispatch(fulfilled({activeTrips: [], completedTrips: []}, 'newest', recentRides()));
  dispatch(fulfilled(underWay, 'older', recentRides()));
  expect(state().ridesHistory?.activeTrips).toEqual([]);
});
