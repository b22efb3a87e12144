import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {Picture, type PictureProps} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';

import {RadialOverlay} from './RadialOverlay';
import {useFadeIn} from './useFadeIn';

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
  const {isLoaded, fade, onLoaded} = useFadeIn(source);
  const placeholderFade = {...fade(125), opacity: isLoaded ? 0 : 1};
  const pictureFade = {...fade(500), opacity: isLoaded ? 1 : 0};
  const crossFade: PictureProps['onLoad'] = event => {
    onLoad?.(event);
    onLoaded();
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
