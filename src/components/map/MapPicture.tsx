import Svg, {Circle, G, Path, Rect} from 'react-native-svg';

import {PRIMARY, WHITE} from '@/constants/palette';

const PINS = [
  [62, 52],
  [150, 34],
  [232, 62],
  [286, 108],
];

/** A drawn town, with a few vendors in it or without. It fills its parent. */
export function MapPicture({hasPins = true}: {hasPins?: boolean}) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 140" preserveAspectRatio="xMidYMid slice">
      <Rect width={360} height={140} fill="#ECF1F4" />
      <Path d="M360 0h-78c-4 30 14 48 38 62s26 46 22 78h18z" fill="#BCE0FC" />
      <Path d="M96 84l62-10 8 44-62 10zM8 8l52-8 4 26-50 8z" fill="#D3EBCF" />
      <G fill="none" stroke={WHITE} strokeLinecap="round">
        <Path d="M0 92l300-48M76 0l24 140M262 0c0 50 50 60 58 140" strokeWidth={9} />
        <Path
          d="M0 44L266 4M20 140l290-44M24 40l16 100M160 20l22 120M212 12l22 128"
          strokeWidth={4}
        />
      </G>
      {hasPins &&
        PINS.map(([x, y]) => (
          <G key={x} transform={`translate(${x} ${y})`}>
            <Path d="M0 0c-6-7-10-11-10-16a10 10 0 0 1 20 0c0 5-4 9-10 16z" fill={PRIMARY} />
            <Circle cy={-16} r={3.5} fill={WHITE} />
          </G>
        ))}
    </Svg>
  );
}
