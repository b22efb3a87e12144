import type {PlatformType} from '@/constants/enumerations';

/** A yes or no that the back end writes as a number. */
export type Flag = 0 | 1;

/** The body of a failed request. */
export type Refusal = {
  message_en: string;
  message_ar: string;
  message: string;
  errorCode?: string;
  status: number;
};

/** Opaque to the app: it sends the record back as it came. */
export type Params = Record<string, unknown>;

export type LatLng = {lat: number; lng: number};
export type Point = {latitude: number; longitude: number};

/** What one vendor or product page needs to be opened with. */
export type VendorRef = {
  vendor_id: number;
  platform_id: PlatformType;
  DesignType: 1 | 2;
  infinite_scroll_disabled: boolean;
  vendor_has_filters: boolean;
  /** 2 opens the vendor's landing page. */
  enable_info: number;
  treasureId?: number;
  category_id?: number;
  vendor_params?: Params;
  menu_params?: Params & {stamps_vendor?: Flag};
  zone_id: number;
  zone_name: string;
  location_name: string;
  location: string;
  cluster: string;
};

export type Tag = {
  text: string;
  bg_color?: string;
  text_color?: string;
  /** Such as "pro_discount", "treasure", "stamps" or "discount"; events have their own. */
  type?: string;
  icon?: string;
  design?: 'badge';
  title?: string;
};

export type Badge = {label: string; bgColor?: string; textColor?: string; borderColor?: string};
export type Card = {title: string; description: string; image?: string};
export type Question = {
  title: string;
  description: string;
  confirmText: string;
  cancelText: string;
};
/** `content` is HTML. */
export type Terms = {title: string; content: string};
export type Fact = {label: string; value: string};

/** What a list shows when it has no entries. */
export type Empty = {
  image: string;
  title: string;
  message: string;
  show_primary_btn: boolean;
  primary_btn_text: string;
  show_secondary_btn: boolean;
  secondary_btn_text: string;
};

export type InfoSheet = {
  headerImage: string;
  title: string;
  description: string;
  button: {text: string; navigationPlatformID: PlatformType};
};

/** What a banner, tile, button or notice opens. */
export type Target = Partial<VendorRef> & {
  /**
   * 1 buy and deliver, 2 pick and drop, 3 unlimited, 4 hotels, 5 home cleaning, 6 boats,
   * 7 membership, 8 ration card, 9 events, 10 rides, 13 hospitality, 14 flights, 17 pearls,
   * 18 WhatsApp, 19 challenge.
   */
  service_type?: number;
  service_status?: Flag;
  navigateTo?: string;
  filter_id?: number;
  story_id?: string;
  program_id?: number;
  has_already_joined?: boolean;
  type?: 13;
  info?: InfoSheet;
  image?: string;
  banner_id?: number;
  item_id?: number;
  banner_name?: string;
};
