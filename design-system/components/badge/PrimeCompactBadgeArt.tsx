import Svg, {Path} from 'react-native-svg';

import {useColors} from '../../theme/useColors';

/** The star of the premium tier alone. */
export function PrimeCompactBadgeArt({width, height}: {width: number; height: number}) {
  const colors = useColors();
  return (
    <Svg width={width} height={height} viewBox="0 0 44.127 30" fill="none">
      <Path
        d="M6.96 30C2.21 30 -.82 26.42 .19 22L3.39 8C4.4 3.58 9.06 0 13.81 0L37.17 0C41.91 0 44.94 3.58 43.93 8L40.74 22C39.73 26.42 35.06 30 30.32 30Z"
        fill={colors['surface/brand-strong']}
      />
      <Path
        d="M23.59 6.72L25.29 11.25L30.2 11.98C30.55 12.03 30.82 12.28 30.89 12.62C30.96 12.96 30.82 13.34 30.53 13.59L26.49 17.12L26.74 22.11C26.76 22.46 26.57 22.82 26.26 23.03C25.94 23.24 25.55 23.27 25.25 23.1L21.06 20.75L16.3 23.1C15.96 23.27 15.58 23.24 15.31 23.03C15.05 22.82 14.95 22.46 15.05 22.11L16.5 17.12L13.3 13.59C13.08 13.34 13.03 12.96 13.18 12.62C13.33 12.28 13.66 12.03 14.02 11.98L19.11 11.25L21.9 6.72C22.09 6.39 22.45 6.19 22.81 6.19C23.17 6.19 23.47 6.39 23.59 6.72Z"
        fill={colors['icon/rating']}
      />
    </Svg>
  );
}
