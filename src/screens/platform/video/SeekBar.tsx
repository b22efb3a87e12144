import {useRef, useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {WHITE} from '@/constants/palette';
import {useArrowSteps} from '@/device/keys';
import {useText} from '@/hooks/useText';

const STEPS_PER_SECOND = 10;
/** Of a screen reader's swipe. */
const JUMP_SECONDS = 5;
const THUMB = 14;

/** "1:15"; hours stay minutes. */
export function clockTime(seconds: number) {
  const whole = Number.isFinite(seconds) ? Math.floor(seconds) : 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

type Props = {
  time: number;
  duration: number;
  onSeek: (seconds: number) => void;
  onDragChange: (isDragging: boolean) => void;
};

/** Time runs from left to right in every language, so its parts are placed by shifts, not by sides. */
export function SeekBar({time, duration, onSeek, onDragChange}: Props) {
  const text = useText();
  const [width, setWidth] = useState(0);
  const leftEdge = useRef(0);
  const end = duration || 1;
  const share = Math.min(1, time / end);
  const clock = `${clockTime(time)}/${clockTime(duration)}`;

  const seek = (seconds: number) =>
    onSeek(Math.max(0, Math.min(end, Math.round(seconds * STEPS_PER_SECOND) / STEPS_PER_SECOND)));
  function follow({nativeEvent}: GestureResponderEvent) {
    if (width > 0) {
      seek(((nativeEvent.pageX - leftEdge.current) / width) * end);
    }
  }

  return (
    <View>
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={text('video_position', 'Position in the video')}
        aria-valuetext={clock}
        accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
        onAccessibilityAction={({nativeEvent}) =>
          seek(time + (nativeEvent.actionName === 'increment' ? JUMP_SECONDS : -JUMP_SECONDS))
        }
        {...useArrowSteps(by => seek(time + by * JUMP_SECONDS), {isMirrored: false})}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={event => {
          leftEdge.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
          onDragChange(true);
          follow(event);
        }}
        onResponderMove={follow}
        onResponderRelease={event => {
          follow(event);
          onDragChange(false);
        }}
        onResponderTerminate={() => onDragChange(false)}
        style={styles.bar}>
        <View style={styles.track}>
          <View style={[styles.played, {transform: [{translateX: (share - 1) * width}]}]} />
        </View>
        <View style={[styles.thumb, {transform: [{translateX: (share - 0.5) * width}]}]} />
      </View>
      <CustomText type="P3_MEDIUM" color={WHITE}>
        {clock}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {justifyContent: 'center', height: 32},
  track: {
    height: 4,
    overflow: 'hidden',
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
    pointerEvents: 'none',
  },
  played: {flex: 1, backgroundColor: WHITE},
  thumb: {
    position: 'absolute',
    alignSelf: 'center',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: WHITE,
    pointerEvents: 'none',
  },
});
