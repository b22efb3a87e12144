import type {StyleProp, ViewStyle} from 'react-native';
import Svg, {Path} from 'react-native-svg';

type Props = {
  width?: number;
  height?: number;
  primaryColor?: string;
  secondaryColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A percent sign on a tag. */
export default function PromoOffer({
  width = 16,
  height = 16,
  primaryColor = 'currentColor',
  secondaryColor = 'black',
  style,
}: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 16 16" fill="none" style={[style]}>
      <Path d="M0 0h16l-3 8H3zM3 8h10l3 8H0z" fill={primaryColor} />
      <Path
        d="M10.23 4H12l-6.22 8H4zM4.4 5.5C4.6 4.6 5.4 4 6.1 4s1.1.7.9 1.5S6 7 5.2 7s-1-.6-.8-1.5zM9.2 10.5c.2-.9 1-1.5 1.7-1.5s1.1.7.9 1.5-1 1.5-1.8 1.5-1-.6-.8-1.5z"
        fill={secondaryColor}
      />
    </Svg>
  );
}
