import {type ReactNode, useLayoutEffect} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {addressOf, Picture, type PictureProps} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';

import {RadialOverlay} from './RadialOverlay';

type Props = {
  source: PictureProps['source'];
  resizeMode?: PictureProps['resizeMode'];
  style?: StyleProp<ViewStyle>;
  /** A faint tint over the picture and its placeholder. */
  radialEnabled?: boolean;
  onLoad?: PictureProps['onLoad'];
  children?: ReactNode;
};

/** A picture that fades in over the server's watermark. One that never loads leaves it standing. */
export function RFastImage({
  source,
  resizeMode,
  style,
  radialEnabled = true,
  onLoad,
  children,
}: Props) {
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  const placeholder = useSharedValue(1);
  const picture = useSharedValue(0);
  const placeholderFade = useAnimatedStyle(() => ({opacity: placeholder.get()}));
  const pictureFade = useAnimatedStyle(() => ({opacity: picture.get()}));

  // A list gives a used card the next entry's picture.
  const address = addressOf(source);
  useLayoutEffect(() => {
    placeholder.set(1);
    picture.set(0);
  }, [address, placeholder, picture]);

  const crossFade: PictureProps['onLoad'] = event => {
    onLoad?.(event);
    placeholder.set(withTiming(0, {duration: 125}));
    picture.set(withTiming(1, {duration: 500}));
  };
  // The frames fade. A second fade inside them would only cost a scrolling list its time.
  const layer = {resizeMode, transition: 0, style: StyleSheet.absoluteFill};
  const Frame = radialEnabled ? RadialOverlay : View;
  return (
    <View style={[styles.clip, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, placeholderFade]}>
        <Frame style={styles.fill}>
          <Picture {...layer} source={watermark} />
        </Frame>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, pictureFade]}>
        <Frame style={styles.fill}>
          <Picture {...layer} source={source} onLoad={crossFade} />
          {children}
        </Frame>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: {overflow: 'hidden'},
  fill: {flex: 1},
  ground: {backgroundColor: BG_DEFAULT},
});
