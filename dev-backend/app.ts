import {type Context, Hono, type Next} from 'hono';
import {cors} from 'hono/cors';

import {cardOf, SIGN_IN} from '@dev-backend/tamween/cards';
import {tamweenRoutes} from '@dev-backend/tamween/routes';

import type {Params} from '@/records/common';

import {readRequest, type TownEnv} from './asked';
import {agentRoutes, callRoutes} from './assistant/call/routes';
import {assistantRoutes} from './assistant/sessions';
import {boatRoutes} from './boats/trips';
import {challengeRoutes} from './challenge/routes';
import {basketRoutes, goBasketRoutes} from './checkout/basketRoutes';
import {checkoutRoutes} from './checkout/routes';
import {sectionRoutes} from './checkout/sectionRoutes';
import {parcelRoutes} from './errands/parcels';
import {placingRoutes} from './errands/placing';
import {purchaseRoutes} from './errands/purchases';
import {errandTrackingRoutes} from './errands/tracking';
import {eventBookingRoutes} from './events/booking';
import {eventDetailRoutes} from './events/details';
import {eventDiscoveryRoutes} from './events/discovery';
import {eventOrderRoutes, eventPdfRoutes} from './events/orders';
import {eventReservationRoutes} from './events/reservation';
import {applyFaults, NoAnswer} from './faults';
import {flightBookingRoutes} from './flights/booking';
import {flightPictureRoutes} from './flights/pictures';
import {flightSearchRoutes} from './flights/searchRoutes';
import {flightTicketRoutes} from './flights/tickets';
import {flightCheckRoutes} from './flights/verify';
import {dealRoutes} from './home/deals';
import {reorderRoutes} from './home/reorder';
import {homeRoutes} from './home/routes';
import {hotelBookingRoutes} from './hotels/booking';
import {hotelFavouriteRoutes} from './hotels/favourites';
import {hotelRoomRoutes} from './hotels/rooms';
import {hotelSearchRoutes} from './hotels/search';
import {laundryRoutes} from './laundry/routes';
import {listingRoutes} from './listing/routes';
import {graphQlRoutes} from './live/graphQl';
import {marketplaceRoutes} from './marketplace/routes';
import {alternativeRoutes} from './orders/alternatives';
import {orderListRoutes} from './orders/orderList';
import {ratingRoutes} from './orders/ratings';
import {markerRoutes} from './orders/tracking/markers';
import {trackingRoutes} from './orders/tracking/routes';
import {payPageRoutes} from './payments/pageRoutes';
import {vaultRoutes} from './payments/vault';
import {creditOrders} from './pearls/account';
import {codePictureRoutes} from './pearls/codePicture';
import {pearlHistoryRoutes} from './pearls/historyRoutes';
import {pearlJoinRoutes} from './pearls/joinRoutes';
import {redemptionRoutes} from './pearls/redemptionRoutes';
import {pearlRoutes} from './pearls/routes';
import {pearlStoreRoutes} from './pearls/storeRoutes';
import {inviteRoutes} from './perks/inviteRoutes';
import {partnerRoutes} from './perks/partnerRoutes';
import {voucherRoutes} from './perks/voucherRoutes';
import {proRoutes} from './pro/routes';
import {refuse} from './refuse';
import {logRequest} from './requestLog';
import {addressRoutes} from './routes/addresses';
import {cartRoutes} from './routes/cart';
import {chefRoutes} from './routes/chefs';
import {configRoutes} from './routes/configs';
import {favouriteRoutes} from './routes/favourites';
import {flagPictureRoutes} from './routes/flagPictures';
import {mapRoutes} from './routes/maps';
import {menuRoutes} from './routes/menus';
import {nearbyRoutes} from './routes/nearby';
import {outsideRoutes} from './routes/outside';
import {pictureRoutes} from './routes/pictures';
import {placeRoutes} from './routes/places';
import {productRoutes} from './routes/products';
import {profileRoutes} from './routes/profile';
import {reelRoutes} from './routes/reels';
import {shippingAddressRoutes} from './routes/shippingAddresses';
import {signInRoutes} from './routes/signIn';
import {siteRoutes} from './routes/site';
import {startupRoutes} from './routes/startup';
import {staticRoutes} from './routes/static';
import {storyRoutes} from './routes/stories';
import {treasureRoutes} from './routes/treasure';
import {vendorDetailRoutes} from './routes/vendorDetails';
import {vendorLandingRoutes} from './routes/vendorLanding';
import {vendorReviewRoutes} from './routes/vendorReviews';
import {worldRoutes} from './routes/world';
import {searchRoutes} from './search/routes';
import {shoppingListRoutes} from './shoppingLists/routes';
import {stampRoutes} from './stamps/routes';
import {supportChatRoutes, supportFileRoutes} from './supportChat/routes';
import {rideBookingRoutes} from './trips/bookingRoutes';
import {carRoutes} from './trips/cars';
import {tripHistoryRoutes} from './trips/history';
import {ridePlaceRoutes} from './trips/places';
import {tripRoutes} from './trips/tripRoutes';
import {bookCredits} from './wallet/credits';
import {walletRoutes} from './wallet/routes';
import {getWorld} from './world';

