import Svg, {Circle, Path} from 'react-native-svg';

import {ALERT, colors} from '@/constants/palette';

const EDGE = Array.from({length: 12}, (_, index) => (index * Math.PI) / 6);

/** A stamp with a scalloped edge and a cup on it. */
export default function TreasureStampBadge({size = 24}: {size?: number}) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {EDGE.map(angle => (
        <Circle
          key={angle}
          cx={12 + 8.6 * Math.cos(angle)}
          cy={12 + 8.6 * Math.sin(angle)}
          r={2.9}
          fill={ALERT}
        />
      ))}
      <Circle cx={12} cy={12} r={9} fill={ALERT} />
      <Path
        d="M7.5 9h7v4.5a3 3 0 0 1-3 3h-1a3 3 0 0 1-3-3zM14.5 10h1a1.7 1.7 0 0 1 0 3.4h-1M9.7 6.7V5.9M12.3 6.7V5.9"
        fill="none"
        stroke={colors.app.pro.dark}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
