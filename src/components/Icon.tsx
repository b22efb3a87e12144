import type {ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {BLACK} from '@/constants/palette';

import {CustomText} from './CustomText';
import {glyphNamed} from './glyphs';

type Props = {
  /** One of `glyphs.ts`, as the icon fonts call it: "ri-close-line", "heart-fill", "arrow-back". */
  name: string;
  size?: number;
  color?: string;
};

/** An icon that is addressed by name. It never turns in Arabic: name the other arrow, or flip it. */
export function Icon({name, size = 24, color = BLACK}: Props) {
  const glyph = glyphNamed(name);
  if (!glyph) {
    return (
      <CustomText type="P5" color={color}>
        Invalid Icon Name
      </CustomText>
    );
  }
  const pen = glyph.isSolid
    ? ({fill: color, fillRule: 'evenodd'} as const)
    : ({
        fill: 'none',
        stroke: color,
        strokeWidth: 1.8,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      } as const);
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={[styles.icon]}>
      <Path d={glyph.path} {...pen} />
    </Svg>
  );
}

/** A drawing of its own, from the design system or beside a screen. */
export type Drawing = ComponentType<{
  size?: number;
  width?: number;
  height?: number;
  color?: string;
}>;

/** What buttons take as their icon: a name or a drawing. */
export function IconOrDrawing({
  icon: Shape,
  size,
  color,
}: {
  icon: string | Drawing;
  size: number;
  color: string;
}) {
  return typeof Shape === 'string' ? (
    <Icon name={Shape} size={size} color={color} />
  ) : (
    <Shape size={size} width={size} height={size} color={color} />
  );
}

const styles = StyleSheet.create({icon: {flexShrink: 0}});
