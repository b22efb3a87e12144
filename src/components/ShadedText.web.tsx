import type {TextStyle} from 'react-native';
import {interpolate, useAnimatedStyle} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';

import {BAND, DIRECTION, OVERHANG, type ShadedTextProps} from './textShading';

const across = (colors: readonly string[], locations: readonly number[]) =>
  `linear-gradient(to right, ${colors.map((color, index) => `${color} ${(locations[index] ?? 1) * 100}%`).join()})`;

/** A browser has no masked view, but cuts a text's background to its letters. */
export function ShadedText({children, colors, locations, shine, ...look}: ShadedTextProps) {
  const sweep = useAnimatedStyle(() => {
    const share = interpolate(shine?.get() ?? 0, [0, 1], BAND.way, 'clamp');
    // A position in percent counts in the room that the band leaves free.
    const place = share / (1 - BAND.width);
    return {
      backgroundPositionX: `${(DIRECTION > 0 ? place : 1 - place) * 100}%, 0%`,
    } as TextStyle;
  });
  const shading = {
    backgroundImage: `${across(BAND.colors, BAND.locations)}, ${across(colors, locations)}`,
    backgroundSize: `${BAND.width * 100}% 100%, 100% 100%`,
    backgroundRepeat: 'no-repeat',
    backgroundClip: 'text',
    paddingVertical: OVERHANG,
    marginVertical: -OVERHANG,
  } as TextStyle;
  return (
    <CustomText {...look} animated color="transparent" style={[shading, sweep]}>
      {children}
    </CustomText>
  );
}
