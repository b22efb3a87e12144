import {useEffect, useId} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, {G, LinearGradient, Path, Stop} from 'react-native-svg';

import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {TrackingStep} from '@/records/orderTrack';
import {wp} from '@/utils/sizing';

import {arcOf, CENTRE} from './arc';

const DONE = '#9719B9';
const PENDING = '#E0E0E0';
const WIDTH = 9;
const PEN = {fill: 'none', strokeLinecap: 'round'} as const;

const AnimatedPath = Animated.createAnimatedComponent(Path);
const percent = (units: number) => `${(100 * units) / 160}%`;

type Segment = ReturnType<typeof arcOf>['segments'][number];

function CurrentSegment({segment: {start, end, path}, index}: {segment: Segment; index: number}) {
  // In a browser the arcs of all open pages share one space of ids.
  const id = `activeGradient-${index}-${useId().replace(/\W/g, '')}`;
  const isSeen = useIsSeen();
  const width = useSharedValue(WIDTH);
  useEffect(() => {
    if (isSeen) {
      width.set(withRepeat(withTiming(12, {duration: 800}), -1, true));
    }
    return () => {
      cancelAnimation(width);
      width.set(WIDTH);
    };
  }, [isSeen, width]);
  const pulse = useAnimatedProps(() => ({strokeWidth: width.get()}));

  return (
    <>
      <LinearGradient
        id={id}
        x1={percent(start.x)}
        y1={percent(start.y)}
        x2={percent(end.x)}
        y2={percent(end.y)}>
        <Stop offset="0%" stopColor={DONE} />
        <Stop offset="50%" stopColor="#B76AD1" />
        <Stop offset="100%" stopColor="#F2F4F7" />
      </LinearGradient>
      <AnimatedPath {...PEN} d={path} stroke={`url(#${id})`} animatedProps={pulse} />
    </>
  );
}

type Props = {data?: TrackingStep[]; centerImage?: string};

/** The steps of an order round a picture: done ones solid, the current one pulsing. */
export function TrackingStatusCircle({data = [], centerImage}: Props) {
  const {segments, turn} = arcOf(data.length);
  return (
    <View aria-hidden style={styles.disc}>
      <View style={styles.middle}>
        {centerImage ? (
          <Picture source={centerImage} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <View style={styles.placeholder} />
        )}
      </View>
      <View style={styles.canvas}>
        <Svg width={wp(163)} height={wp(163)} viewBox="-1.5 -1.5 163 163">
          <G transform={`rotate(${turn} ${CENTRE} ${CENTRE})`}>
            {segments.map((segment, index) => {
              const {stage, is_active, is_done} = data[index] ?? {};
              return is_active && !is_done ? (
                <CurrentSegment key={stage ?? index} segment={segment} index={index} />
              ) : (
                <Path
                  {...PEN}
                  key={stage ?? index}
                  d={segment.path}
                  stroke={is_done ? DONE : PENDING}
                  strokeWidth={WIDTH}
                />
              );
            })}
          </G>
        </Svg>
      </View>
    </View>
  );
}

const circle = (size: number) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(size),
    height: wp(size),
    borderRadius: wp(size / 2),
  }) as const;

const styles = StyleSheet.create({
  disc: {...circle(160), alignSelf: 'center', backgroundColor: colors.white},
  canvas: {position: 'absolute', top: wp(-1.5), start: wp(-1.5)},
  middle: {...circle(130), overflow: 'hidden'},
  placeholder: {...circle(60), backgroundColor: colors.secondary.light},
});
