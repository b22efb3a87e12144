import type {Asked} from '@dev-backend/asked';
import {RIYALS_PER_PEARL} from '@dev-backend/pearls/tiers';
import {termsOfErrands} from '@dev-backend/site/errandTerms';
import {textTable} from '@dev-backend/texts/textTable';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {PlatformType} from '@/constants/enumerations';
import type {Sent} from '@/records/shape';
import type {startUp} from '@/records/startup';

import {markets} from './countries';
import {emptyPlaceholders} from './emptyPlaceholders';
import {PLAIN_CUP} from './greetings';
import {money} from './money';
import {onBoarding} from './onBoarding';
import {picture} from './pictures';
import {PLATFORMS} from './platforms';

const {RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, STARS, PRIME, COFFEE} = PlatformType;

const SWITCHES = {
  hotels_enabled: true,
  flights_enabled: true,
  hospitality_enabled: true,
  movaro_ai_enabled: true,
  movaro_ai_md_enabled: true,
  movaro_ai_cart_progress_enabled: true,
  movaro_ai_secret_joke_enabled: true,
  isGoEnabled: true,
  is_go_book_for_other: true,
  check_firebase_orders: true,
  is_loyalty_program_enabled: true,
  wallet_code_enabled: 1,
  enable_wallet_deposit: true,
  enable_order_review: true,
  enable_email_verify_profile: true,
  isFeedbackActive: true,
  showTreasureOnTop: true,
  showDynamicPopup: true,
  gamification_referral_enabled: true,
  is_referral_enabled: true,
  country_restriction: true,
  audio_reveal_challange: true,
  multiorder_enabled: true,
  support_chat_enabled: true,
  support_chat_enabled_in_settings: true,
  support_chat_enabled_in_hotels: true,
  support_chat_enabled_in_hotels_guest: true,
  support_call_disabled_in_settings: null,
  support_chat_ws_enabled: true,
  support_chat_ws_fallback_enabled: true,
} as const;

const LIMITS = {
  max_distance: 10,
  confirm_location_distance: 200,
  resend_otp_timer: '60',
  bannerBetweenTime: 4,
  oldTippValue: 0,
  loyalty_conversion_rate: String(RIYALS_PER_PEARL),
  cross_vertical_baskets_max: 20,
  support_chat_file_size_limit: 5,
  support_chat_video_size_limit: 20,
  addressDefulatChooseRadiusKM: 2,
  count_of_mobile_digit: 8,
};

const CARD_TYPES = [
  {id: '001', name: 'Visa', prefixes: ['4'], numDigits: 16, numCVV: 3},
  {
    id: '002',
    name: 'Mastercard',
    prefixes: ['51', '52', '53', '54', '55'],
    numDigits: 16,
    numCVV: 3,
  },
  {id: '003', name: 'American Express', prefixes: ['34', '37'], numDigits: 15, numCVV: 4},
  {id: '004', name: 'Debit', prefixes: ['6088'], numDigits: 16, numCVV: 3},
];
const UNKNOWN_CARD = {
  id: 'default',
  name: 'Default',
  prefixes: [],
  numDigits: 16,
  numCVV: 3,
  saveCard: true,
};

/** The latest version in the stores. A higher one brings the update sheet. */
const releaseIn = recordsOf('release', () => ({app_verion: '1.0.0', force_update: false}));

