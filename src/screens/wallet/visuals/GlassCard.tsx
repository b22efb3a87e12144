import {type ReactNode, useId} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Svg, {ClipPath, G, Line, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

import {type Fold, glassFold} from './glassFold';

type Tint = {color: string; opacity?: number};
export type Tints = readonly [Tint, Tint];
type Direction = {x1: number; y1: number; x2: number; y2: number};

type Props = Fold & {
  width: number;
  height: number;
  radius: number;
  bodyColors: Tints;
  bodyDirection?: Direction;
  wedgeColors: Tints;
  wedgeDirection?: Direction;
  edgeLine?: boolean;
  /** Turns the drawing, not the children. */
  mirror?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const stops = (tints: Tints) =>
  tints.map(({color, opacity = 1}, offset) => (
    <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
  ));

/** A pane with a folded corner, and its children over it. */
export function GlassCard({
  width,
  height,
  radius,
  bodyColors,
  bodyDirection = {x1: 0, y1: 0, x2: 0.35, y2: 1},
  wedgeColors,
  wedgeDirection = {x1: 0, y1: 0, x2: 1, y2: 0.4},
  edgeLine = false,
  mirror = false,
  style,
  children,
  ...fold
}: Props) {
  // In a browser all drawings share one space of names.
  const id = useId().replace(/\W/g, '');
  const {line, wedge, fading} = glassFold(width, height, fold);
  const [, last] = wedgeColors;
  return (
    <View style={[{width, height}, style]}>
      <View aria-hidden style={[StyleSheet.absoluteFill, mirror && styles.mirrored]}>
        <Svg width={width} height={height}>
          <ClipPath id={`clip${id}`}>
            <Rect width={width} height={height} rx={radius} />
          </ClipPath>
          <LinearGradient id={`body${id}`} {...bodyDirection}>
            {stops(bodyColors)}
          </LinearGradient>
          <LinearGradient id={`wedge${id}`} {...wedgeDirection}>
            {stops(wedgeColors)}
          </LinearGradient>
          {fading && (
            <LinearGradient
              id={`fade${id}`}
              gradientUnits="userSpaceOnUse"
              x1={0}
              x2={0}
              y1={fading.from}
              y2={fading.to}>
              {stops([last, {...last, opacity: 0}])}
            </LinearGradient>
          )}
          {edgeLine && (
            <LinearGradient id={`edge${id}`} gradientUnits="userSpaceOnUse" {...line}>
              <Stop offset={0} stopColor="white" stopOpacity={0.05} />
              <Stop offset={0.85} stopColor="white" stopOpacity={0.3} />
              <Stop offset={1} stopColor="white" stopOpacity={0} />
            </LinearGradient>
          )}

          <G clipPath={`url(#clip${id})`}>
            <Rect width={width} height={height} fill={`url(#body${id})`} />
            <Path d={wedge} fill={`url(#wedge${id})`} />
            {fading && <Path d={fading.outline} fill={`url(#fade${id})`} />}
            {edgeLine && <Line {...line} stroke={`url(#edge${id})`} strokeWidth={0.6} />}
          </G>
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({mirrored: {transform: [{scaleX: -1}]}});
