import {useState} from 'react';

import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {useProductParams} from '@/screens/product/useProductParams';
import {useAppSelector} from '@/store/hooks';
import {productImageValidation, productPicture} from '@/utils/pictures';

const NONE: never[] = [];

/** The page's pictures, and the one that banner, thumbnails and gallery all show. */
export function useProductMedia() {
  const {item} = useProductParams();
  const {product} = useProductDetailsContext().state;
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const [chosen, setIndex] = useState(0);

  // Details without pictures do not take away those that the opener knew.
  const ofDetails = product?.productImageList ?? NONE;
  const imageList = ofDetails.length > 0 ? ofDetails : (item.productImageList ?? NONE);
  const listed = imageList.map(medium => productImageValidation(medium.banner_url));
  const single =
    productImageValidation(item.imageBanner) ||
    productPicture(item, imageUrl) ||
    (product && productPicture(product, imageUrl));
  const images = listed.length === 0 && single ? [single] : listed;
  // The details may bring fewer pictures than the opener knew.
  const index = chosen < images.length ? chosen : 0;
  return {
    imageList,
    images,
    index,
    setIndex,
    picture: images[index],
    video: imageList[index]?.link,
  };
}
