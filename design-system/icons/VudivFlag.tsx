import Svg, {Circle, ClipPath, G, Path, Rect} from 'react-native-svg';

import type {IconProps} from './createIcon';
import {useDrawingId} from './useDrawingId';

const SIDE = 36;
const POINTS = 8;

// The white band, whose edge runs out to a point and back eight times.
const serration = Array.from({length: POINTS}, (_, index) => {
  const top = (index * SIDE) / POINTS;
  return `L16 ${top + 2.25}L14 ${top + 4.5}`;
});
const band = `M0 0H14${serration.join('')}H0Z`;

/** The flag of Vudiv in a circle, in its own colours. */
export function VudivFlag({size = SIDE}: Pick<IconProps, 'size'>) {
  const clipId = useDrawingId('qaClip');
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${SIDE} ${SIDE}`} fill="none">
      <ClipPath id={clipId}>
        <Circle cx={SIDE / 2} cy={SIDE / 2} r={SIDE / 2} />
      </ClipPath>
      <G clipPath={`url(#${clipId})`}>
        <Rect width={SIDE} height={SIDE} fill="#8A1538" />
        <Path d={band} fill="#FFFFFF" />
      </G>
      {/* On a white ground the white band would leave half a flag. */}
      <Circle cx={SIDE / 2} cy={SIDE / 2} r={SIDE / 2 - 0.5} stroke="#000000" strokeOpacity={0.1} />
    </Svg>
  );
}
