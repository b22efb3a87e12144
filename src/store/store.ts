import {combineReducers, configureStore} from '@reduxjs/toolkit';
import {persistStore} from 'redux-persist';

import {connectStore} from '@/services/storeAccess';

import {addressesReducer} from './addresses/addressesSlice';
import {appReducer} from './app/appSlice';
import {authReducer, resetAuthStateAction} from './auth/authSlice';
import {cartReducer} from './cart/cartSlice';
import {commonReducer} from './common/commonSlice';
import {countryReducer} from './country/countrySlice';
import {favouritesReducer} from './favourites/favouritesSlice';
import {homeReducer} from './home/homeSlice';
import {hotelBookingReducer} from './hotelBooking/hotelBookingSlice';
import {clearInteraction, interactionsReducer} from './interactions/interactionsSlice';
import {
  filterReducer,
  groceryPlatformFilterReducer,
  marketPlatformFilterReducer,
} from './listing/listingSlices';
import {lateAnswers} from './lateAnswers';
import {modalReducer} from './modal/modalSlice';
import {movaroAIReducer} from './movaroAI/movaroAISlice';
import {multiCartReducer} from './multiCart/multiCartSlice';
import {ordersReducer} from './orders/ordersSlice';
import {persisted} from './persistence';
import {platformReducer} from './platform/platformSlice';
import {profileReducer} from './profile/profileSlice';
import {reactions} from './reactions';
import {servicesReducer} from './services/servicesSlice';
import {splashReducer} from './splash/splashSlice';
import {streamingReducer} from './streaming/streamingSlice';
import {treasureReducer} from './treasure/treasureSlice';

export const rootReducer = combineReducers({
  app: persisted('app', appReducer),
  auth: persisted('auth', authReducer),
  splash: splashReducer,
  services: servicesReducer,
  country: persisted('country', countryReducer),
  addresses: addressesReducer,
  profile: profileReducer,
  favourites: favouritesReducer,
  common: commonReducer,
  modal: modalReducer,
  interactions: interactionsReducer,
  home: homeReducer,
  platform: platformReducer,
  filter: filterReducer,
  groceryPlatformFilter: groceryPlatformFilterReducer,
  marketPlatformFilter: marketPlatformFilterReducer,
  cart: persisted('cart', cartReducer),
  multiCart: persisted('multiCart', multiCartReducer),
  orders: ordersReducer,
  hotelBooking: hotelBookingReducer,
  movaroAI: movaroAIReducer,
  streaming: streamingReducer,
  treasure: treasureReducer,
});

/** The app has one store; tests make their own. */
export function createAppStore() {
  const store = configureStore({
    reducer: rootReducer,
    // Actions and state may carry functions, such as the buttons of an alert.
    middleware: getDefault =>
      getDefault({immutableCheck: false, serializableCheck: false}).concat(lateAnswers, reactions),
  });
  connectStore({
    store,
    resetAuth: () => store.dispatch(resetAuthStateAction()),
    clearInteractions: () => store.dispatch(clearInteraction()),
  });
  const persistedStore = persistStore(store);
  return {store, persistedStore};
}

export type RootState = ReturnType<typeof rootReducer>;
export type AppStore = ReturnType<typeof createAppStore>['store'];
export type AppDispatch = AppStore['dispatch'];

const created = createAppStore();
export const {persistedStore} = created;
export default created.store;
