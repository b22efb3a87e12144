/*
 * Draws a flag as a bordered circle.
 */
import {StyleSheet} from 'react-native';

import {Photo, type PhotoSource} from '../../components/base/Photo';
import {semanticColors} from '../../tokens/colors';

type CountryFlagImageProps = {source: PhotoSource; size?: number};

/**
 * Half the size as radius makes the circle: 44 gives 22.
 */
export function CountryFlagImage({source, size = 44}: CountryFlagImageProps) {
  return (
    <Photo
      source={source}
      style={[styles.flag, {width: size, height: size, borderRadius: size / 2}]}
    />
  );
}

/**
 * The border takes its colour from the light table in both schemes.
 */
const styles = StyleSheet.create({
  // Rounds off what is white in a flag.
  flag: {borderWidth: 1, borderColor: semanticColors.light['overlay/xs-inverse-constant']},
});
