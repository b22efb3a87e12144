import {latitude, longitude, pauseMs, shownText} from './common';
import {paymentOptions, payReply, savedCard} from './payment';
import {
  boolean,
  colour,
  converted,
  id,
  list,
  money,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  scalar,
  text,
  truthy,
} from './shape';

/** One place of a ride, as the app's screens pass it on. */
export type RideAddress = {
  /** Two letters. */
  country: string;
  title: string;
  /** The longer line; may be empty. */
  description: string;
  type: 'City';
  /** A flag, as an emoji. */
  icon?: string;
  lat: number;
  long: number;
  latitudeDelta?: number;
  longitudeDelta?: number;
  /** It is where the customer stands, not a place of their choice. */
  currentLocation?: true;
};

/** Where the customer stands. */
export type RideCurrentLocation = {
  title: string;
  description: string;
  type: 'City';
  country: string;
  latitude: number;
  longitude: number;
  currentLocation: true;
};

export const savedRideLocation = record({
  id: needed(id),
  label_type: orElse(oneOf('home', 'work', 'other'), 'other'),
  custom_name: shownText,
  address_text: shownText,
  coords: needed(record({latitude: needed(number), longitude: needed(number)})),
});
export type SavedRideLocation = Read<typeof savedRideLocation>;

export const rideQuote = record({
  id,
  vehicleType: shownText,
  /** Others are shown, but cannot be chosen. */
  enabled: orElse(boolean, false),
  /** Minutes until such a car could be there. */
  eta: number,
  imageUrl: text,
  vehicleName: shownText,
  vehicleNameAr: shownText,
  capacity: number,
  displayFare: scalar,
  /** Before a discount. */
  totalFare: scalar,
  currency: shownText,
});
export type RideQuote = Read<typeof rideQuote>;

export const pickupPoint = record({id, lat: needed(latitude), lon: needed(longitude)});
export type PickupPoint = Read<typeof pickupPoint>;

export const discountLabel = record({text, bg_color: colour, text_color: colour});
export type DiscountLabel = Read<typeof discountLabel>;

export const rideEstimate = record({
  estimates: needed(list(rideQuote)),
  discount_label: discountLabel,
  fare: record({id}),
  pickupPoints: orElse(list(pickupPoint), []),
});

/** What a priced ride may be paid with. Its saved cards are one plain list. */
export const rideBookingOptions = record({
  ...paymentOptions.fields,
  fare: needed(record({id: needed(id)})),
  trip: needed(record({id: needed(id)})),
  total_amount: needed(money),
  cards: orElse(list(savedCard), []),
  coupon: truthy,
  /** Codes are taken unless the answer says no. */
  isOnPromoCode: orElse(boolean, true),
  popup_message: text,
  coupon_suggestions: orElse(list(record({code: needed(text), message: shownText})), []),
});
export type RideBookingOptions = Read<typeof rideBookingOptions>;

export const rideBookReply = record({
  ...payReply.fields,
  trip: record({id}),
  first_purchase_rides: orElse(boolean, false),
});

/** A contact that has just been added may lack its id, and be spelled in the other way. */
export const rideContact = converted(
  record({id, display_name: text, displayName: text, phone_e164: text, phoneE164: text}),
  contact => ({
    id: contact.id,
    display_name: contact.display_name || contact.displayName || '',
    phone_e164: contact.phoneE164 || contact.phone_e164 || '',
  }),
);
export type RideContact = Read<typeof rideContact>;

export const rideContacts = record({
  contacts: orElse(list(rideContact), []),
  infoModal: record({
    title: shownText,
    bannerUrl: text,
    descriptions: orElse(list(record({icon: text, title: shownText, desc: shownText})), []),
  }),
});

/** `type` is "referral", "invitees" or "voucher", and says which of the other fields count. */
const referralStep = record({
  type: shownText,
  title: shownText,
  subtitle: shownText,
  referralCode: shownText,
  shareMessage: shownText,
  validity: shownText,
});
export type ReferralStep = Read<typeof referralStep>;

