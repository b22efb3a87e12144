import type {Reducer} from '@reduxjs/toolkit';
import {createMigrate, type MigrationManifest, persistReducer} from 'redux-persist';

import {secretStorage} from '@/device/secretStorage';
import {storage} from '@/device/storage';

import type {AppState} from './app/appSlice';
import type {AuthState} from './auth/authSlice';
import type {CartState} from './cart/cartSlice';
import type {CountryState} from './country/countrySlice';
import type {MultiCartState} from './multiCart/multiCartSlice';

type Partitions = {
  auth: AuthState;
  app: AppState;
  country: CountryState;
  cart: CartState;
  multiCart: MultiCartState;
};

type Kept<State> = {
  /** Raised with every change of the stored shape, together with a migration. */
  version: number;
  /** By version: what turns the stored record of the version before into this one. */
  migrations?: MigrationManifest;
  /** Nothing listed keeps the whole partition. */
  fields?: (keyof State)[];
  isSecret?: true;
};

/**
 * All that survives a restart. Open sheets, notices and what a request can bring again stay out, and
 * so do contacts, passengers and tickets.
 */
const KEPT: {[Name in keyof Partitions]: Kept<Partitions[Name]>} = {
  auth: {version: 1, fields: ['token', 'userData', 'isLogin'], isSecret: true},
  // The language follows the layout, which the phone keeps.
  app: {version: 1, fields: ['country', 'deliveryDetails']},
  country: {version: 1},
  cart: {version: 1, fields: ['ProductList']},
  multiCart: {version: 2, fields: ['baskets', 'is_multi_ordering_enabled']},
};

/** Lets a partition survive a restart, as the list above says. */
export function persisted<Name extends keyof Partitions>(
  name: Name,
  reducer: Reducer<Partitions[Name]>,
) {
  const {version, migrations = {}, fields, isSecret}: Kept<Partitions[Name]> = KEPT[name];
  return persistReducer(
    {
      key: name,
      storage: isSecret ? secretStorage : storage,
      version,
      migrate: createMigrate(migrations),
      whitelist: fields as string[] | undefined,
      // A slow phone must not start with an empty partition.
      timeout: 0,
    },
    reducer,
  );
}
