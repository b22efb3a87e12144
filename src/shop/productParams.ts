import type {Product} from '@/records/product';
import type {Choices, CustomSticker, ProductMedium} from '@/records/productDetails';
import type {Vendor} from '@/records/vendor';

/** What the page is opened with: a product of a list, or a cart line with its choices. */
export type ProductItem = Partial<Product & Choices> & {
  productImageList?: ProductMedium[];
  imageBanner?: string;
  has_custom_sticker?: boolean;
  quantity?: number;
  comments?: string;
  custom_sticker?: CustomSticker;
  is_redeemed_by_stamps?: boolean;
};

/** As much as the opener knows of the vendor. */
export type ProductVendor = Partial<Vendor>;

export type ProductVariables = {
  /** Of a cart line: its position among its vendor's lines. The page reads nothing else here. */
  RowIndex?: number;
  Quantity?: number;
  VendorDetailsFromProductList?: ProductVendor;
  product_id?: number;
  vendor_id?: number;
  /** The vendor's name. */
  name_english?: string;
  zone_name?: string;
  cpc_id?: number | string | null;
};

export type RedeemSelection = Choices & {item: ProductItem};

export type ProductDetailsParams = {
  item: ProductItem;
  vendor?: ProductVendor;
  variables?: ProductVariables;
  /** The page edits the line `item` in place of adding one. */
  isFromCart?: boolean;
  /** The greeting sheet opens by itself. */
  fromCustomSticker?: boolean;
  freeItemFromCart?: boolean;
  cartType?: 'tamween';
  isCharityItem?: boolean;
  /** The free-drink chooser takes the choice, and no cart is touched. */
  onRedeemSelection?: (selection: RedeemSelection) => void;
  /** So many were asked for: the page begins with them, and with the comment and the sticker of `item`. */
  wantedUnits?: number;
  /** How many more pages in a row may show suggestions. */
  stackLimit?: number;
};
