import {SERVICE_HOSTS} from '@/constants/buildSettings';

import {cityOf} from '.';

afterEach(() => jest.restoreAllMocks());

it('knows the town around the phone with and without the site service', async () => {
  const point = {latitude: 25.2897, longitude: 51.5262};
  const {locality, country, countryCode, lat, lng} = await cityOf(point);
  const town = {locality, country, countryCode, lat, lng};
  expect(town).toMatchObject({
    locality: expect.any(String),
    countryCode: 'QA',
    lat: point.latitude,
  });

  jest.replaceProperty(SERVICE_HOSTS, 'sites', '');
  expect(await cityOf(point)).toMatchObject(town);
});
