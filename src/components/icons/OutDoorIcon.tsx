import Svg, {Path} from 'react-native-svg';

import {WHITE} from '@/constants/palette';

type Props = {color?: string; width?: number; height?: number};

/** A marker that stands on a spot of open ground. */
export default function OutDoorIcon({color = WHITE, width = 24, height = 24}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M12 17.5s-5.5-4.6-5.5-9a5.5 5.5 0 0 1 11 0c0 4.4-5.5 9-5.5 9zM12 10.3a1.8 1.8 0 1 0 0-3.6 1.8 1.8 0 0 0 0 3.6zM7 15.8c-2.4.6-4 1.5-4 2.6C3 20.3 7 21.5 12 21.5s9-1.2 9-3.1c0-1.1-1.6-2-4-2.6"
        stroke={color}
        strokeWidth={1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
