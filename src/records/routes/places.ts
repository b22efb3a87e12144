import {servedArea} from '@/records/address';
import type {Params, Point} from '@/records/common';
import {dialCode} from '@/records/customer';
import {resolvedIds} from '@/records/deliveryDetails';
import {route, sends} from '@/records/route';
import {list, needed, opaque, record} from '@/records/shape';
import {country} from '@/records/startup';

export const locationNearest = route({
  method: 'POST',
  path: 'customer/location/nearst',
  body: sends<Point>(),
  reply: record({location: needed(servedArea)}),
});

export const locationResolve = route({
  method: 'POST',
  path: 'customer/location/resolve',
  body: sends<Point>(),
  reply: record({data: resolvedIds}),
});

export const countryCodes = route({
  method: 'GET',
  path: 'customer/country/code',
  reply: list(dialCode),
  isForEverybody: true,
});

/** A file of the static host, which knows no customer: it is fetched without the clients. */
export const countriesFile = route({
  method: 'GET',
  path: 'index2.json',
  reply: record({country: needed(list(country))}),
});

export const popupDetails = route({
  method: 'POST',
  path: 'customer/v2/popup',
  body: sends<Params>(),
  reply: opaque,
});
