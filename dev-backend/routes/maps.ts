import {Hono} from 'hono';
import {compress} from 'hono/compress';

import {readLanguage, readPoint, readText, type TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {describePoint, findPlace, suggestPlaces} from '@dev-backend/maps/places';
import {mapStyle} from '@dev-backend/maps/style';
import {townMap} from '@dev-backend/maps/townMap';

import {ENGLISH} from '@/constants/enumerations';
import type {LatLng, Point} from '@/records/common';

/** Stands in for the services that know maps and places; answers have their form. */
export const mapRoutes = new Hono<TownEnv>();

mapRoutes.use(applyFaults);

/** A point written as "latitude,longitude". */
function readPair(text: unknown): Point | null {
  const [latitude, longitude] = readText(text).split(',');
  return readPoint({latitude, longitude});
}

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
  const point = readPair(latlng);
  if (!point) {
    return context.json({status: 'INVALID_REQUEST', results: []});
  }
  const results = describePoint(point, readLanguage({lang: language}));
  return context.json({status: 'OK', results});
});

mapRoutes.get('/maps/api/place/autocomplete/json', context => {
  const {input, language, location} = context.get('fields');
  const spoken = readLanguage({lang: language});
  const predictions = suggestPlaces(readText(input), spoken, readPair(location));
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
    locality: named('locality'),
    country: named('country'),
    countryCode: 'QA',
  };
  const site = {formatAddress: first?.formatted_address, address, location: {lat, lng}};
  return context.json({sites: [site]});
});
