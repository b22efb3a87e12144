import {configureStore, type Reducer, type StateFromReducersMapObject} from '@reduxjs/toolkit';
import {persistStore} from 'redux-persist';

import {connectStore} from '@/services/storeAccess';

import {appReducer} from './app/appSlice';
import {authReducer} from './auth/authSlice';
import {signOut} from './auth/signOut';
import {cartMiddleware} from './cart/cartMiddleware';
import {cartReducer} from './cart/cartSlice';
import {commonReducer} from './common/commonSlice';
import {countryReducer} from './country/countrySlice';
import {homeReducer} from './home/homeSlice';
import {clearInteraction, interactionsReducer} from './interactions/interactionsSlice';
import {lateAnswers} from './lateAnswers';
import {filterReducer} from './listing/filterSlice';
import {modalReducer} from './modal/modalSlice';
import {aiAttributionMiddleware} from './movaroAI/attribution';
import {movaroAIReducer} from './movaroAI/movaroAISlice';
import {multiCartReducer} from './multiCart/multiCartSlice';
import {ordersReducer} from './orders/ordersSlice';
import {partitionsWith} from './partitions';
import {followOtherTabs, persisted} from './persistence';
import {platformReducer} from './platform/platformSlice';
import {reactions} from './reactions';
import {productSearchReducer} from './search/productSearchSlice';
import {servicesReducer} from './services/servicesSlice';
import {splashReducer} from './splash/splashSlice';
import {streamingReducer} from './streaming/streamingSlice';
import {treasureReducer} from './treasure/treasureSlice';
import {vendorProductlistReducer} from './vendor/vendorProductlistSlice';

/** What survives a restart, and what the start and home need. All others join with `joinStore`. */
const FROM_THE_START = {
  app: persisted('app', appReducer),
  auth: persisted('auth', authReducer),
  splash: persisted('splash', splashReducer),
  services: persisted('services', servicesReducer),
  country: persisted('country', countryReducer),
  common: commonReducer,
  modal: modalReducer,
  interactions: interactionsReducer,
  home: homeReducer,
  platform: platformReducer,
  filter: filterReducer,
  cart: persisted('cart', cartReducer),
  multiCart: persisted('multiCart', multiCartReducer),
  orders: ordersReducer,
  movaroAI: movaroAIReducer,
  streaming: streamingReducer,
  treasure: treasureReducer,
  productSearch: persisted('productSearch', productSearchReducer),
  vendorProductlist: persisted('vendorProductlist', vendorProductlistReducer),
};

export type RootState = StateFromReducersMapObject<typeof FROM_THE_START>;

export const rootReducer = partitionsWith(FROM_THE_START) as Reducer<RootState>;

/** The app has one store; tests make their own. */
export function createAppStore() {
  const store = configureStore({
    reducer: rootReducer,
    // Actions and state may carry functions, such as the buttons of an alert.
    middleware: getDefault =>
      getDefault({immutableCheck: false, serializableCheck: false}).concat(
        aiAttributionMiddleware,
        lateAnswers,
        cartMiddleware,
        reactions,
      ),
  });
  connectStore({
    store,
    signOut,
    clearInteractions: () => store.dispatch(clearInteraction()),
  });
  const persistedStore = persistStore(store, null, () => followOtherTabs(store));
  return {store, persistedStore};
}

export type AppStore = ReturnType<typeof createAppStore>['store'];
export type AppDispatch = AppStore['dispatch'];
/** Steps that read and change the store, for a screen to dispatch. */
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

const created = createAppStore();
export const {persistedStore} = created;
export default created.store;
