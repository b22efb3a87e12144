import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import type {LoadingState} from './loadingLooks';
import {LoadingVisuals} from './LoadingVisuals';
import {useChatLoadingAnimations} from './useChatLoadingAnimations';

/** Stands where the answer will come. */
export function ChatLoadingIndicator({state = 'loading'}: {state?: LoadingState}) {
  const text = useText();
  const {config, pulse, fadeText} = useChatLoadingAnimations(state);
  const pulsing = useAnimatedStyle(() => ({transform: [{scale: pulse.get()}]}));
  const fading = useAnimatedStyle(() => ({opacity: fadeText.get()}));
  return (
    <Animated.View aria-live="polite" style={[styles.row, pulsing]}>
      <Icon name={config.icon} size={wp(18)} color={config.iconColor} />
      <Animated.View style={[styles.phrase, fading]}>
        <CustomText line={1} color={colors.TextUnselected}>
          {text(config.key, config.text)}
        </CustomText>
      </Animated.View>
      <LoadingVisuals key={config.visual} visual={config.visual} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: wp(8)},
  phrase: {flexShrink: 1},
});
