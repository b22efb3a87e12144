import {type ComponentProps, memo} from 'react';
import {StyleSheet, View} from 'react-native';

import type {PictureProps} from '@/components/Picture';
import {WHITE} from '@/constants/palette';

import {AnimatedFastImage} from './AnimatedFastImage';
import {useFadeIn} from './useFadeIn';

const FALLBACK = {
  normal: require('@/assets/images/watermarklogo.png') as number,
  small: require('@/assets/images/watermarksmalllogo.png') as number,
};
const TINT = {dark: 'rgba(0, 0, 0, 0.05)', light: 'rgba(255, 255, 255, 0.05)'};
const FADE_MS = 200;

type Props = Omit<ComponentProps<typeof AnimatedFastImage>, 'source' | 'onLoadEnd'> & {
  uri?: PictureProps['source'] & string;
  useSmallFallback?: boolean;
  disableOverlay?: boolean;
  overlayMode?: 'light' | 'dark';
};

/** A picture over the app's watermark, which shows while it loads and when there is none. */
export const OverlayFastImage = memo(function OverlayFastImage({
  uri,
  resizeMode,
  style,
  useSmallFallback = false,
  disableOverlay = false,
  overlayMode = 'dark',
  children,
  ...others
}: Props) {
  const {isLoaded, fade, onLoaded} = useFadeIn(uri);
  const fadingIn = {...fade(FADE_MS), opacity: isLoaded ? 1 : 0};

  const fallback = FALLBACK[useSmallFallback ? 'small' : 'normal'];
  const above = (
    <>
      {children}
      {!disableOverlay && (
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, {backgroundColor: TINT[overlayMode]}]}
        />
      )}
    </>
  );

  if (!uri) {
    return (
      <AnimatedFastImage {...others} source={fallback} resizeMode={resizeMode} style={style}>
        {above}
      </AnimatedFastImage>
    );
  }
  return (
    <AnimatedFastImage source={fallback} resizeMode={resizeMode} style={style}>
      <AnimatedFastImage
        {...others}
        source={uri}
        resizeMode={resizeMode}
        onLoadEnd={onLoaded}
        style={[StyleSheet.absoluteFill, styles.white, fadingIn]}>
        {above}
      </AnimatedFastImage>
    </AnimatedFastImage>
  );
});

const styles = StyleSheet.create({white: {backgroundColor: WHITE}});
