import {StyleSheet, View} from 'react-native';
import Svg, {LinearGradient, Rect, Stop} from 'react-native-svg';

import {useDrawingId} from '../../icons/useDrawingId';
import {offsetFrom, type Side} from './sides';

type Props = {
  /** Name of the drawing, to recognise it by; made unique for each fade on the page. */
  id: string;
  /** The colour of the background behind the text. */
  color: string;
  /** The side of the screen at which the text is cut. */
  side: Side;
  width: number;
  /** At the bottom edge; the full height of the parent when absent. */
  height?: number;
};

/** Lets a cut text melt into its background at one side of the parent. */
export function EdgeFade({id, color, side, width, height}: Props) {
  const gradientId = useDrawingId(id);
  const isLeft = side === 'left';
  return (
    <View
      aria-hidden
      style={[
        styles.fade,
        offsetFrom(side, 0),
        {width},
        height === undefined ? styles.full : {height},
      ]}>
      <Svg width="100%" height="100%">
        <LinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor={color} stopOpacity={isLeft ? 1 : 0} />
          <Stop offset="1" stopColor={color} stopOpacity={isLeft ? 0 : 1} />
        </LinearGradient>
        <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  fade: {position: 'absolute', bottom: 0, pointerEvents: 'none'},
  full: {top: 0},
});
