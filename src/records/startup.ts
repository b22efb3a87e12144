import {addressSchema} from './address';
import {empty, shownText, vendorRef} from './common';
import {customer} from './customer';
import {
  boolean,
  colour,
  converted,
  either,
  id,
  list,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  scalar,
  table,
  text,
  wholeList,
} from './shape';

/** A switch that only `true` itself turns on. */
const onlyTrue = converted(scalar, value => value === true);

/** Each is a `PlatformType`. */
const verticals = list(number);

export const country = record({
  code: needed(id),
  english_name: shownText,
  flagImg: text,
  currency_en: text,
  /** A shipping market: its addresses have no point on the map. */
  GCC: orElse(boolean, false),
  count_of_mobile_digit: number,
});
export type Country = Read<typeof country>;

const cardType = record({
  id: shownText,
  name: shownText,
  prefixes: orElse(list(text), []),
  icon: text,
  numDigits: orElse(number, 16),
  numCVV: orElse(number, 3),
  saveCard: boolean,
});
export type CardType = Read<typeof cardType>;

/** A full page that the app shows while it starts. */
export const startUpAdvert = record({
  ...vendorRef.fields,
  banner_english: needed(text),
  logo: text,
  product_id: number,
});
export type StartUpAdvert = Read<typeof startUpAdvert>;

const switches = {
  hotels_enabled: onlyTrue,
  flights_enabled: onlyTrue,
  hospitality_enabled: onlyTrue,
  enable_email_verify_profile: onlyTrue,
  movaro_ai_enabled: onlyTrue,
  movaro_ai_md_enabled: boolean,
  /** Signed scripts in the assistant's answers may run. */
  movaro_ai_scripts_enabled: onlyTrue,
  movaro_ai_cart_progress_enabled: boolean,
  movaro_ai_secret_joke_enabled: boolean,
  isGoEnabled: boolean,
  is_go_book_for_other: boolean,
  check_firebase_orders: boolean,
  is_loyalty_program_enabled: boolean,
  wallet_code_enabled: boolean,
  enable_wallet_deposit: boolean,
  enable_order_review: boolean,
  isFeedbackActive: boolean,
  showTreasureOnTop: boolean,
  showDynamicPopup: boolean,
  gamification_referral_enabled: boolean,
  is_referral_enabled: boolean,
  country_restriction: boolean,
  audio_reveal_challange: boolean,
  multiorder_enabled: boolean,
  support_chat_enabled: boolean,
  support_chat_enabled_in_settings: boolean,
  support_chat_enabled_in_hotels: boolean,
  support_chat_enabled_in_hotels_guest: boolean,
  support_call_disabled_in_settings: boolean,
  support_chat_ws_enabled: boolean,
  support_chat_ws_fallback_enabled: boolean,
};

const limits = {
  /** Kilometres. */
  max_distance: number,
  addressDefulatChooseRadiusKM: number,
  /** Metres that a ride's point may lie from its pick-up point. */
  confirm_location_distance: number,
  /** Seconds. */
  resend_otp_timer: number,
  bannerBetweenTime: number,
  count_of_mobile_digit: number,
  /** The tip that starts no animation. */
  oldTippValue: number,
  /** Money for one pearl. */
  loyalty_conversion_rate: number,
  cross_vertical_baskets_max: number,
  /** Megabytes. */
  support_chat_file_size_limit: number,
  support_chat_video_size_limit: number,
};

const gradient = converted(list(colour), colours =>
  colours.length > 1 ? (colours as [string, string, ...string[]]) : undefined,
);

const stampPictures = record({
  inactive_stamps: text,
  free_stamps: text,
  active_stamps: text,
  stamps_icon: text,
  free_drink_icon: text,
  vendor_stamps_icon: text,
  custom_sticker_cup: text,
});
export type StampPictures = Read<typeof stampPictures>;

const pictures = {
  /** Goes before the paths of product pictures. */
  image_url: text,
  wb: text,
  wbUrl: text,
  images: record({landing_platforms_more: text}),
  hotel_landing_images: list(text),
  boat_landing_header_img: text,
  rider_rating_image: text,
  background_image: record({
    watermarklogo: text,
    watermarking: text,
    watermarkLogoColorCode: colour,
    hotel_comfirmation_bg: text,
  }),
  stamps_config: record({image_assets: stampPictures}),
  inactive_stamps: record({stamps_icon: text, free_drink: text}),
  treasure_images: record({locked_box: text, get_a_gift_EN: text, get_a_gift_AR: text}),
  pro_colors: record({main: colour, dark: colour, light: colour, lighter: colour, gradient}),
  prime_bg_color: list(colour),
};

