type Id = number | string;

/** A request from outside the app's own screens. A writer replaces the whole record. */
export type NotificationFlow = {
  GoToProductList?: boolean;
  GoToProductDetails?: boolean;
  GoToViewOrder?: boolean;
  GoToGroceryCategory?: boolean;
  GoToAllVendorListing?: boolean;
  GoToAllPlatfrom?: boolean;
  open_cart?: boolean;
  /** The name of a route to open. */
  route?: string | null;
  Details?: NotificationDetails;
  /** A membership invitation. */
  inv?: string | null;
  /** A deals tile wrote it, and the vendor page acts on it instead of the home screen. */
  fromDeals?: boolean;
};

export type NotificationDetails = {
  order_id?: Id;
  product_id?: Id;
  vendor_id?: Id;
  platform_id?: Id;
  Tracking_type?: Id;
  category_id?: Id;
  service_type?: Id;
  story_id?: Id;
  referral_code?: string;
  DesignType?: number;
  infinite_scroll_disabled?: boolean;
  type?: string | null;
} & Record<string, unknown>;

export const emptyRequest: NotificationFlow = {
  GoToProductList: false,
  GoToProductDetails: false,
  GoToViewOrder: false,
  GoToGroceryCategory: false,
  GoToAllVendorListing: false,
  GoToAllPlatfrom: false,
  open_cart: false,
  route: null,
  Details: {
    order_id: '',
    product_id: '',
    vendor_id: '',
    platform_id: '',
    Tracking_type: '',
    category_id: '',
    service_type: '',
    story_id: '',
    referral_code: '',
    DesignType: 1,
    infinite_scroll_disabled: false,
    type: null,
  },
};
