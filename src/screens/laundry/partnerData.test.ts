import {LAUNDRY_SERVICE_KEY} from '@/constants/buildSettings';

import {formatAddressList, partnerData} from './partnerData';

const place = {delivery_address_shortname: 'Home', latitude: '25.28', longitude: 51.53};
const told = {name: 'Home', latitude: 25.28, longitude: 51.53};

test.each([
  [undefined, {}],
  [{}, {}],
  // From the list of saved addresses.
  [
    {...place, id: 1021, address_id: 1021, custumer_address: '24 Palm Street'},
    {...told, uid: '1021', details: '24 Palm Street'},
  ],
  // From the form that has just saved it.
  [
    {...place, address_id: 7, address: '3 Quay Road'},
    {...told, uid: '7', details: '3 Quay Road'},
  ],
  [
    {...place, address_id: 7, address: null, custumer_address: ''},
    {...told, uid: '7', details: '..'},
  ],
])('the address %j reaches the partner as %j', (address, expected) => {
  expect(formatAddressList(address)).toEqual(expected);
});

test('the partner gets the customer without the key of their payments, and a fresh access key', () => {
  const customer = {id: 102, first_name: 'Basil', user_api_key: 'k-102'};
  const before = Date.now();
  for (const userData of [customer, JSON.stringify(customer)]) {
    const {accessKey, ...rest} = partnerData({name: 'home', userData});
    expect(rest).toEqual({name: 'home', userData: {id: 102, first_name: 'Basil'}, address: {}});
    const [key, time] = atob(accessKey).split(':').map(atob);
    expect(key).toBe(LAUNDRY_SERVICE_KEY);
    expect(Number(time)).toBeGreaterThanOrEqual(before);
  }
});
