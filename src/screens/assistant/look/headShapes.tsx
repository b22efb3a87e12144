/*
 * Draws the assistant's head as layered vector shapes on a fixed grid that scales to the wanted
 * size. Later shapes cover earlier ones, so order matters: ears and antenna come before the shell
 * that hides their inner ends, and the visor comes before the face on it. The look decides the
 * rest: the still one adds eyes and spark, the awake one leaves both out, and the cooking one
 * swaps the antenna for a hat and closed eyes.
 */
import {useId} from 'react';
import Svg, {Circle, Ellipse, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

import {colors, PRIMARY, WHITE} from '@/constants/palette';

/** The assistant is drawn on a square of this side. */
export const GRID = 120;

const SHELL = '#DCC8F8';
/**
 * Spread first where it is used, so a later `strokeWidth` can override it.
 */
const PEN = {fill: 'none', strokeLinecap: 'round', strokeWidth: 3.2} as const;
const SMILE = 'M52 76c4.5 4.5 11.5 4.5 16 0';

type Props = {
  size: number;
  /** "awake" has no eyes of its own: `AssistantFace` moves them. */
  look?: 'still' | 'awake' | 'cooking';
};

/** The head of the assistant. */
export function HeadShapes({size, look = 'still'}: Props) {
  // Gives each head its own gradient ids, so that two heads on a page do not share one. The marks
  // that `useId` puts in are removed because the id is used inside `url(#...)`.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${GRID} ${GRID}`}>
      <LinearGradient id={`shell${id}`} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={WHITE} />
        <Stop offset="1" stopColor={SHELL} />
      </LinearGradient>
      <LinearGradient id={`visor${id}`} x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#8A2BE8" />
        <Stop offset="1" stopColor={colors.treasureFlotingButton} />
      </LinearGradient>
      <Rect x={7} y={54} width={16} height={26} rx={8} fill={PRIMARY} />
      <Rect x={97} y={54} width={16} height={26} rx={8} fill={PRIMARY} />
      {look !== 'cooking' && <Path d="M60 28V17" {...PEN} stroke="#C9B0EE" />}
      <Path
        d="M60 25c30 0 46 17 46 41s-17 40-46 40-46-16-46-40 16-41 46-41z"
        fill={`url(#shell${id})`}
      />
      <Path
        d="M60 41c22 0 34 8 34 25s-13 25-34 25-34-8-34-25 12-25 34-25z"
        fill={`url(#visor${id})`}
      />
      <Path d="M33 58c2-8 9-11 17-12" {...PEN} stroke={WHITE} strokeOpacity={0.35} />
      <Circle cx={37} cy={74} r={3.5} fill="#FF8B94" fillOpacity={0.7} />
      <Circle cx={83} cy={74} r={3.5} fill="#FF8B94" fillOpacity={0.7} />
      <Path d={SMILE} {...PEN} stroke={WHITE} />
      {look === 'still' && <EyeShapes />}
      {look === 'still' && <Path d={SPARK} fill={colors.yellow.tag} />}
      {look === 'cooking' && <Hat />}
    </Svg>
  );
}

/** On top of the head. */
export const SPARK = 'M60 2l2.6 6.4L69 11l-6.4 2.6L60 20l-2.6-6.4L51 11l6.4-2.6z';

/**
 * Placed in grid units, so they need a parent `Svg` with the same grid.
 */
export const EyeShapes = () => (
  <>
    <Ellipse cx={47} cy={63} rx={5} ry={7} fill={WHITE} />
    <Ellipse cx={73} cy={63} rx={5} ry={7} fill={WHITE} />
  </>
);

/**
 * Brings closed eyes with it, as the cooking look draws no `EyeShapes`.
 */
const Hat = () => (
  <>
    <Path d="M41 64c2-4.5 9-4.5 11 0M68 64c2-4.5 9-4.5 11 0" {...PEN} stroke={WHITE} />
    <Path
      d="M36 33c-9-2-12-13-4-18 3-2 7-2 9 0C44 6 52 2 60 2s16 4 19 13c2-2 6-2 9 0 8 5 5 16-4 18l-1 7c-14-5-32-5-46 0z"
      fill={WHITE}
      stroke={SHELL}
      strokeWidth={1.5}
    />
    <Path d="M48 31l-1.5-9M60 30v-9M72 31l1.5-9" {...PEN} strokeWidth={2} stroke={SHELL} />
    <Path d="M36.5 34c15-5 32-5 47 0l-1 6.5c-14-5-31-5-45 0z" fill={PRIMARY} />
  </>
);
