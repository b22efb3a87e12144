import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';

import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import type {ProductVendor} from '@/shop/productParams';
import {wp} from '@/utils/sizing';

import {ProductCardWithCounter} from './ProductCardWithCounter';

type Props = {item: Product; vendor?: ProductVendor; width?: number; height?: number};

/** A product that the cart suggests; `vendor` is the cart's. */
export function Suggestions({item, vendor, width = wp(140), height = wp(220)}: Props) {
  const navigation = useNavigation();
  const {addOne} = useAddToCart();
  const algorithm_type = item.algo_type ?? '';
  const product = {
    ...item,
    vendor_id: vendor?.id ?? vendor?.vendor_id ?? item.vendor_id,
    vendor_name: vendor?.vendor_name ?? item.vendor_name,
    platform_id: vendor?.platform_id ?? item.platform_id,
  };

  function open() {
    haptic('impactLight');
    AnalyticService.recordEvent('Product-suggestion/ Item viewed', null, {
      screen: 'Cart',
      'Screen Name': 'Cart',
      product_name: item.name_english,
      product_id: item.id,
      algorithm_type,
      'product_ids clicked': item.id,
    });
    navigation.navigate('PRODUCT_DETAILS', {item: product, vendor});
  }

  function add() {
    haptic('impactLight');
    void addOne(product, vendor, 'Cart', {event: {'product_ids added': item.id, algorithm_type}});
  }

  return (
    <ProductCardWithCounter
      item={product}
      onPress={open}
      onAddToCart={add}
      showVendorDetails
      width={width}
      height={height}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: wp(4)}});
