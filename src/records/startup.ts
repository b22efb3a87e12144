import type {PlatformType} from '@/constants/enumerations';

import type {AddressSchema} from './address';
import type {Empty, VendorRef} from './common';
import type {Customer} from './customer';

/**
 * What the back end decides about one run of the app. Configuration, bootstrap and profile pack
 * each bring a part; the later one wins field by field.
 */
export type StartUp = StartUpSwitches &
  StartUpLimits &
  StartUpPictures & {
    language_pack_version: number;
    /** The first one is the country that the app runs in. */
    country: Country[];
    currency: string;
    selectedCurrency: string;
    /** The currency as customers read it. */
    crncy_qtn: string;
    language_direction: 'ltr' | 'rtl';

    country_mobile_code: string;
    mobile_number: string;
    count_of_mobile_digit: number;
    customer_zone: string;
    userData: Customer;
    addressSchema: AddressSchema;
    addressDefulatChooseRadiusKM: number;

    platforms: {id: PlatformType; platform_name_english: string; isToggleEnabled: boolean}[];
    multiorder_verticals: PlatformType[];
    cross_vertical_baskets_support: PlatformType[];
    product_search_verticals: PlatformType[];
    products_suggestion_config: SuggestionConfig;
    shopping_list_config: ShoppingListConfig;

    splachscreen: StartUpAdvert[];
    onBoarding: {
      delay: number;
      images: Record<'page1' | 'page2' | 'page3' | 'page4' | 'page5', string>;
      favoriteBrands: {id: number; vendorIcon: string; vendorName: string}[];
    };
    /** By list: what it shows without entries. */
    empty_placeholders: Record<string, Empty>;
    outofzone_popup: {
      image: string;
      title: string;
      message: string;
      continueButtonLabel: string;
      goBackButtonLabel: string;
    };
    campaign_cart: {
      draw_limit: number;
      draw_label: string;
      zero_draw_lable: string;
      for_label: string;
      entries_label: string;
    };
    /** "###" stands for the amount. */
    cart_progress: {description: string; description_completed: string};
    newCardConfig: {cardTypes: CardType[]; default: CardType};

    app_verion: string;
    force_update: boolean;
    ios_link: string;
    android_link: string;
    customer_care: string;
    /** The address of a payment's result page contains this part. */
    payment_url_part: string;
    share_the_app_message: string;
    support_chat_ws_url: string;
    support_chat_whatsapp_number: string;
    movaro_ai_secret_joke_text: string;
    /** HTML: the terms of pick and drop, and of buy and deliver. */
    service_tnc_html_pd: string;
    service_tnc_html_bd: string;
  };

type StartUpSwitches = Record<
  | 'hotels_enabled'
  | 'flights_enabled'
  | 'hospitality_enabled'
  | 'movaro_ai_enabled'
  | 'movaro_ai_md_enabled'
  | 'movaro_ai_cart_progress_enabled'
  | 'movaro_ai_secret_joke_enabled'
  | 'isGoEnabled'
  | 'check_firebase_orders'
  | 'is_loyalty_program_enabled'
  | 'wallet_code_enabled'
  | 'enable_wallet_deposit'
  | 'enable_order_review'
  | 'enable_email_verify_profile'
  | 'isFeedbackActive'
  | 'showTreasureOnTop'
  | 'showDynamicPopup'
  | 'gamification_referral_enabled'
  | 'is_referral_enabled'
  | 'country_restriction'
  | 'audio_reveal_challange'
  | 'multiorder_enabled'
  | 'support_chat_enabled'
  | 'support_chat_enabled_in_settings'
  | 'support_chat_enabled_in_hotels'
  | 'support_chat_enabled_in_hotels_guest'
  | 'support_call_disabled_in_settings'
  | 'support_chat_ws_enabled'
  | 'support_chat_ws_fallback_enabled',
  boolean
>;

type StartUpLimits = {
  /** Kilometres. */
  max_distance: number;
  /** Metres that a ride's point may lie from its pick-up point. */
  confirm_location_distance: number;
  /** Seconds. */
  resend_otp_timer: number;
  bannerBetweenTime: number;
  oldTippValue: number;
  loyalty_conversion_rate: number;
  cross_vertical_baskets_max: number;
  /** Megabytes. */
  support_chat_file_size_limit: number;
  support_chat_video_size_limit: number;
};

type StartUpPictures = {
  /** Goes before the paths of product pictures. */
  image_url: string;
  wb: string | null;
  wbUrl: string | null;
  images: {landing_platforms_more: string};
  hotel_landing_images: string[];
  boat_landing_header_img: string;
  rider_rating_image: string;
  background_image: {
    watermarklogo: string;
    watermarking: string;
    watermarkLogoColorCode: string;
    hotel_comfirmation_bg: string;
  };
  stamps_config: {
    image_assets: Record<
      | 'inactive_stamps'
      | 'free_stamps'
      | 'active_stamps'
      | 'stamps_icon'
      | 'free_drink_icon'
      | 'vendor_stamps_icon'
      | 'custom_sticker_cup',
      string
    >;
  };
  inactive_stamps: {stamps_icon: string; free_drink: string};
  treasure_images: {locked_box: string; get_a_gift_EN: string; get_a_gift_AR: string};
  pro_colors: Record<'main' | 'dark' | 'light' | 'lighter', string> & {
    gradient: [string, string, ...string[]];
  };
  prime_bg_color: string[];
};

/** A full page that the app shows while it starts. */
export type StartUpAdvert = VendorRef & {
  banner_english: string;
  logo?: string;
  product_id?: number;
};

export type Country = {
  code: number;
  english_name: string;
  flagImg: string;
  currency_en: string;
  /** A shipping market: its addresses have no point on the map. */
  GCC: boolean;
};

export type CardType = {
  id: string;
  name: string;
  prefixes: string[];
  icon: string;
  numDigits: number;
  numCVV: number;
  saveCard: boolean;
};

type SuggestionConfig = {
  enabled: PlatformType[];
  commentsEnabled: PlatformType[];
  contain_image: PlatformType[];
  always_call_api: PlatformType[];
  columns: number;
  stackLimit: number;
};

type ShoppingListConfig = {
  enabled: boolean;
  platforms: '*' | PlatformType[];
  enabled_save_list: boolean;
  enabled_in_platform: boolean;
  methods: Record<'type' | 'photo' | 'voice' | 'reorder', boolean>;
  empty_state_image: {en: string; ar: string};
};

/** The texts of both languages; a few keys hold a list. */
export type TextTable = {
  keys: Record<'en' | 'ar', Record<string, string | string[]>>;
  version: number;
};

/** A pack that only the holder of the token can open. */
export type SealedPack = {v: 'v1'; epoch: number; enc: string};
