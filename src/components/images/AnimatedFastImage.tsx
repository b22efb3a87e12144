import {type ComponentProps, memo, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {Picture, type PictureProps} from '@/components/Picture';

import {RadialOverlay} from './RadialOverlay';

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

type Props = Omit<PictureProps, 'style' | 'children'> & {
  /** Of the frame; it may be animated. */
  style?: AnimatedStyle;
  /** Drawn over the picture. */
  children?: ReactNode;
};

const FADE_MS = 200;

/** A picture in a clipping frame that can be animated. */
export function AnimatedFastImage({style, children, ...picture}: Props) {
  return (
    <Animated.View pointerEvents="box-none" style={[styles.clip, style]}>
      <Picture transition={0} {...picture} style={StyleSheet.absoluteFill} />
      {children}
    </Animated.View>
  );
}

type AppFastImageProps = Omit<Props, 'onLoadEnd'> & {
  /** Stands in until the picture has loaded. */
  thumbnail?: PictureProps['source'];
  /** Lies a faint tint over the picture, with the children above it. */
  enableOverlay?: boolean;
  overlayStyle?: ComponentProps<typeof RadialOverlay>['style'];
};

/** A picture that takes the place of its thumbnail. */
export const AppFastImage = memo(function AppFastImage({
  thumbnail,
  enableOverlay = false,
  overlayStyle,
  children,
  style,
  ...picture
}: AppFastImageProps) {
  const opacity = useSharedValue(thumbnail ? 0 : 1);
  const standIn = useSharedValue(1);
  useAnimatedReaction(
    () => opacity.get() === 0,
    isHidden => standIn.set(withSpring(isHidden ? 1 : 0)),
  );
  const fadingIn = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const springingAway = useAnimatedStyle(() => ({opacity: standIn.get()}));

  const pictures = (
    <>
      {thumbnail ? (
        <AnimatedFastImage source={thumbnail} style={[StyleSheet.absoluteFill, springingAway]} />
      ) : null}
      <AnimatedFastImage
        {...picture}
        style={[style, fadingIn]}
        onLoadEnd={() => thumbnail && opacity.set(withTiming(1, {duration: FADE_MS}))}
      />
    </>
  );
  return enableOverlay ? (
    <RadialOverlay style={overlayStyle} TagsAndCounter={children}>
      {pictures}
    </RadialOverlay>
  ) : (
    pictures
  );
});

const styles = StyleSheet.create({clip: {overflow: 'hidden'}});
