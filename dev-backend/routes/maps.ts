import {Hono} from 'hono';
import {compress} from 'hono/compress';

import {ENGLISH} from '@/constants/enumerations';
import type {LatLng} from '@/records/common';
import {readLanguage, readText, type TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {describePoint, findPlace, suggestPlaces} from '@dev-backend/maps/places';
import {mapStyle} from '@dev-backend/maps/style';
import {townMap} from '@dev-backend/maps/townMap';

/** Stands in for the services that know maps and places; answers have their form. */
export const mapRoutes = new Hono<TownEnv>();

mapRoutes.use(applyFaults);

mapRoutes.get('/town.geojson', compress(), context => {
  context.header('Content-Type', 'application/geo+json');
  context.header('Cache-Control', 'public, max-age=3600');
  return context.body(townMap());
});

mapRoutes.get('/style.json', context => {
  const town = new URL('town.geojson', context.req.url).href;
  return context.json(mapStyle(town, readLanguage(context.get('fields'))));
});

mapRoutes.get('/maps/api/geocode/json', context => {
  const {latlng, language} = context.get('fields');
  const [latitude = NaN, longitude = NaN] = readText(latlng).split(',').map(Number);
  if (Number.isNaN(latitude + longitude)) {
    return context.json({status: 'INVALID_REQUEST', results: []});
  }
  const results = describePoint({latitude, longitude}, readLanguage({lang: language}));
  return context.json({status: 'OK', results});
});

mapRoutes.get('/maps/api/place/autocomplete/json', context => {
  const {input, language} = context.get('fields');
  const predictions = suggestPlaces(readText(input), readLanguage({lang: language}));
  return context.json({status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions});
});

mapRoutes.get('/maps/api/place/details/json', context => {
  const {place_id, language} = context.get('fields');
  const result = findPlace(readText(place_id), readLanguage({lang: language}));
  return context.json(result ? {status: 'OK', result} : {status: 'NOT_FOUND'});
});

mapRoutes.post('/mapApi/v1/siteService/reverseGeocode', context => {
  const {lat, lng} = context.get('fields').location as LatLng;
  const [first] = describePoint({latitude: lat, longitude: lng}, ENGLISH);
  const named = (type: string) =>
    first?.address_components.find(({types}) => types.includes(type))?.long_name;
  const address = {
    adminArea: named('administrative_area_level_1'),
    subAdminArea: named('locality'),
    countryName: named('country'),
  };
  return context.json({sites: [{formatAddress: first?.formatted_address, address}]});
});
