import {useNavigation} from '@react-navigation/native';

import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {useOPSettings} from '@/screens/product/useOPSettings';
import {useProductParams} from '@/screens/product/useProductParams';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAddToCart} from '@/shop/cart/useAddToCart';

const SCREEN = 'PRODUCT_DETAILS';

/** What the cards of the rail and of the grid do. */
export function useSuggestedProducts() {
  const navigation = useNavigation();
  const {vendor} = useProductParams();
  const {stackLimit} = useOPSettings();
  const {addOne} = useAddToCart();

  function openSuggested(item: Product) {
    haptic('impactLight');
    AnalyticService.recordEvent('Product-suggestion/ Item viewed', null, {
      screen: SCREEN,
      product_name: item.name_english,
      product_id: item.id,
    });
    // The route's table turns this into a further page, and ignores a second tap.
    navigation.navigate(SCREEN, {item, stackLimit: stackLimit - 1});
  }

  function addSuggested(item: Product) {
    haptic('impactLight');
    const event = item.algo_type ? {algorithm_type: item.algo_type} : {};
    void addOne(item, vendor, SCREEN, {event});
  }

  return {openSuggested, addSuggested};
}
