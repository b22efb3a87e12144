import {createHash} from 'node:crypto';

import type {Words} from '@dev-backend/words';

import type {TextTable} from '@/records/startup';

import {accountTexts} from './accountTexts';
import {assistantCommandTexts} from './assistantCommandTexts';
import {assistantDockTexts} from './assistantDockTexts';
import {assistantShopTexts} from './assistantShopTexts';
import {assistantTexts} from './assistantTexts';
import {assistantVoiceTexts} from './assistantVoiceTexts';
import {basketTexts} from './basketTexts';
import {boatTexts} from './boatTexts';
import {cartTexts} from './cartTexts';
import {challengeTexts} from './challengeTexts';
import {checkoutSectionTexts} from './checkoutSectionTexts';
import {checkoutTexts} from './checkoutTexts';
import {coffeeStampTexts} from './coffeeStampTexts';
import {errandTexts} from './errandTexts';
import {errandTrackTexts} from './errandTrackTexts';
import {eventOrderTexts} from './eventOrderTexts';
import {eventTexts} from './eventTexts';
import {flightPayTexts} from './flightPayTexts';
import {flightSearchTexts} from './flightSearchTexts';
import {flightTravellerTexts} from './flightTravellerTexts';
import {homeRowTexts} from './homeRowTexts';
import {homeTexts} from './homeTexts';
import {hotelBookingTexts} from './hotelBookingTexts';
import {hotelRoomTexts} from './hotelRoomTexts';
import {hotelSearchTexts} from './hotelSearchTexts';
import {listingTexts} from './listingTexts';
import {locationTexts} from './locationTexts';
import {menuTexts} from './menuTexts';
import {orderListTexts} from './orderListTexts';
import {paymentTexts} from './paymentTexts';
import {pearlHubTexts} from './pearlHubTexts';
import {pearlRewardTexts} from './pearlRewardTexts';
import {pearlsJoinTexts} from './pearlsJoinTexts';
import {perkTexts} from './perkTexts';
import {primeTexts} from './primeTexts';
import {productTexts} from './productTexts';
import {proTexts} from './proTexts';
import {rideBookingTexts} from './rideBookingTexts';
import {rideCardTexts} from './rideCardTexts';
import {rideMapTexts} from './rideMapTexts';
import {ridePaymentTexts} from './ridePaymentTexts';
import {rideTripTexts} from './rideTripTexts';
import {searchTexts} from './searchTexts';
import {shoppingListTexts} from './shoppingListTexts';
import {startTexts} from './startTexts';
import {supportChatTexts} from './supportChatTexts';
import {tamweenTexts} from './tamweenTexts';
import {trackingTexts} from './trackingTexts';
import {vendorHeaderTexts} from './vendorHeaderTexts';
import {walletTexts} from './walletTexts';

/** English and Arabic of one key; a few hold a list. */
export type Texts = Record<string, Words | [string[], string[]]>;

/** One file for each feature. A key stands in one of them only: `i18n/texts.test.ts` sees to that. */
export const TEXTS_BY_FEATURE: Texts[] = [
  // Add a feature's file here.
  accountTexts,
  assistantCommandTexts,
  assistantDockTexts,
  assistantShopTexts,
  assistantTexts,
  assistantVoiceTexts,
  basketTexts,
  cartTexts,
  challengeTexts,
  checkoutSectionTexts,
  checkoutTexts,
  errandTexts,
  errandTrackTexts,
  flightTravellerTexts,
  homeRowTexts,
  homeTexts,
  boatTexts,
  eventOrderTexts,
  eventTexts,
  flightPayTexts,
  flightSearchTexts,
  hotelSearchTexts,
  hotelRoomTexts,
  hotelBookingTexts,
  listingTexts,
  locationTexts,
  menuTexts,
  orderListTexts,
  paymentTexts,
  pearlHubTexts,
  pearlRewardTexts,
  pearlsJoinTexts,
  perkTexts,
  primeTexts,
  productTexts,
  proTexts,
  rideBookingTexts,
  rideCardTexts,
  rideMapTexts,
  ridePaymentTexts,
  rideTripTexts,
  searchTexts,
  shoppingListTexts,
  startTexts,
  supportChatTexts,
  tamweenTexts,
  trackingTexts,
  coffeeStampTexts,
  vendorHeaderTexts,
  walletTexts,
];

const inLanguage = (language: 0 | 1) =>
  Object.fromEntries(
    TEXTS_BY_FEATURE.flatMap(texts => Object.entries(texts)).map(([key, words]) => [
      key,
      words[language],
    ]),
  );

const keys = {en: inLanguage(0), ar: inLanguage(1)};

export const textTable: TextTable = {
  keys,
  // Phones keep the table until the version changes, so it follows from the texts.
  version: createHash('sha1').update(JSON.stringify(keys)).digest().readUIntBE(0, 4),
};
