import {useNavigation} from '@react-navigation/native';

import {haptic} from '@/device/haptics';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {useAppSelector} from '@/store/hooks';
import {picturePath, type PictureSize} from '@/utils/pictures';
import {hasOptions, productId} from '@/utils/productFacts';

import type {ProductDetailsParams, ProductItem, ProductVendor} from './productParams';

export type OpenProductOptions = Omit<ProductDetailsParams, 'item'> & {
  /** The units in the cart, where the opener knows them. */
  quantity?: number;
  /** With these properties "View Vendor Product Item" is recorded. */
  event?: EventProperties;
  /** With the sizes that its list shows, a product without options becomes the last one viewed. */
  rememberWith?: PictureSize[];
  /** For a tap that has had its haptic already. */
  isSilent?: boolean;
};

/** What a product of a list tells of its vendor; the details complete what it leaves out. */
export const vendorSummaryOf = (product: ProductItem): ProductVendor => ({
  id: product.vendor_id,
  vendor_name: product.vendor_name ?? '',
  DesignType: product.DesignType,
  platform_id: product.platform_id,
  open: 1,
  is_pro_vendor: product.is_pro_vendor,
  multi_basket: product.multi_basket,
  infinite_scroll_disabled: product.infinite_scroll_disabled,
  use_stock_system: product.use_stock_system,
});

/** The parameters of the product page. Without a `vendor`, the product's own summary stands in. */
export function productPageParams(
  item: ProductItem,
  {quantity, vendor = vendorSummaryOf(item), variables, ...others}: OpenProductOptions = {},
): ProductDetailsParams {
  return {
    ...others,
    item,
    vendor,
    variables: {
      Quantity: quantity,
      VendorDetailsFromProductList: vendor,
      product_id: productId(item),
      vendor_id: item.vendor_id,
      name_english: item.vendor_name,
      zone_name: item.zone_name,
      ...variables,
    },
  };
}

function setLastViewedProduct(product: ProductItem, imageUrl: string, sizes: PictureSize[]) {
  const path = picturePath(product.product_image, ...sizes);
  AnalyticService.profileSet({
    'Last product viewed Name': product.name_english ?? '',
    'Last product viewed id': String(productId(product) ?? ''),
    'Last product viewed price': product.product_price ?? 0,
    'Last product viewed discount price': product.discount ?? 0,
    'Last product viewed Deeplink': '',
    'Last product viewed image': path && imageUrl + path,
  });
}

/** Gives `openProduct(product, options)`: the way from any list to the product page. */
export function useOpenProduct() {
  const navigation = useNavigation();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  return function openProduct(product: ProductItem, options: OpenProductOptions = {}) {
    const {event, rememberWith, isSilent, ...others} = options;
    if (!isSilent) {
      haptic('impactLight');
    }
    if (event) {
      AnalyticService.recordEvent('View Vendor Product Item', null, event);
    }
    navigation.navigate('PRODUCT_DETAILS', productPageParams(product, others));
    if (rememberWith && !hasOptions(product)) {
      setLastViewedProduct(product, imageUrl ?? '', rememberWith);
    }
  };
}
