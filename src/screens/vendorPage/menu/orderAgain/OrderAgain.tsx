import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {ANIMATION_CONFIG} from '@/screens/vendorPage/menu/model/constants';
import {useOpenProduct} from '@/shop/openProduct';
import {isProVendor, usePageVendor, useRouteVendorId} from '@/shop/useVendorOf';
import {selectVendorPageField} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {CARD_WIDTH, OrderAgainItem} from './OrderAgainItem';
import {usePastOrderProducts} from './usePastOrderProducts';

const HEIGHT = hp(200);
const [SMALL, LARGE] = [hp(8), hp(16)];

const keyOf = ({id}: Product) => String(id);

/** The strip of the page's header that offers what the customer has ordered here before. */
export function OrderAgain() {
  const text = useText();
  const {theme} = useVerticalTheme();
  const vendor = usePageVendor();
  const vendorId = useRouteVendorId();
  const products = usePastOrderProducts();
  const openProduct = useOpenProduct();
  const hasLabels = useAppSelector(state =>
    Boolean(selectVendorPageField(state, vendorId, 'promoLabels')?.length),
  );

  const isShown = products.length > 0;
  // The bars above slide in first.
  const delay = hasLabels || isProVendor(vendor) ? ANIMATION_CONFIG.delay.orderAgain : 0;
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(delay, withTiming(isShown ? 1 : 0, ANIMATION_CONFIG.orderAgain)));
  }, [delay, isShown, progress]);
  const growing = useAnimatedStyle(() => {
    const share = progress.get();
    return {
      opacity: share,
      height: HEIGHT * share,
      marginTop: SMALL * share,
      marginBottom: -LARGE * share,
      paddingVertical: LARGE * share,
      transform: [{translateY: HEIGHT * (1 - share)}],
    };
  });

  if (!isShown) {
    return null;
  }
  const open = (product: Product) => openProduct(product, {vendor});
  return (
    <Animated.View style={[styles.strip, growing]}>
      <CustomText
        type="ABC_GRAVITY_20"
        accessibilityRole="header"
        color={theme.text.primary}
        style={styles.title}>
        {text('order_again', 'Order again')}
      </CustomText>
      <List
        horizontal
        data={products}
        keyExtractor={keyOf}
        estimatedItemSize={CARD_WIDTH}
        gap={wp(8)}
        contentContainerStyle={styles.cards}
        renderItem={({item}) => (
          <OrderAgainItem item={item} VendorDetails={vendor} onProductPress={open} />
        )}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {gap: LARGE, overflow: 'hidden'},
  title: {marginHorizontal: wp(16)},
  cards: {paddingHorizontal: wp(8)},
});
