import type {AddToCartRequest, CartItem, VendorInfo} from '@/records/cart';
import type {Params} from '@/records/common';
import type {Choices} from '@/records/productDetails';
import type {VendorDetails} from '@/records/vendor';
import {vendorStateOf} from '@/shop/vendorState';
import {isVendors} from '@/store/cart/openVendor';

/** A product of a list, of the details reply, or a line of a cart. */
export type AddedProduct = Partial<CartItem> & {id: number};

/** What the screen knows of the vendor: its record, a part of it, or only its ids. */
export type KnownVendor = Partial<VendorDetails>;

export type AddDetails = Partial<Choices> &
  Pick<CartItem, 'comments' | 'custom_sticker' | 'is_odz'> &
  Pick<AddToCartRequest, 'quantity' | 'fromItem' | 'RowIndex' | 'is_redeemed_by_stamps'>;

const marked = <Entry extends {added?: boolean}>(entries: Entry[] = []) =>
  entries.map(entry => ({...entry, added: entry.added === true}));

/** `known`, if it is this product's vendor: it may be that of the page beneath, or of another product. */
export function vendorOf({vendor_id}: {vendor_id?: number}, known?: KnownVendor | null) {
  const id = known?.vendor_id ?? known?.id;
  const isHis = id === undefined || id === (vendor_id ?? id);
  return known && (isHis || isVendors(known, vendor_id)) ? known : undefined;
}

function summaryOf(item: CartItem, vendor: KnownVendor): VendorInfo {
  const state = vendorStateOf({
    open: vendor.open ?? item.open,
    busy_by_min: vendor.busy_by_min ?? item.busy_by_min,
  });
  const average = vendor.averageDeliveryTime ?? item.averageDeliveryTime;
  return {
    id: item.vendor_id,
    platform_id: item.platform_id,
    vendor_name: item.vendor_name,
    vendor_name_ar: vendor.vendor_name_ar,
    logo: item.vendor_logo,
    DesignType: item.DesignType,
    is_open: state !== 'closed',
    is_busy: state === 'busy',
    is_pro_vendor:
      vendor.is_pro_vendor ?? vendor.pro_data?.is_pro_vendor ?? item.is_pro_vendor ?? false,
    multi_basket: item.multi_basket ?? 0,
    delivery_time_min: item.delivery_time_min ?? average,
    delivery_time_max: item.delivery_time_max ?? average,
  };
}

/**
 * The one maker of add requests. What the product does not tell of its vendor comes from `known`.
 * Choices, comment and sticker are those of `more` alone, also when the product is a cart line.
 */
export function addRequest(
  product: AddedProduct,
  known?: KnownVendor | null,
  more: AddDetails = {},
): AddToCartRequest {
  const vendor = vendorOf(product, known) ?? {};
  // The details reply's own lists would be stored with every line.
  const {options: _, addons: __, removes: ___, ...facts} = product as AddedProduct & Params;
  const item: CartItem = {
    ...facts,
    vendor_id: product.vendor_id ?? vendor.vendor_id ?? vendor.id ?? 0,
    platform_id: product.platform_id || vendor.platform_id || 0,
    name_english: product.name_english || product.product_name || product.name || '',
    vendor_name: product.vendor_name || vendor.vendor_name || vendor.name_english || vendor.name,
    vendor_logo:
      vendor.logo ||
      vendor.vendor_logo ||
      vendor.restaurant_icon ||
      product.vendor_logo ||
      product.restaurant_icon ||
      product.logo,
    DesignType: vendor.DesignType ?? product.DesignType,
    multi_basket: vendor.multi_basket ?? product.multi_basket,
    treasureId: product.treasureId ?? vendor.treasureId,
    pro_data: product.pro_data ?? vendor.pro_data,
    infinite_scroll_disabled: vendor.infinite_scroll_disabled ?? product.infinite_scroll_disabled,
    delivery_time_min: vendor.delivery_time_min ?? product.delivery_time_min,
    delivery_time_max: vendor.delivery_time_max ?? product.delivery_time_max,
    is_odz: more.is_odz ?? product.is_odz,
    comments: more.comments ?? '',
    custom_sticker: more.custom_sticker,
  };
  return {
    item,
    vendorInfo: summaryOf(item, vendor),
    quantity: more.quantity ?? 1,
    adonsList: marked(more.adonsList),
    removeList: marked(more.removeList),
    optionList: (more.optionList ?? []).map(group => ({...group, options: marked(group.options)})),
    fromItem: more.fromItem,
    RowIndex: more.RowIndex,
    is_redeemed_by_stamps: more.is_redeemed_by_stamps ?? false,
  };
}
