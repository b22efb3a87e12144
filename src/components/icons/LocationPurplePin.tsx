import Svg, {Circle, Path} from 'react-native-svg';

import {PRIMARY, WHITE} from '@/constants/palette';

type Props = {width?: number; height?: number; color?: string};

/** The pin of the app's maps. Its tip is the middle of the lower edge. */
export default function LocationPurplePin({width = 36, height = 44, color = PRIMARY}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 44">
      <Path
        d="M18 44c-1 0-2-.5-2.7-1.4C9.5 35.2 2 26.6 2 17.6 2 8.7 9.2 1.5 18 1.5s16 7.2 16 16.1c0 9-7.5 17.6-13.3 25C20 43.5 19 44 18 44z"
        fill={color}
      />
      <Circle cx={18} cy={17.5} r={6.5} fill={WHITE} />
    </Svg>
  );
}
