import {useEffect, useRef} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';
import Animated, {useAnimatedStyle, useDerivedValue, withTiming} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {useExperiment} from '@/hooks/useExperiment';
import {leftToRight} from '@/i18n/bidi';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {formatCountdown} from './countdown';
import {FOLD_MS, useFastingTime} from './useFastingTime';

const [HEIGHT, ABOVE, BELOW, SLIDE] = [wp(44), wp(8), wp(16), wp(100)];
const NO_COUNTDOWN = {};

/** During Ramadan: the time until the fast begins or ends. */
export function FastingTimeBanner() {
  const record = useAppSelector(state => state.home.ramadan_countdown);
  const {remaining, isOpen} = useFastingTime(record ?? NO_COUNTDOWN);
  const isDrawn = useExperiment('ramadan-timer').isOn && Boolean(record?.image);

  const wasSeen = useRef(false);
  useEffect(() => {
    if (isDrawn && !wasSeen.current) {
      wasSeen.current = true;
      AnalyticService.recordEvent('ramadan_timer_widget_seen');
    }
  }, [isDrawn]);

  const open = useDerivedValue<number>(() => withTiming(isOpen ? 1 : 0, {duration: FOLD_MS}));
  const folding = useAnimatedStyle(() => ({
    height: open.get() * HEIGHT,
    marginTop: open.get() * ABOVE,
    marginBottom: open.get() * BELOW,
  }));
  const sliding = useAnimatedStyle(() => ({transform: [{translateY: (open.get() - 1) * SLIDE}]}));

  return (
    isDrawn && (
      <Animated.View aria-hidden={!isOpen} style={[styles.frame, folding]}>
        <Animated.View style={sliding}>
          <TouchableOpacity
            role="timer"
            onPress={() => AnalyticService.recordEvent('ramadan_timer_widget_tap')}
            style={styles.banner}>
            <Picture source={record?.image} resizeMode="stretch" style={StyleSheet.absoluteFill} />
            <CustomText type="H3" color={WHITE} textAlign="center" style={styles.timer}>
              {leftToRight(formatCountdown(remaining).join(' : '))}
            </CustomText>
            <CustomText type="P3_MEDIUM" color={WHITE} line={1} style={styles.title}>
              {record?.title}
            </CustomText>
          </TouchableOpacity>
        </Animated.View>
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  frame: {marginHorizontal: wp(20), overflow: 'hidden'},
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    height: HEIGHT,
  },
  timer: {minWidth: wp(112), fontVariant: ['tabular-nums']},
  title: {flexShrink: 1, opacity: 0.95},
});
