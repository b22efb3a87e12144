import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  runOnJS,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import {shareProduct} from '@/screens/product/shareProduct';
import {useShownProduct} from '@/screens/product/state/useShownProduct';
import {useProductHeart} from '@/screens/product/useProductHeart';
import {useProductParams} from '@/screens/product/useProductParams';
import {wp} from '@/utils/sizing';

import {AnimatedIconButton} from './AnimatedIconButton';
import {PRODUCT_DETAILS_CONSTANTS} from './constants';
import {ShareAndHeart} from './ShareAndHeart';

const {BANNER_HEIGHT} = PRODUCT_DETAILS_CONSTANTS;
const NAME_APPEARS = [260, 400];

export function AppBar({scrollY}: {scrollY: SharedValue<number>}) {
  const text = useText();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const {theme} = useVerticalTheme();
  const {vendor} = useProductParams();
  const product = useShownProduct();
  const {isFavourite, handleFavorite} = useProductHeart(product);

  const [hasAnimated, setHasAnimated] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() >= BANNER_HEIGHT / 1.5,
    (isPast, wasPast) => isPast !== wasPast && runOnJS(setHasAnimated)(isPast),
  );
  const {transparent, container} = theme;
  const filling = useAnimatedStyle(() => {
    const y = scrollY.get();
    const filled = interpolate(y, [BANNER_HEIGHT / 2, BANNER_HEIGHT], [0, 1], 'clamp');
    return {
      backgroundColor: interpolateColor(filled, [0, 1], [transparent, container]),
      borderBottomWidth: interpolate(y, [BANNER_HEIGHT, 1.5 * BANNER_HEIGHT], [0, 1.5], 'clamp'),
    };
  });
  const appearing = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), NAME_APPEARS, [0, 1], 'clamp'),
    transform: [{translateY: interpolate(scrollY.get(), NAME_APPEARS, [-8, 0], 'clamp')}],
  }));

  return (
    // It takes touches even while it is clear: `hasAnimated` lags behind the scrolling, and a change
    // between press and release would lose the tap on the option beneath.
    <Animated.View
      style={[styles.bar, {paddingTop: insets.top + wp(10), borderColor: theme.card}, filling]}>
      <AnimatedIconButton hasAnimated={hasAnimated}>
        <CircleButtonV2
          variant="transparent"
          iconColor={theme.text.primary}
          iconName="ri-close-line"
          accessibilityLabel={text('close', 'Close')}
          onPress={() => navigation.goBack()}
        />
      </AnimatedIconButton>
      <View style={styles.name}>
        {hasAnimated && (
          <CustomText animated type="P2_BOLD" line={2} color={theme.text.primary} style={appearing}>
            {product.name_english}
          </CustomText>
        )}
      </View>
      <AnimatedIconButton hasAnimated={hasAnimated}>
        <ShareAndHeart
          isFavourite={isFavourite}
          onShare={() => shareProduct(product, vendor)}
          onHeart={handleFavorite}
        />
      </AnimatedIconButton>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(16),
    paddingBottom: wp(10),
  },
  name: {flex: 1, pointerEvents: 'none'},
});
