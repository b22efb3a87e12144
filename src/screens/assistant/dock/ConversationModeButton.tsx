import {useEffect} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {Icon} from '@/components/Icon';
import {colors, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {type ConversationState, useWaveform} from '@/screens/assistant/voice/WaveformProvider';
import {wp} from '@/utils/sizing';

type Props = {
  /** The customer talks with the assistant. */
  isActive?: boolean;
  onPress: () => void;
  disabled?: boolean;
};

type Look = {icon: string; color: string; ground: string; border: string};

const GREEN = '#4CAF50';
/** A second microphone beside the one that writes would say the same. */
const OFF: Look = {icon: 'voice', color: WHITE, ground: colors.button, border: colors.button};
const PHASES: Record<ConversationState, Look> = {
  idle: {icon: 'stop-line', color: colors.red.tag, ground: WHITE, border: colors.border},
  listening: {icon: 'mic-line', color: colors.success, ground: '#E8F5E9', border: GREEN},
  processing: {icon: 'loader-4-line', color: '#FF9800', ground: '#FFF8E1', border: '#FF9800'},
  speaking: {icon: 'volume-up-line', color: '#2196F3', ground: '#E3F2FD', border: '#2196F3'},
};

/** Starts the conversation by voice, shows what it does, and ends it. */
export function ConversationModeButton({isActive = false, onPress, disabled = false}: Props) {
  const text = useText();
  const {conversationState} = useWaveform();
  const {icon, color, ground, border} = isActive ? PHASES[conversationState] : OFF;

  const isPulsing = isActive && !disabled && conversationState === 'listening';
  const pulse = useSharedValue(0);
  useEffect(() => {
    pulse.set(isPulsing ? withRepeat(withTiming(1, {duration: 800}), -1, true) : 0);
  }, [isPulsing, pulse]);
  const pulsing = useAnimatedStyle(() => ({
    opacity: 1 - 0.4 * pulse.get(),
    transform: [{scale: 1 + 0.2 * pulse.get()}],
  }));
  return (
    <View style={disabled && styles.disabled}>
      <Animated.View style={pulsing}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={
            isActive
              ? text('movaroAI_stop_conversation', 'Stop Conversation Mode')
              : text('movaroAI_start_conversation', 'Start Conversation Mode')
          }
          {...chosen(isActive)}
          aria-disabled={disabled}
          // A button that is switched off still takes the tap from what lies beneath it.
          onPress={() => {
            if (!disabled) {
              haptic('impactMedium');
              onPress();
            }
          }}
          style={[styles.circle, {backgroundColor: ground, borderColor: border}]}>
          <Icon name={icon} size={wp(20)} color={color} />
        </Pressable>
      </Animated.View>
      {isActive && !disabled && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: {opacity: 0.5},
  circle: {
    width: wp(40),
    height: wp(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: wp(20),
  },
  dot: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: wp(10),
    height: wp(10),
    borderWidth: 1,
    borderColor: WHITE,
    borderRadius: wp(5),
    backgroundColor: GREEN,
    pointerEvents: 'none',
  },
});
