import type {Asked} from '@dev-backend/asked';
import {clip, warePicture} from '@dev-backend/town/pictures';

import type {ProductDetails, ProductMedium} from '@/records/productDetails';

import {choiceLists} from './choices/choices';
import {productRecord, type TownProduct} from './products';
import type {TownVendor} from './town';

function gallery(product: TownProduct, asked: Asked): ProductMedium[] {
  const pictures = Array.from({length: product.pictures}, (_, view) => ({
    banner_url: warePicture(asked, product, 'square', view),
  }));
  const {poster, source} = clip(asked, 'pizza');
  return product.has_video ? [...pictures, {banner_url: poster, link: source}] : pictures;
}

export function productDetailsRecord(
  product: TownProduct,
  vendor: TownVendor,
  asked: Asked,
): ProductDetails {
  return {
    ...productRecord(product, vendor, asked),
    ...choiceLists(product.id, product.choices ?? {}, asked.language),
    productImageList: gallery(product, asked),
    imageBanner: warePicture(asked, product),
    has_custom_sticker: product.has_sticker,
  };
}
