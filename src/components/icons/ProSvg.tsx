import Svg, {Path} from 'react-native-svg';

import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {wp} from '@/utils/sizing';

type Props = {
  background?: string;
  color?: string;
  width?: number;
  height?: number;
  isMirrored?: boolean;
};

const BODY =
  'M5.6 7.5h19.5a2 2 0 0 1 1.9 2.6l-2.6 9a2 2 0 0 1-1.9 1.4H2.9A2 2 0 0 1 1 17.9l2.6-9a2 2 0 0 1 2-1.4z';
const LETTERS =
  'M7 17v-6h2.1a1.9 1.9 0 0 1 0 3.8H7M12.6 17v-6h2.1a1.9 1.9 0 0 1 0 3.8h-2.1M14.8 14.8l1.7 2.2M20.5 17a2 2 0 0 1-2-2v-2a2 2 0 0 1 4 0v2a2 2 0 0 1-2 2z';

/** The tag of the membership. It leans towards the end of the line; its letters never turn. */
export default function ProSvg({
  background = colors.app.pro.main,
  color = colors.white,
  width = wp(28),
  height = wp(28),
  isMirrored = isRTL(),
}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 28 28" fill="none">
      <Path
        d={BODY}
        fill={background}
        transform={isMirrored ? 'translate(28 0) scale(-1 1)' : undefined}
      />
      <Path
        d={LETTERS}
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
