import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {WHITE} from '@/constants/palette';
import {useAnimationRegistry} from '@/screens/assistant/animation/MovaroAIAnimationProvider';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import type {TileOwner} from '@/shop/productTile/useTileActions';
import {ProductImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

const PADDING = wp(8);
const PICTURE = wp(132);
export const CARD_WIDTH = PICTURE + 2 * PADDING;

/** A product in an answer: the tile of the app's lists, on a card that is as high as its neighbours. */
export function MovaroAIProductCard(tile: TileOwner) {
  const {id} = tile.RowItem;
  const {registerPopupQtyCelebration} = useAnimationRegistry();
  const scale = useSharedValue(1);
  const celebrating = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
  useEffect(
    () =>
      registerPopupQtyCelebration(id, () =>
        scale.set(withSequence(withTiming(1.06, {duration: 140}), withSpring(1))),
      ),
    [registerPopupQtyCelebration, id, scale],
  );
  return (
    <Animated.View style={[styles.card, celebrating]}>
      <RenderProductsInsidePlatform
        {...tile}
        isMovaroAI
        showVendorDetails
        width={PICTURE}
        ProductImageValidation={ProductImageValidation}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: CARD_WIDTH,
    padding: PADDING,
    borderRadius: 20,
    backgroundColor: WHITE,
  },
});