/** What anybody may know: the public configuration. */
export function configuration(asked: Asked): Sent<typeof startUp> {
  const {origin, language, world, market} = asked;
  const countries = markets(origin);
  const here = countries.find(({code}) => code === market) ?? countries[0];
  const currency = here?.currency_en ?? 'QAR';
  const draw = (emoji: string) => picture(origin, 'icon', emoji);
  const worldAddress = `${origin}/w/${world.name}`;
  const aboutUs = `${worldAddress}/site/${say(['en', 'ar'], asked)}/about-us`;
  return {
    ...SWITCHES,
    ...LIMITS,
    language_pack_version: textTable.version,
    language_direction: language ? 'rtl' : 'ltr',
    // The app takes the first one for the country that it runs in.
    country: [...countries].sort((one, other) => Number(other === here) - Number(one === here)),
    currency,
    selectedCurrency: currency,
    crncy_qtn: currency,
    platforms: PLATFORMS.map(({id, name}) => ({
      id,
      platform_name_english: say(name, asked),
      isToggleEnabled: true,
    })),
    multiorder_verticals: [RESTAURANT, FLOWERS, PHARMACY, STARS],
    cross_vertical_baskets_support: [MARKET, GROCERY, COFFEE],
    product_search_verticals: [RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, STARS],
    products_suggestion_config: {
      enabled: [RESTAURANT, FLOWERS, STARS, PRIME],
      commentsEnabled: [RESTAURANT, STARS, PRIME],
      contain_image: [RESTAURANT, FLOWERS, STARS, PRIME],
      always_call_api: [],
      columns: 3,
      stackLimit: 3,
    },
    shopping_list_config: {
      enabled: true,
      platforms: [PlatformType.GROCERY],
      enabled_save_list: true,
      enabled_in_platform: true,
      methods: {type: true, photo: true, voice: false, reorder: true},
      empty_state_image: {en: draw('📝'), ar: draw('📝')},
    },

    image_url: `${origin}/pictures/`,
    images: {landing_platforms_more: draw('🛍️')},
    hotel_landing_images: ['🏨 🌴 🧳', '🏖️ 🌊 🐚', '🏙️ ✨ 🛎️'].map(motif =>
      picture(origin, 'cover', motif),
    ),
    boat_landing_header_img: picture(origin, 'cover', '⛵ 🌊 🐬'),
    rider_rating_image: draw('🛵'),
    background_image: {
      watermarklogo: `${origin}/pictures/watermark.png`,
      watermarking: `${origin}/pictures/watermark.png`,
      watermarkLogoColorCode: '#f2f5fa',
      hotel_comfirmation_bg: picture(origin, 'cover', '🏨 🎉 🧳'),
    },
    empty_placeholders: emptyPlaceholders(asked, draw),
    stamps_config: {
      image_assets: {
        inactive_stamps: picture(origin, 'stamp', 'e9e4f0'),
        // The earned slot, and the free drink.
        free_stamps: picture(origin, 'stamp', 'c9a2f5'),
        active_stamps: picture(origin, 'stamp', 'dcc2fb'),
        stamps_icon: draw('☕'),
        free_drink_icon: draw('🥤'),
        vendor_stamps_icon: draw('☕'),
        custom_sticker_cup: PLAIN_CUP,
      },
    },
    inactive_stamps: {
      stamps_icon: draw('☕'),
      free_drink: say(['Free drink', 'مشروب مجاني'], asked),
    },
    treasure_images: {
      locked_box: draw('🎁'),
      get_a_gift_EN: null,
      get_a_gift_AR: null,
    },
    pro_colors: {
      main: '#7C1CDA',
      dark: '#2A0069',
      light: '#F2BEFF',
      lighter: '#FDF7FF',
      gradient: ['#F2BEFF', '#fff'],
    },
    prime_bg_color: ['#2C133A', '#0F0714', '#0F0714'],
    outofzone_popup: {
      image: draw('🗺️'),
      title: say(['A little too far', 'بعيد قليلاً'], asked),
      message: say(
        [
          'This shop does not deliver to your address yet. You can still look around.',
          'لا يوصل هذا المتجر إلى عنوانك بعد، لكن يمكنك تصفح ما لديه.',
        ],
        asked,
      ),
      continueButtonLabel: say(['Look around', 'تصفح المتجر'], asked),
      goBackButtonLabel: say(['Go back', 'رجوع'], asked),
    },
    campaign_cart: {
      draw_limit: 50,
      draw_label: say(['in the draw', 'في السحب'], asked),
      zero_draw_lable: say(
        [`Spend ${money(asked, 50)} to enter the draw`, `أنفق ${money(asked, 50)} لدخول السحب`],
        asked,
      ),
      for_label: say(['for ticket', 'للتذكرة'], asked),
      entries_label: say(['in the draw', 'في السحب'], asked),
    },
    cart_progress: {
      description: say(
        [
          `Add ${money(asked, '###')} more for free delivery`,
          `أضف ${money(asked, '###')} للتوصيل المجاني`,
        ],
        asked,
      ),
      description_completed: say(['You have free delivery', 'حصلت على توصيل مجاني'], asked),
    },

    newCardConfig: {
      cardTypes: CARD_TYPES.map(type => ({...type, icon: draw('💳'), saveCard: true})),
      default: {...UNKNOWN_CARD, icon: draw('💳')},
    },
    onBoarding: onBoarding(asked),

    ...releaseIn(world),
    ios_link: aboutUs,
    android_link: aboutUs,
    customer_care: '+97455000000',
    payment_url_part: `${worldAddress}/pay`,
    share_the_app_message: say(
      [`Everything in town, in one app: ${aboutUs}`, `كل ما في المدينة في تطبيق واحد: ${aboutUs}`],
      asked,
    ),
    support_chat_ws_url: `${worldAddress.replace(/^http/, 'ws')}/support/socket`,
    support_chat_whatsapp_number: `${SERVICE_HOSTS.whatsApp}97455000001`,
    service_tnc_html_pd: termsOfErrands(language),
    service_tnc_html_bd: termsOfErrands(language),
    movaro_ai_secret_joke_text: say(
      [
        'Why did the falafel blush? It saw the salad dressing.',
        'لماذا احمر وجه الطماطم؟ لأنها رأت السلطة بلا صلصة.',
      ],
      asked,
    ),
  };
}
