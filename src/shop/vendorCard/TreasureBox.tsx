import Svg, {Circle, Path} from 'react-native-svg';

import {ALERT, colors} from '@/constants/palette';

export const TreasureBox = ({size}: {size: number}) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" aria-hidden>
    <Circle cx={50} cy={52} r={44} fill="#FFF1DB" />
    <Path d="M20 50v-6a16 16 0 0 1 16-16h28a16 16 0 0 1 16 16v6z" fill={colors.primary_light} />
    <Path d="M20 50h60v23a5 5 0 0 1-5 5H25a5 5 0 0 1-5-5z" fill={colors.primary} />
    <Path d="M30 29l6-1v50h-6zM64 28l6 1v49h-6zM19 47h62v6H19z" fill={ALERT} />
    <Circle cx={50} cy={52} r={8} fill={ALERT} />
    <Path
      d="M50 48a2.5 2.5 0 0 1 1.3 4.6L52 57h-4l.7-4.4A2.5 2.5 0 0 1 50 48z"
      fill={colors.app.pro.dark}
    />
    <Path
      d="M50 9l2 5 5 2-5 2-2 5-2-5-5-2 5-2zM80 18l1.5 3.5L85 23l-3.5 1.5L80 28l-1.5-3.5L75 23l3.5-1.5z"
      fill={ALERT}
    />
  </Svg>
);
