import type {Badge, Fact, Flag, Params, Tag, VendorRef} from './common';
import type {Product} from './product';

type Named = {id: number; name: string; image: string};

export type Vendor = VendorRef & {
  id: number;
  name_english: string;
  name: string;
  vendor_name: string;
  name_ar: string;
  vendor_name_ar: string;
  vendor_logo: string;
  restaurant_icon: string;
  logo: string;
  vendor_image: string;
  /** The cover. */
  image: string;
  vendor_banner: string;
  /** The line of cuisines below the name. */
  slogan_tag_english: string;
  description: string;
  open: Flag;
  /** Minutes; "0" when the vendor is not busy. */
  busy_by_min: string;
  favourite: Flag;
  tags: Tag[];
  badge?: Badge;
  is_promoted?: Flag;
  discount_percentage?: number;
  discount_en?: string;
  rate: number;
  rating: number;
  eta: number;
  averageDeliveryTime: number;
  time_unit: string;
  averageDeliveryTimeUnit: string;
  eta_label: string;
  duration_label: string;
  delivery_time_min: number;
  delivery_time_max: number;
  /** Kilometres from the delivery point. */
  distance: number;
  distance_label: string;
  distance_text: string;
  vendor_lat: number;
  vendor_lng: number;
  latitude: number;
  longitude: number;
  branch_name: string;
  has_branches: Flag;
  num_branches: number;
  has_takeaway: Flag;
  has_stamps: Flag;
  is_pro_vendor: boolean;
  pro_data?: VendorPro;
  multi_basket: Flag;
  use_stock_system: Flag;
  num_of_cols?: 1 | 2 | 3;
  is_brand?: boolean;
  hide_slogan_tag?: boolean;
  horizontal_design?: Flag;
  hide_name?: boolean;
  hide_eta?: boolean;
  cuisines: Named[];
  chefs?: Named[];
  products?: Product[];
};

/** What membership gives at one vendor. */
export type VendorPro = {
  is_pro_vendor: boolean;
  text: string;
  action: string;
  btn_text: string;
  bg_color: string;
  text_color: string;
  min_order_value: number;
};

export type VendorDetails = Vendor & {
  banner: string;
  hide_page_header: boolean;
  shareVendorMessage: string;
  share_vendor_message: string;
  isMovaroCharity: boolean;
  isTreasureVendor: boolean;
  cuisine_details: Params;
  delivery_charge: number;
  free_delivery_above: number;
  minimum_order: number;
  have_gift_feature: boolean;
  is_open: boolean;
  is_busy: boolean;
  is_takeaway: boolean;
  opening_hours: Fact[];
};
