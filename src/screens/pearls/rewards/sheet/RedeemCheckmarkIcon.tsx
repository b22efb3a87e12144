import Svg, {Circle, Path} from 'react-native-svg';

import {useDesignSystem} from '@/components/theme';
import {wp} from '@/utils/sizing';

export function RedeemCheckmarkIcon() {
  const {colors} = useDesignSystem();
  const ink = colors['icon/base-inverse'];
  return (
    <Svg width={wp(32)} height={wp(32)} viewBox="0 0 32 32">
      <Circle
        cx={16}
        cy={16}
        r={15}
        fill={colors['surface/base-inverse']}
        stroke={ink}
        strokeWidth={2}
      />
      <Path d="m14.2 18.4 7-7 1.6 1.6-8.6 8.6-5-5 1.6-1.6z" fill={ink} />
    </Svg>
  );
}
