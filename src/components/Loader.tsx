import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  FadeIn,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {useIsLate} from '@/hooks/useIsLate';
import {useText} from '@/hooks/useText';
import {longWaitText} from '@/services/api/errors';
import {hp, normalize, wp} from '@/utils/sizing';

import {ButtonV2} from './buttons/ButtonV2';
import {CustomText} from './CustomText';
import {Layer} from './LayerHost';
import {LoadingMark} from './LoadingMark';

/** Whoever still waits after this wants to know why. */
const PATIENCE = 5000;

type LoaderProps = {
  customMessage?: string;
  size?: number;
  /** For a wait that may be given up; without it the system's Back does nothing at first. */
  onBack?: () => void;
};

/**
 * Covers the whole screen, back button included, until its owner takes it away. After a long wait the
 * customer may uncover the page: what it waits for goes on.
 */
export default function Loader(props: LoaderProps) {
  const [isGivenUp, setGivenUp] = useState(false);
  const giveUp = () => {
    setGivenUp(true);
    props.onBack?.();
  };
  return (
    !isGivenUp && (
      <Layer>
        <LoaderView {...props} onGiveUp={giveUp} />
      </Layer>
    )
  );
}

function LoaderView({
  customMessage = '',
  size = 70,
  onBack,
  onGiveUp,
}: LoaderProps & {onGiveUp: () => void}) {
  const text = useText();
  const isLate = useIsLate();
  useBackRequest(true, () => (isLate ? onGiveUp() : onBack?.()));

  const hasMessage = customMessage !== '';
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(hasMessage ? withDelay(PATIENCE, withSpring(1)) : withTiming(0));
  }, [hasMessage, progress]);
  const messageStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.6, 1], [0, 1], 'clamp'),
    transform: [{translateY: (-progress.get() * size) / 4}],
  }));

  return (
    <Animated.View entering={FadeIn.duration(150)} style={styles.layer}>
      <LoadingMark size={size} color={colors.white} />
      {hasMessage && (
        <CustomText
          animated
          type="P2_MEDIUM"
          color={colors.white}
          textAlign="center"
          lineHeight={normalize(20)}
          style={[styles.message, messageStyle]}>
          {customMessage}
        </CustomText>
      )}
      {isLate && (
        <Animated.View entering={FadeIn} style={styles.late}>
          <CustomText type="P2_MEDIUM" color={colors.white} textAlign="center">
            {longWaitText()}
          </CustomText>
          <ButtonV2 variant="default" size="small" onPress={onGiveUp}>
            {onBack ? text('go_back') : text('close')}
          </ButtonV2>
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: hp(8),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  message: {maxWidth: wp(260)},
  late: {alignItems: 'center', gap: hp(12)},
});
