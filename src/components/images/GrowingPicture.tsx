import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {Picture, type PictureProps} from '@/components/Picture';
import {colors} from '@/constants/palette';

import {useFadeIn} from './useFadeIn';

type Props = Pick<PictureProps, 'resizeMode' | 'contentPosition'> & {
  source?: string;
  inset?: number;
  placeholderStyle?: StyleProp<ViewStyle>;
};

/** Fills a tile: grey until the picture is there, which then grows and fades in. */
export function GrowingPicture({source, inset = 0, placeholderStyle, ...fit}: Props) {
  const {isLoaded, fade, onLoaded} = useFadeIn(source);
  const growing = {
    ...fade(300),
    opacity: isLoaded ? 1 : 0,
    transform: [{scale: isLoaded ? 1 : 0.95}],
  };
  return (
    <>
      {!isLoaded && <View style={[styles.placeholder, placeholderStyle]} />}
      <Animated.View style={[StyleSheet.absoluteFill, {margin: inset}, growing]}>
        <Picture
          source={source}
          {...fit}
          priority="high"
          transition={0}
          onLoad={onLoaded}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: {...StyleSheet.absoluteFill, backgroundColor: colors.grey.light},
});
