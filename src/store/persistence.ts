import {createAction, type Reducer, type UnknownAction} from '@reduxjs/toolkit';
import {
  createMigrate,
  getStoredState,
  type MigrationManifest,
  type PersistedState,
  persistReducer,
} from 'redux-persist';

import {watchOtherTabs} from '@/device/otherTabs';
import {restartApp} from '@/device/restart';
import {secretStorage} from '@/device/secretStorage';
import {storage} from '@/device/storage';

import type {AppState} from './app/appSlice';
import type {AuthState} from './auth/authSlice';
import {takeOverOrder} from './cart/cartSlice';
import type {CartState} from './cart/cartState';
import {
  CART_PERSIST_VERSION,
  CART_PERSIST_WHITELIST,
  cartMigrations,
  restoreCart,
} from './cart/storedCart';
import type {CountryState} from './country/countrySlice';
import {takeOverBaskets} from './multiCart/multiCartSlice';
import type {MultiCartState} from './multiCart/multiCartState';
import {
  MULTI_CART_PERSIST_VERSION,
  MULTI_CART_PERSIST_WHITELIST,
  multiCartMigrations,
  restoreMultiCart,
  salvageMultiCart,
} from './multiCart/storedBaskets';
import type {ProductSearchState} from './search/productSearchSlice';
import type {ServicesState} from './services/servicesSlice';
import type {SplashState} from './splash/splashSlice';
import {
  restoreTakeawayMarks,
  takeOverMarks,
  type VendorProductlistState,
} from './vendor/vendorProductlistSlice';

type Partitions = {
  auth: AuthState;
  app: AppState;
  country: CountryState;
  splash: SplashState;
  services: ServicesState;
  cart: CartState;
  multiCart: MultiCartState;
  productSearch: ProductSearchState;
  vendorProductlist: VendorProductlistState;
};

type Stored = Record<string, unknown>;

type Kept<State> = {
  /** Raised with every change of the stored shape, together with a migration. */
  version: number;
  /** By version: what turns the stored record of the version before into this one. */
  migrations?: Record<number, (stored: Stored) => Stored>;
  /** Makes the partition from the stored record, after the migrations. Without it the fields come back as they are. */
  restore?: (stored: Stored) => State;
  /** What can be saved of a record that is not JSON. It goes through all migrations. */
  salvage?: (damaged: string) => Stored;
  /** Nothing listed keeps the whole partition. */
  fields?: (keyof State)[];
  isSecret?: true;
  /** For the carts: lays over the partition what another tab of the browser has stored of it. */
  takeOver?: (restored: State) => UnknownAction;
};

/**
 * All that survives a restart. Open sheets, notices and what a request can bring again stay out, and
 * so do contacts, passengers and tickets.
 */
const KEPT: {[Name in keyof Partitions]: Kept<Partitions[Name]>} = {
  auth: {version: 1, fields: ['token', 'userData', 'isLogin'], isSecret: true},
  // The language follows the layout, which the phone keeps. The push token goes to the back end with
  // the start-up request, which may leave before the phone has told it anew.
  app: {version: 1, fields: ['country', 'deliveryDetails', 'fcmToken']},
  country: {version: 1},
  // For a start whose configuration does not come.
  splash: {
    version: 1,
    fields: [
      'multiorderEnabled',
      'multiorderVerticals',
      'CrossVerticalBasketsSupport',
      'CrossVerticalBasketsMax',
      // The choice of the welcome pages waits for the first sign-in.
      'favoriteBrands',
    ],
  },
  // A guest may look around for days before registering.
  services: {version: 1, fields: ['invitedBy']},
  cart: {
    version: CART_PERSIST_VERSION,
    fields: CART_PERSIST_WHITELIST,
    migrations: cartMigrations,
    restore: restoreCart,
    takeOver: takeOverOrder,
  },
  multiCart: {
    version: MULTI_CART_PERSIST_VERSION,
    fields: MULTI_CART_PERSIST_WHITELIST,
    migrations: multiCartMigrations,
    restore: restoreMultiCart,
    salvage: salvageMultiCart,
    takeOver: ({baskets}) => takeOverBaskets(baskets),
  },
  // Those of the app-wide search have a record of their own: `search/recentSearches.ts`.
  productSearch: {version: 1, fields: ['SearchRecentListByPlatform']},
  // Most baskets follow their vendor's mark: without it a pick-up would come back as a delivery.
  vendorProductlist: {
    version: 1,
    fields: ['vendorTakeaway'],
    restore: restoreTakeawayMarks,
    takeOver: ({vendorTakeaway}) => takeOverMarks(vendorTakeaway),
  },
};

