import type {ReactElement} from 'react';
import Svg, {Path} from 'react-native-svg';

import OutDoorIcon from './OutDoorIcon';

type Props = {width?: number; height?: number; fill?: string; color?: string};

/** One filled shape; what its path draws twice stays empty. */
const shape = (path: string, grid = 18) =>
  function AddressIcon({width = 18, height = 18, fill, color = '#9299A5'}: Props): ReactElement {
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${grid} ${grid}`}>
        <Path d={path} fill={fill ?? color} fillRule="evenodd" />
      </Svg>
    );
  };

/** The kinds of addresses as lists and forms draw them. */
export const AddressListImages = {
  /** A house with a door. */
  HomeIconComponent: shape(
    'M8.3 1.9a1.1 1.1 0 0 1 1.4 0l6 5c.5.4.8 1 .8 1.7v5.9a1.5 1.5 0 0 1-1.5 1.5H3a1.5 1.5 0 0 1-1.5-1.5V8.6c0-.7.3-1.3.8-1.7zM7 16h4v-4.2A1 1 0 0 0 10 10.8H8a1 1 0 0 0-1 1z',
  ),
  /** A briefcase. */
  OfficeIconComponent: shape(
    'M6 4V3a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 12 3v1h2.5A1.5 1.5 0 0 1 16 5.5v3.3l-5.5 1.5v-.8h-3v.8L2 8.8V5.5A1.5 1.5 0 0 1 3.5 4zM7.4 4h3.2V2.9H7.4zM2 10.3l5.5 1.5v.9h3v-.9L16 10.3v4.2a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 2 14.5z',
  ),
  /** A map pin with a round hole. */
  OtherIconComponent: shape(
    'M9 17s-6-5.3-6-10a6 6 0 0 1 12 0c0 4.7-6 10-6 10zM9 9.3a2.3 2.3 0 1 0 0-4.6 2.3 2.3 0 0 0 0 4.6z',
  ),
  /** A tall building with five windows. */
  HotelIconComponent: shape(
    'M6 2h12a1 1 0 0 1 1 1v18a1 1 0 0 1-1 1h-4v-4h-4v4H6a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1zM8 5v2.5h2.5V5zM13.5 5v2.5H16V5zM8 9.5V12h2.5V9.5zM13.5 9.5V12H16V9.5zM10.8 13.8v2.4h2.4v-2.4z',
    24,
  ),
  /** Flats around one door. */
  ApartmentIconComponent: shape(
    'M3.5 2h7A1.5 1.5 0 0 1 12 3.5V7h2.5A1.5 1.5 0 0 1 16 8.5V16H9v-3.5H6V16H2V3.5A1.5 1.5 0 0 1 3.5 2zM4.3 4.5V6h2V4.5zM7.7 4.5V6h2V4.5zM4.3 8v1.5h2V8zM7.7 8v1.5h2V8zM12.5 9.5V11h1.7V9.5zM12.5 12.5V14h1.7v-1.5z',
  ),
  OutDoorIcon,
};
