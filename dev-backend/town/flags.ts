import {recordsOf} from '@dev-backend/world';

import type {FlagVariant} from '@/records/outside';

/** What is on in a new world. Values are "on" and "off", or the name of an experiment's arm. */
const FLAGS: Record<string, FlagVariant> = {
  hotels: {value: 'on'},
  flights: {value: 'on'},
  prime: {value: 'on'},
  hospitality: {value: 'on'},
  'vertical-based-navbar': {value: 'on'},
  'ai-assistant': {value: 'on'},
  tickets: {value: 'on'},
  'market-product-listing': {value: 'on'},
  'market-product-search': {value: 'on'},
  'whatsapp-service': {value: 'on'},
  takeaway: {value: 'on'},
  reels: {value: 'on'},
  'enable-pearls-swipe': {value: 'on'},
  'coffee-stamp': {value: 'on'},
  'vendors-list-compact-view': {value: 'off'},
  'vendor-reviews': {value: 'on'},
  'ramadan-timer': {value: 'on'},
  'product-suggestion': {value: 'on'},
  'multi-basket': {value: 'on'},
  'bnpl-paylater': {value: 'on'},
  in_app_interaction_tracking: {value: 'on'},
  'store-review': {value: 'on', payload: {min_order_rating: 4}},
  'shopping-list': {value: 'on'},
  'search-by-image': {value: 'on', payload: []},
  'cross-vertical-basket': {value: 'test'},
  loyalty: {value: 'test'},
  'loyalty-hub-banner': {value: 'a'},
  coffee_station_map_flow: {value: 'control'},
  'checkout-upsale': {value: 'a'},
  'cart-suggestion': {value: 'a'},
};

export const flagsIn = recordsOf('flags', () => structuredClone(FLAGS));
