import type {PopupProduct} from '@/records/popupProduct';
import type {ProductItem, ProductVariables, ProductVendor} from '@/shop/productParams';

export type PopupItem = ProductItem & Partial<PopupProduct>;

export type PopupProps = {
  item: PopupItem;
  VendorDetails?: ProductVendor;
  /** With `fromItem` the pop-up edits the cart line `item`, which stands at `RowIndex`. */
  variables?: ProductVariables & {fromItem?: boolean};
  isActive?: boolean;
  /** The opener answers by no longer drawing the pop-up. */
  onCloseClicked?: () => void;
  isCharityItem?: boolean;
  cartType?: 'tamween';
  /** A product with options has gone into the cart. */
  onAddToCartClicked?: () => void;
};

export const vendorProperties = (vendor: ProductVendor = {}) => ({
  'Screen Name': 'Product Popup',
  'Vendor Name': vendor.name_english,
  'Vendor ID': vendor.id,
  'Vendor Location': vendor.location,
});
