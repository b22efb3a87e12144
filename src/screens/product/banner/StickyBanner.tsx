import {StyleSheet} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {AppFastImage} from '@/components/images/AnimatedFastImage';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {VideoView} from '@/components/VideoView';
import {useOPSettings} from '@/screens/product/useOPSettings';
import {useAppSelector} from '@/store/hooks';

import {AppBar} from './AppBar';
import {PRODUCT_DETAILS_CONSTANTS} from './constants';

const {BANNER_HEIGHT} = PRODUCT_DETAILS_CONSTANTS;

type Props = {
  scrollY: SharedValue<number>;
  source: {uri?: string};
  thumbnail?: {uri?: string};
  /** Plays without sound in the picture's place. */
  video?: string;
  isVideoPaused?: boolean;
};

/** The picture behind the page's list, and the bar in front of it. */
export function StickyBanner({scrollY, source, thumbnail, video, isVideoPaused}: Props) {
  const {bannerResizeMode} = useOPSettings();
  const {theme} = useVerticalTheme();
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, BANNER_HEIGHT / 2], [1, 0], 'clamp'),
  }));
  return (
    <>
      <Animated.View aria-hidden style={[styles.banner, {backgroundColor: theme.card}, fading]}>
        {video ? (
          <VideoView
            source={video}
            poster={source.uri}
            paused={isVideoPaused}
            muted
            loop
            style={styles.fill}
          />
        ) : (
          <AppFastImage
            testID="product_banner"
            source={source.uri ? source : {uri: watermark}}
            thumbnail={thumbnail}
            resizeMode={bannerResizeMode}
            style={styles.fill}
          />
        )}
      </Animated.View>
      <AppBar scrollY={scrollY} />
    </>
  );
}

const styles = StyleSheet.create({
  banner: {position: 'absolute', top: 0, start: 0, end: 0, height: BANNER_HEIGHT},
  fill: {flex: 1},
});
