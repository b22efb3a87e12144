import {memo} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {interpolate, useAnimatedStyle} from 'react-native-reanimated';

import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

/** The banner behind the top of a menu. It fades while the list rises over it. */
export const RenderImage = memo(function RenderImage({imageURL}: {imageURL?: string}) {
  const {scrollY} = useAnimatedList();
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, 100], [1, 0], 'clamp'),
  }));
  return (
    <Animated.View
      testID="vendor banner"
      style={[styles.banner, {backgroundColor: watermark?.watermarkLogoColorCode}, fading]}>
      <Picture
        source={imageURL || watermark?.watermarklogo}
        resizeMode={imageURL ? 'cover' : 'contain'}
        priority="high"
        style={imageURL ? StyleSheet.absoluteFill : styles.watermark}
      />
      <Gradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  banner: {position: 'absolute', top: 0, start: 0, end: 0, height: hp(240), pointerEvents: 'none'},
  // The vendor's card covers the banner's lower edge.
  watermark: {height: hp(100), marginTop: hp(60)},
});
