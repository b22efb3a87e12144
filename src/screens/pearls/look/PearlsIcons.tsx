import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Svg, {Circle, Ellipse, Path, Rect} from 'react-native-svg';

import {CashbackIcon} from '@/shop/pearls/CashbackIcon';

import {pearlsTheme} from './pearlsTheme';

export type PearlsIconProps = {
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

const {brand, card2, purple_glow, text: ink, text_on_dark: white} = pearlsTheme;

const drawing = (
  draw: (color: string) => ReactNode,
  ownColor: string = ink,
  [across, down] = [24, 24],
) =>
  function PearlsIcon({
    width = across,
    height = (width * down) / across,
    color = ownColor,
    style,
  }: PearlsIconProps) {
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${across} ${down}`} style={[style]}>
        {draw(color)}
      </Svg>
    );
  };

const line = (d: string, color: string, width = 2) => (
  <Path
    d={d}
    fill="none"
    stroke={color}
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);
const lined = (d: string, width?: number) => drawing(color => line(d, color, width));
const solid = (d: string, ownColor?: string, box?: [number, number]) =>
  drawing(color => <Path d={d} fill={color} fillRule="evenodd" />, ownColor, box);

/** A white sign on a disc in the club's colour. */
const medal = (d: string) =>
  drawing(() => (
    <>
      <Circle cx={12} cy={12} r={12} fill={brand} />
      <Circle cx={12} cy={12} r={10} fill={purple_glow} opacity={0.55} />
      {line(d, white, 1.7)}
    </>
  ));

/** A star of four rays; the smaller `waist`, the finer they are. */
const glint = (waist: number, reach = 12) => {
  const [near, far] = [12 - waist, 12 + waist];
  return solid(
    `M12 0Q${far} ${near} ${12 + reach} 12Q${far} ${far} 12 24Q${near} ${far} ${12 - reach} 12Q${near} ${near} 12 0Z`,
    white,
  );
};

const WALLET =
  'M4 7v10a3 3 0 0 0 3 3h11a2 2 0 0 0 2-2v-7a2 2 0 0 0-2-2H6a2 2 0 0 1 0-4h10M16 14.5h.1';

/** The club's drawings, and two pictures. None turns in Arabic by itself: see `mirrored.ts`. */
export const PearlsIcons = {
  ArrowBack: lined('M21 12H3.5M11 4.5 3.5 12l7.5 7.5'),
  Info: lined('M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM12 11v6M12 7.3v.1'),
  ChevronForward: lined('m8 3 9 9-9 9', 3),
  ChevronDown: lined('m3 8 9 9 9-9', 3),
  Cross: lined('m5 5 14 14M19 5 5 19', 2.4),
  Download: lined('M12 3v12M7 10.5l5 5 5-5M4 17v1a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3v-1'),
  MovaroCare: drawing(
    color => (
      <>
        {line('M6 13v-1.5a9 9 0 0 1 18 0V17a5 5 0 0 1-5 5h-3', color)}
        <Rect x={3} y={11} width={6} height={8} rx={3} fill={color} />
        <Rect x={21} y={11} width={6} height={8} rx={3} fill={color} />
      </>
    ),
    brand,
    [30, 24],
  ),
  DoubleArrowUp: lined('m6 12 6-6 6 6M6 19l6-6 6 6'),
  Illustration: drawing(() => (
    <>
      <Path
        d="M12 17 2.5 10a3 3 0 0 1 2.7-4A3.5 3.5 0 0 1 9.5 3.5a3.5 3.5 0 0 1 5 0A3.5 3.5 0 0 1 18.8 6a3 3 0 0 1 2.7 4Z"
        fill={card2}
      />
      <Path d="M2 15.5h20c-1 4-5 6-10 6s-9-2-10-6Z" fill={brand} />
      <Ellipse cx={12} cy={15.5} rx={10} ry={2} fill={purple_glow} />
      <Circle cx={12} cy={12.5} r={4} fill={white} />
    </>
  )),
  FlashImg: require('../../../assets/images/pearls/flash.png') as number,
  Dot: drawing(color => <Circle cx={12} cy={12} r={12} fill={color} />),
  Lock: solid(
    'M12 1.5A5.5 5.5 0 0 0 6.5 7v2.1A3.5 3.5 0 0 0 3.5 12.5V19A3.5 3.5 0 0 0 7 22.5h10a3.5 3.5 0 0 0 3.5-3.5v-6.5a3.5 3.5 0 0 0-3-3.4V7A5.5 5.5 0 0 0 12 1.5ZM15 9V7a3 3 0 0 0-6 0v2Zm-4.2 5.5a1.2 1.2 0 0 1 2.4 0V17a1.2 1.2 0 0 1-2.4 0Z',
  ),
  RedeemReceipt: lined(
    'M5 5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3.5-2-3.5 2-3.5-2L5 21ZM9 8.5h6M9 12.5h4',
    1.8,
  ),
  EarnPearls: medal('M11 8.5a4.5 4.5 0 1 0 4.5 4.5M16 5.5v5M13.5 8h5'),
  GrowLevel: medal('m8 11.5 4-4 4 4M8 16l4-4 4 4'),
  CashbackRewards: medal('M10 7 7.2 9.8l2.8 2.8M7.5 9.8h5.7a3.4 3.4 0 0 1 0 6.8H10'),
  Glint1: glint(1),
  Glint2: glint(0.4, 8),
  Glint3: glint(2),
  Glint4: glint(0.2),
  Glint5: glint(1.2, 9),
  Wallet: lined(WALLET),
  HomeWallet: drawing(color => line(WALLET, color), brand),
  CashbackIcon: ({width}: PearlsIconProps) => <CashbackIcon size={width} />,
  Triangle: solid('M0 0h14L8.4 5.4a2 2 0 0 1-2.8 0Z', white, [14, 6]),
  PearlBgIcon: require('../../../assets/images/pearls/diamond.png') as number,
};
