import Svg, {Path, Rect} from 'react-native-svg';

import {colors, PRIMARY} from '@/constants/palette';
import {LIME} from '@/screens/challenge/shared/challengeFacts';

/** A closed box, where the back end sends no picture. It fills its parent. */
export function GiftBox() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 64 64">
      <Path
        d="M32 20C26 6 14 10 19 17c2 3 13 3 13 3s11 0 13-3c5-7-7-11-13 3z"
        fill="none"
        stroke={colors.primary_light}
        strokeWidth={3}
      />
      <Rect x={12} y={28} width={40} height={28} rx={4} fill={colors.challenge.main} />
      <Rect x={8} y={20} width={48} height={12} rx={4} fill={PRIMARY} />
      <Rect x={28} y={20} width={8} height={36} fill={LIME} />
    </Svg>
  );
}
