import {assistant} from './arabic/assistant';
import {assistantCommands} from './arabic/assistantCommands';
import {assistantDock} from './arabic/assistantDock';
import {assistantShop} from './arabic/assistantShop';
import {assistantTravel} from './arabic/assistantTravel';
import {assistantVoice} from './arabic/assistantVoice';
import {baskets} from './arabic/baskets';
import {boats} from './arabic/boats';
import {cart} from './arabic/cart';
import {challenge} from './arabic/challenge';
import {checkout} from './arabic/checkout';
import {checkoutSections} from './arabic/checkoutSections';
import {coffeeStamps} from './arabic/coffeeStamps';
import {deals} from './arabic/deals';
import {errandCheckout} from './arabic/errandCheckout';
import {errands} from './arabic/errands';
import {events} from './arabic/events';
import {flightPay} from './arabic/flightPay';
import {flightSearch} from './arabic/flightSearch';
import {flightTravellers} from './arabic/flightTravellers';
import {home} from './arabic/home';
import {homeSections} from './arabic/homeSections';
import {hotelBookings} from './arabic/hotelBookings';
import {hotelRooms} from './arabic/hotelRooms';
import {hotelSearch} from './arabic/hotelSearch';
import {kit} from './arabic/kit';
import {laundry} from './arabic/laundry';
import {location} from './arabic/location';
import {marketplace} from './arabic/marketplace';
import {menu} from './arabic/menu';
import {orderList} from './arabic/orderList';
import {partner} from './arabic/partner';
import {payment} from './arabic/payment';
import {pearlHub} from './arabic/pearlHub';
import {pearlRewards} from './arabic/pearlRewards';
import {pearlsJoin} from './arabic/pearlsJoin';
import {platform} from './arabic/platform';
import {pro} from './arabic/pro';
import {product} from './arabic/product';
import {rideBooking} from './arabic/rideBooking';
import {rideCards} from './arabic/rideCards';
import {rideMap} from './arabic/rideMap';
import {ridePayment} from './arabic/ridePayment';
import {rideTrip} from './arabic/rideTrip';
import {search} from './arabic/search';
import {shoppingList} from './arabic/shoppingList';
import {startup} from './arabic/startup';
import {stories} from './arabic/stories';
import {supportChat} from './arabic/supportChat';
import {takeawayMap} from './arabic/takeawayMap';
import {tamween} from './arabic/tamween';
import {tracking} from './arabic/tracking';
import {treasure} from './arabic/treasure';
import {vendorHeader} from './arabic/vendorHeader';
import {wallet} from './arabic/wallet';

/** One file for each feature. A key stands in one of them only: `texts.test.ts` sees to that. */
export const ARABIC_BY_FEATURE: Record<string, string>[] = [
  // Add a feature's file here.
  assistantCommands,
  assistantDock,
  assistantShop,
  assistantTravel,
  assistantVoice,
  assistant,
  baskets,
  cart,
  challenge,
  checkout,
  checkoutSections,
  coffeeStamps,
  deals,
  errandCheckout,
  homeSections,
  errands,
  flightTravellers,
  home,
  boats,
  events,
  hotelRooms,
  flightPay,
  flightSearch,
  hotelSearch,
  hotelBookings,
  kit,
  laundry,
  location,
  marketplace,
  menu,
  orderList,
  partner,
  payment,
  pearlHub,
  pearlRewards,
  pearlsJoin,
  platform,
  pro,
  product,
  rideBooking,
  rideCards,
  rideMap,
  ridePayment,
  rideTrip,
  search,
  shoppingList,
  startup,
  stories,
  supportChat,
  takeawayMap,
  tracking,
  treasure,
  vendorHeader,
  tamween,
  wallet,
];

export const ar = Object.fromEntries(ARABIC_BY_FEATURE.flatMap(Object.entries<string>));