/** One line for each area of the customer API; later features add theirs. */
const CUSTOMER_API = [
  // Add an area's routes here.
  addressRoutes,
  basketRoutes,
  boatRoutes,
  checkoutRoutes,
  sectionRoutes,
  cartRoutes,
  challengeRoutes,
  chefRoutes,
  configRoutes,
  dealRoutes,
  parcelRoutes,
  purchaseRoutes,
  errandTrackingRoutes,
  placingRoutes,
  eventDiscoveryRoutes,
  eventDetailRoutes,
  eventReservationRoutes,
  eventBookingRoutes,
  eventOrderRoutes,
  favouriteRoutes,
  flightSearchRoutes,
  flightCheckRoutes,
  flightBookingRoutes,
  homeRoutes,
  // Fixed paths before those that begin with a hotel's id.
  hotelFavouriteRoutes,
  hotelRoomRoutes,
  hotelBookingRoutes,
  hotelSearchRoutes,
  reorderRoutes,
  orderListRoutes,
  trackingRoutes,
  alternativeRoutes,
  ratingRoutes,
  listingRoutes,
  marketplaceRoutes,
  menuRoutes,
  nearbyRoutes,
  pearlJoinRoutes,
  pearlRoutes,
  pearlHistoryRoutes,
  pearlStoreRoutes,
  redemptionRoutes,
  inviteRoutes,
  partnerRoutes,
  voucherRoutes,
  placeRoutes,
  productRoutes,
  profileRoutes,
  proRoutes,
  reelRoutes,
  searchRoutes,
  shoppingListRoutes,
  shippingAddressRoutes,
  signInRoutes,
  startupRoutes,
  stampRoutes,
  storyRoutes,
  tamweenRoutes,
  treasureRoutes,
  vendorDetailRoutes,
  vendorLandingRoutes,
  vendorReviewRoutes,
  walletRoutes,
];
const RIDES_API = [
  // Its fixed paths before those that begin with a trip's id.
  tripHistoryRoutes,
  tripRoutes,
  rideBookingRoutes,
  ridePlaceRoutes,
  carRoutes,
  goBasketRoutes,
];

async function enterWorld(context: Context<TownEnv>, next: Next) {
  context.set('world', getWorld(context.req.param('world') ?? 'default'));
  const body = /json/.test(context.req.header('Content-Type') ?? '')
    ? await context.req.json<Params>().catch(() => ({}))
    : {};
  context.set('fields', {...context.req.query(), ...body});
  await next();
}

async function knowCustomer(context: Context<TownEnv>, next: Next) {
  const asked = readRequest(context);
  if (!asked) {
    return refuse(context, 401, ['Please sign in again.', 'يرجى تسجيل الدخول مجدداً.']);
  }
  creditOrders(asked);
  bookCredits(asked);
  context.set('asked', asked);
  return next();
}

/** Refuses whatever is asked with a ration card whose login has ended. */
async function knowCard(context: Context<TownEnv>, next: Next) {
  const asked = context.get('asked');
  const isOver = asked.rationToken && !cardOf(asked);
  return isOver ? refuse(context, 403, SIGN_IN, 'session_expired') : next();
}

function serveApi(areas: Hono<TownEnv>[]) {
  const api = new Hono<TownEnv>({strict: false});
  api.use(logRequest, applyFaults, knowCustomer, knowCard);
  for (const routes of areas) {
    api.route('/', routes);
  }
  return api.all('*', context => {
    const {path} = context.req;
    return refuse(context, 404, [`The local back end does not know ${path}`, 'المسار غير معروف']);
  });
}

export const devBackend = new Hono<TownEnv>({strict: false});
devBackend.use(cors());
devBackend.use('/w/:world/*', enterWorld);
devBackend.route('/w/:world/api', serveApi(CUSTOMER_API));
devBackend.route('/w/:world/go', serveApi(RIDES_API));
devBackend.route('/w/:world/support/api', serveApi([supportChatRoutes]));
devBackend.route('/w/:world/assistant/api', serveApi([assistantRoutes]));
// Before the other routes of the voice: its bearer is no customer's.
devBackend.route('/w/:world/agent/realtime/call', callRoutes);
devBackend.route('/w/:world/agent', serveApi([agentRoutes]));
devBackend.route('/w/:world/support/files', supportFileRoutes);
devBackend.route('/w/:world/live', graphQlRoutes);
devBackend.route('/w/:world/static', staticRoutes);
devBackend.route('/w/:world/country-flags', flagPictureRoutes);
devBackend.route('/w/:world/maps', mapRoutes);
devBackend.route('/w/:world/outside', outsideRoutes);
devBackend.route('/w/:world/vault', vaultRoutes);
devBackend.route('/w/:world/pay', payPageRoutes);
devBackend.route('/w/:world/site', siteRoutes);
devBackend.route('/w/:world/tickets', eventPdfRoutes);
devBackend.route('/w/:world/tickets', flightTicketRoutes);
devBackend.route('/w/:world/laundry', laundryRoutes);
devBackend.route('/w/:world', worldRoutes);
devBackend.route('/pictures/codes', codePictureRoutes);
devBackend.route('/pictures/airlines', flightPictureRoutes);
devBackend.route('/pictures/markers', markerRoutes);
devBackend.route('/pictures', pictureRoutes);
devBackend.onError((error, context) => {
  if (error instanceof NoAnswer) {
    throw error;
  }
  console.error(error);
  return context.json({message: error.message}, 500);
});
