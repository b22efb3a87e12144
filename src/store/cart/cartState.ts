import type {CartProduct} from '@/records/cart';
import type {Flag, Params} from '@/records/common';
import type {Product} from '@/records/product';
import type {PayLaterWidget} from '@/records/productDetails';
import type {VendorDetails} from '@/records/vendor';
import type {VendorSection} from '@/records/vendorLanding';
import type {BottomDetails, PromoLabel, VendorStampCard} from '@/records/vendorPage';

/** The checkout sends it with the order as it is, so it keeps the back end's second names. */
export type CharityLine = CartProduct & {Quantity: number; Product: Params};

export type CharityCart = {
  Products: CharityLine[];
  VendorDetails?: {vendor_id: number};
  vendor_id?: number;
  vendor_name?: string;
  vendor_logo?: string;
  have_gift_feature?: boolean | number;
  designType?: number;
  category_id?: number | null;
  platform_id?: number | null;
  is_odz?: boolean;
  lastCartTotalValue?: number;
  cartTotalValue?: number;
};

export type ProxySource = {basket_id: string; vendor_id: number; platform_id: number};

export type ProductPanel = {item?: Product; variables?: Params; isActive: boolean};

export type CartState = {
  items: CartProduct[];
  cartComments: string;
  /** The vendor whose order is collected; null is delivery. */
  takeaway_id: number | null;
  vehicleNumber: string;
  reorder_vendor_id: number;
  ai_assistant_used: boolean;
  productSuggestions: Product[];
  upSaleProducts: Product[];
  /** The customer browses vendors outside the delivery zone. */
  is_odz: boolean;
  /** The order is being checked; nothing else may happen meanwhile. */
  isLoading: boolean;
  /** The reply with which the basket hub went to checkout. */
  orderVerificationData: Params | null;
  charity: CharityCart;

  /** `items` and `cartComments` are a copy of a basket: see `basketProxy.ts`. */
  isMultiCartProxy: boolean;
  multiCartProxySource: ProxySource | null;
  /** The checkout was opened from the copy and has not returned to the cart screen. */
  proxyCheckoutInProgress: boolean;
  /** No screen has taken the copy yet. None will, if the customer leaves while the cart's code loads. */
  _isProxyUnseen: boolean;
  _ownCartBeforeProxy: {items: CartProduct[]; cartComments: string} | null;
  _vendorDetailsBeforeProxy: Partial<VendorDetails> | null;
  _takeawayIdBeforeProxy: number | null;
  _takeawayProxyActive: boolean;

  /** Of the vendor asked for last, who need not be the one of `items` or of the page in front. */
  vendorDetails: Partial<VendorDetails>;
  /** Whose `promoLabels`, `pay_later_widget`, `stamps` and `bottomDetails` these are. */
  pageVendorId?: number;
  promoLabels: PromoLabel[];
  pay_later_widget?: PayLaterWidget;
  stamps?: VendorStampCard;
  bottomDetails: BottomDetails;
  /** The last that a details reply carried. */
  menuParams?: {vendorId: number; params: Params & {stamps_vendor?: Flag}};
  sectionsVendorId?: number;
  sections: VendorSection[];
  /** Who was asked for last; a slower reply about another vendor is dropped. */
  _askedDetailsOf?: number;
  _askedSectionsOf?: number;
  landingPrefetchVendorId?: number;
  isVendorDetailsPageActive: boolean;
  detailsPanel: ProductPanel;
  bottomPanel: ProductPanel;
};

export const initialState: CartState = {
  items: [],
  cartComments: '',
  takeaway_id: null,
  vehicleNumber: '',
  reorder_vendor_id: 0,
  ai_assistant_used: false,
  productSuggestions: [],
  upSaleProducts: [],
  is_odz: false,
  isLoading: false,
  orderVerificationData: null,
  charity: {Products: []},

  isMultiCartProxy: false,
  multiCartProxySource: null,
  proxyCheckoutInProgress: false,
  _isProxyUnseen: false,
  _ownCartBeforeProxy: null,
  _vendorDetailsBeforeProxy: null,
  _takeawayIdBeforeProxy: null,
  _takeawayProxyActive: false,

  vendorDetails: {},
  promoLabels: [],
  bottomDetails: {},
  sections: [],
  isVendorDetailsPageActive: false,
  detailsPanel: {isActive: false},
  bottomPanel: {isActive: false},
};
