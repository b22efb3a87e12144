import {useRoute} from '@react-navigation/native';

import type {ProductDetailsParams} from '@/shop/productParams';

/** What the product page was opened with. */
export const useProductParams = () => useRoute().params as ProductDetailsParams;
