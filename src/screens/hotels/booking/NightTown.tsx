/*
 * Draws an evening town as vector shapes in a box of 390 by 383 units. Later shapes cover earlier
 * ones, so their order matters: the moon becomes a crescent because a second, darker circle lies
 * over the first. In a parent of another shape the drawing is cropped and not squeezed, with its
 * ground kept at the bottom edge.
 */
import Svg, {Circle, G, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

/** Left edge, top edge, width. */
const HOUSES = [
  [0, 250, 52],
  [46, 212, 44],
  [98, 268, 60],
  [226, 236, 48],
  [282, 262, 50],
  [326, 220, 64],
] as const;

/**
 * The star and the door are drawn at fixed places that fit these numbers: their centre is 150 + 84
 * / 2 = 192, and the height of 233 brings the hotel down to 383. Move them together. `windowsOf`
 * derives its columns from here, at 167, 188 and 209, and leaves the windows with index 2, 6, 10
 * and so on dark.
 */
const HOTEL = {x: 150, y: 150, width: 84};

/** Three columns of windows; every few of them is dark. */
const windowsOf = (x: number, top: number, width: number, rows: number) =>
  Array.from({length: rows * 3}, (_, index) => ({
    x: x + (width / 4) * ((index % 3) + 1) - 4,
    y: top + 16 + Math.floor(index / 3) * 22,
    isLit: (index * 7 + x) % 4 !== 0,
  }));

/** A hotel among the houses of a town in the evening. It fills its parent. */
export const NightTown = () => (
  <Svg width="100%" height="100%" viewBox="0 0 390 383" preserveAspectRatio="xMidYMax slice">
    <LinearGradient id="evening" x1="0" y1="0" x2="0" y2="1">
      <Stop offset="0" stopColor="#3B1A78" />
      <Stop offset="0.7" stopColor="#8A3FC9" />
      <Stop offset="1" stopColor="#F3B7A6" />
    </LinearGradient>
    <Rect width={390} height={383} fill="url(#evening)" />
    <Circle cx={306} cy={92} r={26} fill="#FFE9B8" />
    <Circle cx={296} cy={84} r={24} fill="#57279A" />
    {HOUSES.map(([x, y, width]) => (
      <Rect key={x} x={x} y={y} width={width} height={383 - y} rx={4} fill="#4A2288" />
    ))}
    <Rect {...HOTEL} height={233} rx={6} fill="#FFFFFF" />
    <Path d="M192 118l6 12 13 2-9 9 2 13-12-6-12 6 2-13-9-9 13-2z" fill="#FFE9B8" />
    <G>
      {windowsOf(HOTEL.x, HOTEL.y, HOTEL.width, 8).map(({x, y, isLit}) => (
        <Rect
          key={`${x} ${y}`}
          x={x}
          y={y}
          width={9}
          height={12}
          rx={2}
          fill={isLit ? '#F7C873' : '#D9CBEF'}
        />
      ))}
    </G>
    <Path d="M182 383v-24a10 10 0 0 1 20 0v24z" fill="#8A3FC9" />
  </Svg>
);
