import Svg, {Path, Rect} from 'react-native-svg';

import {PaintedPicture} from '@/components/PaintedPicture';
import {PRIMARY} from '@/constants/palette';
import type {MapLineProps} from '@/device/map/types';
import type {Point} from '@/records/common';
import {wp} from '@/utils/sizing';

import {MovingMarker} from './MovingMarker';

const SIZE = wp(36);

type Props = {
  point: Point;
  /** Degrees from north. */
  heading?: number;
  /** The time from one position to the next. */
  durationMs?: number;
  /** The road ahead, which it draws from where it is. */
  route?: MapLineProps;
  /** The operator's picture of a car that heads north. */
  image?: string;
  label?: string;
};

/** A car on a ride's map. Give it the driver's id as `key`, or it flies from one driver to the next. */
export const VehicleMarker = ({image, ...place}: Props) => (
  <MovingMarker {...place} zIndex={1}>
    {image ? (
      <PaintedPicture source={image} resizeMode="contain" style={{width: SIZE, height: SIZE}} />
    ) : (
      <Car />
    )}
  </MovingMarker>
);

/** From above, heading north. */
const Car = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 36 36">
    <Rect x={10.5} y={3} width={15} height={30} rx={5.5} fill="#1C0733" fillOpacity={0.18} />
    <Rect x={9.2} y={9} width={17.6} height={4} rx={1.5} fill="#2B2438" />
    <Rect x={9.2} y={23} width={17.6} height={4} rx={1.5} fill="#2B2438" />
    <Rect x={10.5} y={2} width={15} height={30} rx={5.5} fill="#FFFFFF" stroke="#B9B2C6" />
    <Path d="M12.6 11.5c3.4-1.8 7.4-1.8 10.8 0l-1.1 4h-8.6z" fill="#3E3651" />
    <Path d="M13.6 25.5h8.8l1 3c-3.4 1.2-7.4 1.2-10.8 0z" fill="#3E3651" />
    <Rect x={13.6} y={16.6} width={8.8} height={7.8} rx={1.6} fill={PRIMARY} />
    <Path d="M12.3 4.2l2.6-.9M23.7 4.2l-2.6-.9" stroke="#FFD66B" strokeWidth={1.6} />
  </Svg>
);
