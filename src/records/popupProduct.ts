import {productFields} from './product';
import {productMedium} from './productDetails';
import {boolean, list, number, type Read, record, text} from './shape';

/** What a product banner tells of its product. It may be no more than the ids. */
export const popupProduct = record({
  ...productFields,
  productImageList: list(productMedium),
  /** Stands in for the vendor's logo. */
  image: text,
  showVendorButton: boolean,
  product_category: number,
  /** The charity that receives a donation. */
  product_vendor_id: number,
});
export type PopupProduct = Read<typeof popupProduct>;
