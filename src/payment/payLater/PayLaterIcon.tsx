import {type ImageStyle, type StyleProp, View} from 'react-native';
import Svg, {Circle, Path, Rect} from 'react-native-svg';

import {Picture} from '@/components/Picture';
import {PRIMARY, WHITE} from '@/constants/palette';

type Props = {uri?: string; size: number; style?: StyleProp<ImageStyle>};

export function PayLaterIcon({uri, size, style}: Props) {
  const square = {width: size, height: size, borderRadius: 8};
  if (uri) {
    return <Picture source={uri} resizeMode="contain" style={[square, style]} />;
  }
  return (
    <View aria-hidden style={[square, style]}>
      <Svg width={size} height={size} viewBox="0 0 40 40">
        <Rect width={40} height={40} rx={8} fill={PRIMARY} />
        <Circle cx={20} cy={20} r={11} fill={WHITE} opacity={0.4} />
        <Path d="M20 20V9a11 11 0 0 1 11 11z" fill={WHITE} />
      </Svg>
    </View>
  );
}
