import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';
import {shallowEqual} from 'react-redux';

import {CustomText} from '@/components/CustomText';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {useTier} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {ProgressBar} from './ProgressBar';
import {selectTierProgress} from './tierProgress';
import {useProgressAnimation} from './useProgressAnimation';

const INSET = wp(16);
const [DOT, GAP, LABEL] = [hp(8), wp(14), normalize(20)];

type PointProps = {value?: string; hideLabel?: boolean; style?: StyleProp<ViewStyle>};

const Point = ({value = '', hideLabel = false, style}: PointProps) => (
  <View style={[styles.point, style]}>
    <View style={styles.dot} />
    {!hideLabel && (
      <CustomText
        type="AEONIK_BOLD"
        line={1}
        textAlign="center"
        fontSize={normalize(16)}
        lineHeight={LABEL}>
        {value}
      </CustomText>
    )}
  </View>
);

/** How far the member has come on the tier in view, with the counts that keep and end it. */
export function ProgressV2() {
  const text = useText();
  const {spaceSeparated} = useCurrencyFormatter();
  const {isFirstTier, isFinalTier, isCurrentTierInView} = useTier();
  const {count, upper, retain, fraction} = useAppSelector(selectTierProgress, shallowEqual);
  const {retainValueTransform, progressContainerStyles, ...bar} = useProgressAnimation();

  const retainLabel = spaceSeparated(retain);
  const labelShift = retainLabel.length > 3 ? -wp(2.5) * retainLabel.length : 0;
  // A tier may be kept with no more than it begins with; the label then stays on the screen.
  const retainStart = isFinalTier ? '50%' : Math.max(0, retainValueTransform - INSET + labelShift);
  const spokenCount = isFinalTier ? `${count}` : `${count} / ${upper}`;

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      aria-label={text('pearls_tier_progress', 'Progress on this level')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      aria-valuetext={isCurrentTierInView ? spokenCount : undefined}
      style={[styles.block, progressContainerStyles]}>
      <ProgressBar {...bar} />
      <View style={styles.points}>
        {retain !== 0 && !isFirstTier && isCurrentTierInView && (
          <Point value={retainLabel} style={[styles.retain, {start: retainStart}]} />
        )}
        {!isCurrentTierInView && !isFinalTier && (
          <Point hideLabel style={isFirstTier && styles.first} />
        )}
        <Point
          value={spaceSeparated(upper)}
          hideLabel={!isCurrentTierInView || isFinalTier}
          style={[styles.end, isCurrentTierInView && isFinalTier && styles.unseen]}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: {marginTop: hp(42), marginBottom: hp(4)},
  // As high with labels as without, so that the page stays still while the tiers turn.
  points: {
    flexDirection: 'row',
    height: DOT + GAP + LABEL,
    marginTop: -hp(14),
    marginHorizontal: INSET,
  },
  point: {alignItems: 'center', gap: GAP},
  dot: {width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: 'rgba(0, 0, 0, 0.12)'},
  retain: {position: 'absolute'},
  first: {marginStart: -INSET / 2},
  end: {marginStart: 'auto'},
  unseen: {opacity: 0},
});
