import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import type {ProductVendor} from '@/shop/productParams';

export function useProductActions(vendor?: ProductVendor, screenName = 'Upsell Sheet') {
  const navigation = useNavigation();
  const {addOne} = useAddToCart();
  const itemsAddedCount = useRef(0);
  return {
    itemsAddedCount,
    onProductPress: (item: Product) => navigation.navigate('PRODUCT_DETAILS', {item, vendor}),
    handleAddToCart: async (product: Product) => {
      haptic('impactLight');
      if (await addOne(product, vendor, screenName, {event: {algorithm_type: 'cooccurrence'}})) {
        itemsAddedCount.current += 1;
      }
    },
  };
}
