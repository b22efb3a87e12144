import {addDays, nightsBetween, today} from '@/i18n/days';
import {hotel, type Hotel} from '@/records/hotel';
import {createAppStore} from '@/store/store';

import {
  addToFavouriteList,
  addToHotelSearchHistory,
  clearPastSearches,
  hotelDetails,
  hotelSelected,
  type HotelSearchEntry,
  removeFromFavouriteList,
  resetForNewSearch,
  selectHotelBooking,
  setAmenitiesValue,
  setCheckInDate,
  setCheckOutDate,
  setDistanceValue,
  setFirstRoomPrice,
  setTempCheckInDate,
} from './hotelBookingSlice';

const inn = hotel.read({id: 3001, name: 'Harbour Inn'}) as Hotel;
const lodge = hotel.read({id: 3002, name: 'Dune Lodge'}) as Hotel;
const search = (title: string, checkInDate: string): HotelSearchEntry => ({
  suggestion: {title},
  checkInDate,
  checkOutDate: addDays(today(), 9),
  occupancies: [],
  destinationISOCode: 'QA',
  page: 1,
});

const open = () => {
  const {store} = createAppStore();
  return {dispatch: store.dispatch, state: () => selectHotelBooking(store.getState())};
};

it("never shows another hotel's details under the chosen one's name", () => {
  const {dispatch, state} = open();
  dispatch(hotelSelected(inn));
  dispatch(hotelDetails(inn));
  dispatch(setFirstRoomPrice(450));
  dispatch(hotelSelected({...inn}));
  // The price may be that of another stay.
  expect(state()).toMatchObject({hotelDetails: inn, firstRoomPrice: null});
  dispatch(hotelSelected(lodge));
  expect(state().hotelDetails).toBeNull();
});

it('starts a new search without filters, and remembers destinations', () => {
  const {dispatch, state} = open();
  dispatch(setAmenitiesValue(['pool']));
  dispatch(setDistanceValue(4));
  // No answer has told where the scale ends.
  expect(state().isDistanceApplied).toBe(true);
  dispatch(setTempCheckInDate(today()));
  const towns = [1, 2, 3, 4, 5, 6, 7].map(number => ({title: `Town ${number}`, description: ''}));
  towns.forEach(suggestion => dispatch(resetForNewSearch({suggestion})));
  dispatch(resetForNewSearch());
  expect(state()).toMatchObject({
    selectedSuggestion: {title: 'Town 7'},
    selectedAmenities: [],
    selectedDistance: 25,
    tempCheckInDate: null,
  });
  expect(state().recentSearches.map(({title}) => title)).toEqual(
    [7, 6, 5, 4, 3, 2].map(number => `Town ${number}`),
  );
});

it('forgets stays that began before today', () => {
  const {dispatch, state} = open();
  dispatch(addToHotelSearchHistory(search('Old', addDays(today(), -1))));
  dispatch(addToHotelSearchHistory(search('Now', today())));
  dispatch(addToHotelSearchHistory(search('Later', addDays(today(), 5))));
  dispatch(addToHotelSearchHistory(search('Now', addDays(today(), 1))));
  dispatch(setCheckInDate(addDays(today(), -3)));
  dispatch(setCheckOutDate(addDays(today(), -2)));
  dispatch(clearPastSearches());
  expect(state().hotelSearchHistory.map(({suggestion}) => suggestion.title)).toEqual([
    'Now',
    'Later',
  ]);
  expect(state()).toMatchObject({checkInDate: today(), checkOutDate: addDays(today(), 1)});
});

it('removes a favourite whichever of its two ids names it', () => {
  const {dispatch, state} = open();
  dispatch(addToFavouriteList({...inn, id: undefined, hotel_id: '3001'}));
  dispatch(removeFromFavouriteList({id: '3001'}));
  expect(state().favouriteList).toEqual([]);
});

it('counts nights by the calendar', () => {
  expect(nightsBetween('2027-02-27', '2027-03-02')).toBe(3);
  expect(nightsBetween('2027-03-02', '2027-02-27')).toBe(0);
  expect(addDays('2027-12-31', 1)).toBe('2028-01-01');
});
