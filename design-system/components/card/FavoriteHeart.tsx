import Svg, {Circle, Path} from 'react-native-svg';

import {useColors} from '../../theme/useColors';
import {CARD_GEO} from './parts/geometry';

/** The side of the heart's drawing, and of the square that takes its taps. */
export const FAVORITE_HIT_SIZE = CARD_GEO.favorite;

const HEART =
  'M17.82 31.2C17.42 31.2 17.05 31.05 16.81 30.75L9.92 22.7C7.74 20.1 7.66 17 9.22 14.2C10.82 11.2 13.66 9.5 16.36 9.5C18.76 9.5 20.62 10.7 21.52 12.7C23.22 10.7 25.56 9.5 27.96 9.5C30.66 9.5 32.82 11.2 33.22 14.2C33.66 17 32.34 20.1 29.12 22.7L19.01 30.75C18.65 31.05 18.22 31.2 17.82 31.2Z';
const SHADOW = 'rgba(0,0,0,0.2)';

type Props = {
  checked?: boolean;
  /** Stands on a translucent disc, which keeps it in sight on any photograph. */
  overlay?: boolean;
};

/** A filled heart when checked, else its outline. */
export function FavoriteHeart({checked = false, overlay = false}: Props) {
  const colors = useColors();
  const paint = (color: string) =>
    checked ? {fill: color} : {stroke: color, strokeWidth: 2, strokeLinejoin: 'round' as const};

  return (
    <Svg width={FAVORITE_HIT_SIZE} height={FAVORITE_HIT_SIZE} viewBox="0 0 40 40" fill="none">
      {overlay ? (
        <>
          <Circle cx={20} cy={20} r={16} fill={colors['overlay/m-inverse-constant']} />
          <Path
            d={HEART}
            transform="translate(4.95 5.85) scale(0.72)"
            fill={checked ? colors['icon/favorite'] : 'none'}
            stroke={colors['icon/base-inverse-constant']}
            strokeWidth={2.6}
            strokeLinejoin="round"
          />
        </>
      ) : (
        <>
          <Path d={HEART} transform="translate(-0.5 0)" {...paint(SHADOW)} />
          <Path d={HEART} {...paint(colors[checked ? 'icon/favorite' : 'icon/secondary'])} />
        </>
      )}
    </Svg>
  );
}
