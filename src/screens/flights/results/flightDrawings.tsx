import type {ReactNode} from 'react';
import Svg, {Circle, G, Path} from 'react-native-svg';

import {colors} from '@/constants/palette';

export type FlightDrawing = (props: {size: number}) => ReactNode;

const GROUND = '#EADDFB';
const INK = colors.primary;
const PLANE =
  'M0-20c2.6 0 4 4 4 8v9L24 9v5L4 8v11l6 4.5v3.5L0 24l-10 3v-3.5L-4 19V8l-20 6V9L-4-3v-9c0-4 1.4-8 4-8z';

const pen = {fill: 'none', stroke: INK, strokeWidth: 3, strokeLinecap: 'round'} as const;

/** An aeroplane seen from above, for a drawing of its own. */
export const PlaneShape = ({color = INK}: {color?: string}) => <Path d={PLANE} fill={color} />;

const Disc = ({size, children}: {size: number; children: ReactNode}) => (
  <Svg width={size} height={size} viewBox="0 0 88 88">
    <Circle cx={44} cy={44} r={44} fill={GROUND} />
    {children}
  </Svg>
);

/** Nothing leaves at this hour. */
export const ClockIcon: FlightDrawing = ({size}) => (
  <Disc size={size}>
    <Circle cx={44} cy={44} r={24} fill={colors.white} stroke={INK} strokeWidth={3} />
    <Path d="M44 30v14l9 7" {...pen} />
  </Disc>
);

/** An aeroplane under a magnifying glass. */
export const FlightSearchIcon: FlightDrawing = ({size}) => (
  <Disc size={size}>
    <Circle cx={40} cy={40} r={22} fill={colors.white} stroke={INK} strokeWidth={3} />
    <Path d="M57 57l12 12" {...pen} strokeWidth={6} />
    <G transform="translate(40 40) rotate(45) scale(0.55)">
      <PlaneShape />
    </G>
  </Disc>
);

/** An aeroplane that stays on the ground. */
export const NoFlights: FlightDrawing = ({size}) => (
  <Disc size={size}>
    <G transform="translate(44 42) rotate(45)">
      <PlaneShape />
    </G>
    <Path d="M22 66L66 22" stroke={GROUND} strokeWidth={9} />
    <Path d="M22 66L66 22" {...pen} />
  </Disc>
);