const suggestionConfig = record({
  enabled: orElse(verticals, []),
  commentsEnabled: orElse(verticals, []),
  contain_image: orElse(verticals, []),
  always_call_api: orElse(verticals, []),
  columns: number,
  stackLimit: number,
});

const shoppingListConfig = record({
  enabled: boolean,
  platforms: either(oneOf('*'), verticals),
  enabled_save_list: boolean,
  enabled_in_platform: boolean,
  methods: record({type: boolean, photo: boolean, voice: boolean, reorder: boolean}),
  empty_state_image: record({en: text, ar: text}),
});

const brand = record({id: needed(id), vendorIcon: text, vendorName: shownText});

/** The welcome pages of the first start. */
export const onBoarding = record({
  /** Seconds until they show. */
  delay: number,
  images: record({page1: text, page2: text, page3: text, page4: text, page5: text}),
  favoriteBrands: orElse(list(brand), []),
});
export type OnBoarding = Read<typeof onBoarding>;

export const platform = record({
  /** A `PlatformType`. */
  id: needed(number),
  platform_name_english: shownText,
  isToggleEnabled: boolean,
});
export type Platform = Read<typeof platform>;

/**
 * What the back end decides about one run of the app. Configuration, bootstrap and profile pack each
 * bring a part, and the later one wins field by field: so no field here may have an `orElse`.
 */
export const startUp = record({
  ...switches,
  ...limits,
  ...pictures,
  language_pack_version: number,
  /** The first one is the country that the app runs in. */
  country: list(country),
  currency: text,
  selectedCurrency: text,
  /** The currency as customers read it. */
  crncy_qtn: text,
  language_direction: oneOf('ltr', 'rtl'),

  country_mobile_code: text,
  mobile_number: text,
  customer_zone: text,
  userData: customer,
  addressSchema,

  platforms: list(platform),
  // Baskets of a vertical that neither names are deleted.
  multiorder_verticals: wholeList(number),
  cross_vertical_baskets_support: wholeList(number),
  product_search_verticals: verticals,
  products_suggestion_config: suggestionConfig,
  shopping_list_config: shoppingListConfig,

  splachscreen: list(startUpAdvert),
  onBoarding,
  /** By list: what it shows without entries. */
  empty_placeholders: table(empty),
  outofzone_popup: record({
    image: text,
    title: shownText,
    message: shownText,
    continueButtonLabel: shownText,
    goBackButtonLabel: shownText,
  }),
  /** Absent while no draw runs. */
  campaign_cart: record({
    draw_limit: number,
    draw_label: text,
    zero_draw_lable: text,
    for_label: text,
    entries_label: text,
  }),
  /** "###" stands for the amount. */
  cart_progress: record({description: text, description_completed: text}),
  newCardConfig: record({cardTypes: orElse(list(cardType), []), default: cardType}),

  app_verion: text,
  force_update: boolean,
  ios_link: text,
  android_link: text,
  customer_care: text,
  /** The address of a payment's result page contains this part. */
  payment_url_part: text,
  share_the_app_message: text,
  support_chat_ws_url: text,
  /** A whole link, despite its name. */
  support_chat_whatsapp_number: text,
  movaro_ai_secret_joke_text: text,
  /** HTML: the terms of pick and drop, and of buy and deliver. */
  service_tnc_html_pd: text,
  service_tnc_html_bd: text,
});
export type StartUp = Read<typeof startUp>;

/** A few keys hold a list, and some are switches. */
const textOrSwitch = either(
  text,
  list(text),
  converted(boolean, isSet => (isSet ? '1' : undefined)),
);
const textsOfLanguage = orElse(table(textOrSwitch), {});
export const languageKeys = record({en: textsOfLanguage, ar: textsOfLanguage});

export const textTable = record({keys: needed(languageKeys), version: number});
export type TextTable = Read<typeof textTable>;

/** A pack that only the holder of the token can open. */
export const sealedPack = record({v: needed(oneOf('v1')), epoch: scalar, enc: needed(text)});
export type SealedPack = Read<typeof sealedPack>;