/** Bringing friends to the rides. */
export const rideReferralInfo = record({
  headerImage: text,
  /** The terms themselves, as markup. */
  termsAndConditions: record({web_view_content: shownText, title: text}),
  steps: orElse(list(referralStep), []),
});
export type RideReferralInfo = Read<typeof rideReferralInfo>;

const rideBanner = record({image: needed(text), navigate_to: text});
export type RideBanner = Read<typeof rideBanner>;

/** A class of vehicles, as the landing page tells of it. */
const rideVehicle = record({
  vehicleName: shownText,
  vehicleType: text,
  description: shownText,
  image: text,
});
export type RideVehicle = Read<typeof rideVehicle>;

export const rideConfig = record({
  find_nearby: record({
    is_enabled: orElse(boolean, false),
    /** Milliseconds between two questions, and after how many answers with cars it is enough. */
    interval: pauseMs,
    calls_limit: number,
  }),
  banners: orElse(list(rideBanner), []),
  vehicles: orElse(list(rideVehicle), []),
});
export type RideConfig = Read<typeof rideConfig>;

const uiRow = record({iconUrl: text, key: shownText, value: shownText});
const uiRows = record({title: text, items: orElse(list(uiRow), [])});
export type UiRow = Read<typeof uiRow>;

const stop = record({lat: number, lng: number, address: shownText});

const tipAmount = record({
  amount: money,
  displayAmount: shownText,
  /** The customer types the amount. */
  inputRequired: orElse(boolean, false),
  placeHolder: text,
});
export type TipAmount = Read<typeof tipAmount>;

const cancellationReason = record({
  id: needed(id),
  reason_text: shownText,
  image_url: text,
});
export type CancellationReason = Read<typeof cancellationReason>;

const ratingTag = record({
  id: needed(id),
  starRating: needed(number),
  displayLabel: shownText,
});
export type RatingTag = Read<typeof ratingTag>;

/** The trip document. What the back end leaves out is not shown. */
export const trip = record({
  page: record({title: text, subTitle: text}),
  trip: needed(
    record({
      /** Empty when the document does not say it. */
      id: orElse(id, ''),
      /** A `TripStatus`. */
      status: needed(text),
      ui: record({title: text, subtitle: text}),
      summary: uiRows,
    }),
  ),
  driver: record({
    id: text,
    name: text,
    displayName: text,
    imageUrl: text,
    rating: number,
    ui: record({title: text}),
    /** A text: a number would lose its plus and its leading zeros. */
    phone: record({number: text, isEnabled: boolean}),
    pickUpNotes: record({isEnabled: boolean, title: text}),
  }),
  vehicle: record({displayModel: text, plate: text, color: text, imageUrl: text}),
  ride: record({
    pickUp: stop,
    dropOff: stop,
    ui: record({title: text, pickupLocation: text, dropoffLocation: text}),
  }),
  /** An encoded line with six decimals. */
  map: record({polyLine: text, pickupIconUrl: text, dropoffIconUrl: text}),
  payment: record({ui: uiRows, isCancelable: boolean, cancelText: text}),
  cancellationReasons: orElse(list(cancellationReason), []),
  cancelReason: record({title: text, reasonText: text}),
  dueAmount: record({
    value: shownText,
    ui: record({title: text, subTitle: text, description: text}),
  }),
  driverNotFound: record({ui: record({img: text, title: text, subTitle: text})}),
  help: record({isEnabled: boolean, ui: record({title: text})}),
  ratingStars: record({isEnabled: boolean, displayRating: number}),
  ratingTags: record({ui: record({title: text}), tags: orElse(list(ratingTag), [])}),
  rebook: record({isEnabled: boolean, title: text}),
  tipToDriver: record({
    isEnabled: boolean,
    ui: record({title: text, subTitle: text, iconUrl: text}),
    suggestedAmounts: orElse(list(tipAmount), []),
    payment: record({...paymentOptions.fields, cards: orElse(list(savedCard), [])}),
  }),
  trackingUrl: text,
});
export type Trip = Read<typeof trip>;

export const cancelCheck = record({
  canCancel: orElse(boolean, false),
  /** Absent: unknown, and never shown as free. */
  cancellationFee: money,
  ui: record({title: text, warning: text, message: text}),
});
export type CancelCheck = Read<typeof cancelCheck>;