function restorerOf<State>({migrations = {}, restore}: Kept<State>) {
  const migrate = createMigrate(migrations as unknown as MigrationManifest);
  return async (stored: PersistedState, version: number) => {
    const migrated = await migrate(stored, version);
    return (migrated && restore ? restore(migrated) : migrated) as PersistedState;
  };
}

/** Carries a change that another tab has stored already. */
const takenOver = createAction<UnknownAction>('otherTab/takenOver');

/**
 * A step that the store takes by itself after an action. After another tab's change it is not stored
 * either: the rest of that change may not be here yet, and would be undone.
 */
export const causedBy = (action: unknown, step: UnknownAction) =>
  takenOver.match(action) ? takenOver(step) : step;

/** Lets a partition survive a restart, as the list above says. */
export function persisted<Name extends keyof Partitions>(
  name: Name,
  reducer: Reducer<Partitions[Name]>,
) {
  const kept: Kept<Partitions[Name]> = KEPT[name];
  const {version, salvage, fields, isSecret} = kept;
  const storing = persistReducer<Partitions[Name], UnknownAction>(
    {
      key: name,
      storage: isSecret ? secretStorage : storage,
      version,
      getStoredState:
        salvage &&
        (config =>
          getStoredState(config).catch(async () =>
            salvage((await storage.getItem(`persist:${name}`)) ?? ''),
          ) as Promise<PersistedState>),
      migrate: restorerOf(kept),
      whitelist: fields as string[] | undefined,
      // A slow phone must not start with an empty partition.
      timeout: 0,
    },
    reducer,
  );
  return ((state, action) => {
    if (!state || !takenOver.match(action)) {
      return storing(state, action);
    }
    // Storing it once more could undo what the other tab has changed since.
    const {_persist, ...before} = state;
    const after = reducer(before as unknown as Partitions[Name], action.payload);
    return (after as unknown) === before ? state : {...after, _persist};
  }) satisfies typeof storing;
}

async function readChange<Name extends keyof Partitions>(name: Name) {
  const kept: Kept<Partitions[Name]> = KEPT[name];
  if (!kept.takeOver) {
    return undefined;
  }
  const stored = (await getStoredState({key: name, storage})) as PersistedState;
  const restored = await restorerOf(kept)(stored, kept.version);
  return restored && kept.takeOver(restored as unknown as Partitions[Name]);
}

/**
 * When another tab has signed out, or somebody else in, this one starts anew with whom it finds. It
 * would go on showing the former customer, and with its next change store them again.
 */
async function followSession(token: AuthState['token']) {
  const stored = await getStoredState({key: 'auth', storage: secretStorage}).catch(() => undefined);
  if (stored && ((stored as Partial<AuthState>).token ?? null) !== token) {
    await restartApp();
  }
}

type Tab = {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => {auth: AuthState};
};

/**
 * Lets the customer and the carts of a browser's tabs be one: the tab that stores last would undo the
 * others' changes.
 */
export function followOtherTabs({dispatch, getState}: Tab) {
  const names = Object.keys(KEPT) as (keyof Partitions)[];
  const takeOver = async (name: keyof Partitions) => {
    // A damaged record changes nothing.
    const change = await readChange(name).catch(() => undefined);
    if (change) {
      dispatch(takenOver(change));
    }
  };
  watchOtherTabs(record => {
    if (record === 'persist:auth') {
      void followSession(getState().auth.token);
    }
    const name = names.find(one => record === `persist:${one}`);
    if (name) {
      void takeOver(name);
    }
  });
}
