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
        d="M12 10a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM12 10v8M5 16c-1.3.6-2 1.4-2 2.3C3 20.3 7 22 12 22s9-1.7 9-3.7c0-.9-.7-1.7-2-2.3"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
