import {type ComponentProps, type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {mirrored, TOWARDS_END} from '@/screens/pearls/look/mirrored';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {usePearlFallback} from '@/screens/pearls/look/tierColors';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierDetails} from '@/store/pearls/pearlsSelectors';
import {hp, normalize, wp} from '@/utils/sizing';

import {TOOLTIP_NUDGE, type useProgressAnimation} from './useProgressAnimation';

const TRACK_HEIGHT = hp(20);
const COIN = wp(28);
/** Wider than any count: the pill is centred in it. */
const PILL_ROOM = wp(200);
const ALONG = {start: {x: TOWARDS_END > 0 ? 0 : 1, y: 0}, end: {x: TOWARDS_END > 0 ? 1 : 0, y: 0}};

type BorderProps = Pick<ComponentProps<typeof Animated.View>, 'style' | 'onLayout'> & {
  children: ReactNode;
};

/** A frosted pill with a white rim. */
const GradientBorder = ({style, onLayout, children}: BorderProps) => (
  <Animated.View onLayout={onLayout} style={[styles.pill, style]}>
    <Gradient
      colors={['rgba(255, 255, 255, 0.35)', pearlsTheme.surface]}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </Animated.View>
);

type Props = Omit<
  ReturnType<typeof useProgressAnimation>,
  'retainValueTransform' | 'progressContainerStyles'
>;

/** The track with its fill, and the member's count that rides on the fill's end. */
export function ProgressBar({
  barStyles,
  progressBarStyles,
  borderRadiusStyles,
  tooltipStyles,
  tooltipAlignmentStyles,
  onPillWidth,
}: Props) {
  const {spaceSeparated} = useCurrencyFormatter();
  const {getPearlProgressFallback} = usePearlFallback();
  const tier = useAppSelector(selectInViewTierDetails);
  const {progress_pearls: count = 0, icon} = useAppSelector(selectPearlLoyaltyData) ?? {};
  const colorAt = (index: number) =>
    tier?.ui_config?.progress_colors?.[index] || getPearlProgressFallback(index, tier?.level);

  const pillOpacity = useSharedValue(0);
  useEffect(() => {
    pillOpacity.set(withSpring(count === 0 ? 0 : 1));
  }, [count, pillOpacity]);
  const pillFade = useAnimatedStyle(() => ({opacity: pillOpacity.get()}));

  return (
    <>
      <Animated.View style={[styles.track, borderRadiusStyles]}>
        <Animated.View style={[styles.whole, barStyles]}>
          <Animated.View style={[styles.whole, progressBarStyles, borderRadiusStyles]}>
            <Gradient {...ALONG} colors={[colorAt(0), colorAt(1)]} style={styles.whole} />
          </Animated.View>
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.anchor, tooltipStyles]}>
        <Animated.View style={[styles.pillGroup, pillFade]}>
          <GradientBorder
            style={tooltipAlignmentStyles}
            onLayout={({nativeEvent}) => onPillWidth(nativeEvent.layout.width)}>
            <CustomText type="AEONIK_BLACK" line={1} textAlign="center" style={styles.count}>
              {spaceSeparated(count)}
            </CustomText>
          </GradientBorder>
          <View style={styles.pointer}>
            <PearlsIcons.Triangle />
          </View>
        </Animated.View>
        <Picture source={icon} style={[styles.coin, mirrored]} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  track: {height: TRACK_HEIGHT, overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.05)'},
  whole: {flex: 1, overflow: 'hidden'},
  anchor: {position: 'absolute', top: 0, start: 0, zIndex: 1, pointerEvents: 'none'},
  pillGroup: {
    position: 'absolute',
    bottom: hp(6),
    start: TOOLTIP_NUDGE - PILL_ROOM / 2,
    width: PILL_ROOM,
    alignItems: 'center',
  },
  pill: {
    overflow: 'hidden',
    borderRadius: 100,
    borderWidth: 1,
    borderColor: pearlsTheme.surface,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  count: {
    fontSize: normalize(24),
    lineHeight: normalize(28),
    letterSpacing: -wp(0.4),
    paddingHorizontal: wp(10),
    paddingVertical: hp(2),
  },
  pointer: {marginTop: -StyleSheet.hairlineWidth},
  coin: {position: 'absolute', top: -wp(4), start: wp(18) - COIN, width: COIN, height: COIN},
});
