import {Movaro} from '@brevant/design-system';
import Svg, {Circle, Path} from 'react-native-svg';

import {colors} from '@/constants/palette';

type Props = {width?: number; height?: number; color?: string};

const PEN = {fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round'} as const;

const Logo = ({width = 48, color = colors.primary}: Props) => (
  <Movaro logoOnly size={width} color={color} />
);

const CheckMark = ({width = 70, height = width, color = colors.success}: Props) => (
  <Svg aria-hidden width={width} height={height} viewBox="0 0 70 70">
    <Circle cx={35} cy={35} r={35} fill={color} opacity={0.18} />
    <Circle cx={35} cy={35} r={27} fill={color} />
    <Path d="M23.5 35.5l8 8 15-16" stroke={colors.white} strokeWidth={5} {...PEN} />
  </Svg>
);

const CloseMark = ({width = 24, height = width, color = colors.black}: Props) => (
  <Svg aria-hidden width={width} height={height} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={12} fill={colors.white} />
    <Path d="M8 8l8 8M16 8l-8 8" stroke={color} strokeWidth={1.8} {...PEN} />
  </Svg>
);

/** The drawings of the pages that thank for an order, an errand or a rating. */
export const ThankYouPageImages = {
  MovaroLogo: Logo,
  order_sucess_track: CheckMark,
  thank_you_banner_close: CloseMark,
};
