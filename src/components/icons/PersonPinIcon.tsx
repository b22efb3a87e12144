import Svg, {Path} from 'react-native-svg';

type Props = {color?: string; width?: number | string; height?: number | string};

/** A person standing on a spot of the map. */
export default function PersonPinIcon({
  color = 'rgba(255, 255, 255, 1)',
  width = 24,
  height = 24,
}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M12 6.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5zM8 10.5A2.5 2.5 0 0 1 10.5 8h3a2.5 2.5 0 0 1 2.5 2.5V14h-1.5v4.5h-5V14H8v-3.5z"
        fill={color}
      />
      <Path
        d="M6 16c-1.9.6-3 1.4-3 2.3C3 20.3 7 22 12 22s9-1.7 9-3.7c0-.9-1.1-1.7-3-2.3"
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
      />
    </Svg>
  );
}
