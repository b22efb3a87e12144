import Svg, {Path} from 'react-native-svg';

import {colors} from '@/constants/palette';

type Props = {width?: number; height?: number; color?: string};

/** Stands for the promise to deliver on time. */
export function OnTimeShield({width = 16, height = 16, color = colors.app.pro.main}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24">
      <Path
        d="M12 1.5 3.5 4.5V11c0 5.4 3.6 9.9 8.5 11.5 4.9-1.6 8.5-6.1 8.5-11.5V4.5L12 1.5Zm1 5.5v4.6l3 3-1.4 1.4-3.6-3.6V7h2Z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
}
