import {locationName} from './locationName';

const home = (shortName: string, area = 'West Bay') => ({
  latitude: 25,
  longitude: 51,
  address: 'Street 840',
  delivery_address_shortname: shortName,
  AddressDetailsForEdit: {location_name: area},
});
const LONG = 'The apartment over the old bakery';

test.each([
  ['adds the area for a customer', home('Home'), {}, 'Home - West Bay'],
  ['keeps a guest to the short name', home('Home'), {isSignedIn: false}, 'Home'],
  ['says the area once', home(''), {}, 'West Bay'],
  ['cuts a long name', home(LONG), {}, 'The apartment over the ol...'],
  ['cuts it shorter in the middle', home(LONG), {isCentered: true}, 'The apartment over t...'],
  ['shows an errand all of it', home(LONG), {isFromBuyAndDeliver: true}, LONG],
  ['stays empty without an address', null, {}, ''],
])('%s', (_, details, differs, shown) => {
  const place = {details, isSignedIn: true, isFromBuyAndDeliver: false, isCentered: false};
  expect(locationName({...place, ...differs})).toBe(shown);
});
