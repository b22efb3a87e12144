import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {AICharHead} from '@/screens/assistant/look/AICharHead';
import {useAvatarMotion} from '@/screens/assistant/look/useAvatarMotion';
import {useWaveform} from '@/screens/assistant/voice/WaveformProvider';
import {hp, wp} from '@/utils/sizing';

import {AIHeadBlurGlow, getAIHeadBlurGlowOuterSize} from './AIHeadBlurGlow';
import {DOCK_FADE, DockSvgBackground} from './DockSvgBackground';
import {VoiceChatCenterGlowLabel} from './VoiceChatCenterGlowLabel';

type Props = {
  isConnected: boolean;
  isMuted: boolean;
  /** The last attempt to connect has failed. */
  hasFailed?: boolean;
  onStop: () => void;
  onToggleMute: () => void;
  /** The customer has heard enough of what the assistant says. */
  onInterrupt: () => void;
  onRetry: () => void;
};

/** In place of the dock while the customer talks with the assistant. */
export function VoiceChatButton(props: Props) {
  const {isConnected, isMuted, hasFailed = false, onStop, onToggleMute} = props;
  const text = useText();
  const {conversationState, isUserSpeaking} = useWaveform();
  const isHeard = isConnected && !isMuted && isUserSpeaking;
  const [size, setSize] = useState({width: 0, height: 0});
  return (
    <View style={styles.bar} onLayout={({nativeEvent: {layout}}) => setSize(layout)}>
      <DockSvgBackground {...size} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('movaroAI_stop_conversation', 'Stop Conversation Mode')}
        onPress={() => {
          haptic('impactMedium');
          onStop();
        }}
        style={[styles.side, styles.white]}>
        <Icon name="close-line" size={wp(30)} color={colors.TextSelected} />
      </Pressable>
      <View style={styles.centre}>
        {hasFailed && !isConnected ? (
          <Pressable accessibilityRole="button" onPress={props.onRetry} style={styles.textDock}>
            <CustomText type="P1_MEDIUM" textAlign="center" color={colors.TextSelected}>
              {text('assistant_voice_failed', 'No connection')}
            </CustomText>
            <CustomText type="P2_BOLD" textAlign="center" color={colors.primary}>
              {text('retry', 'Try again')}
            </CustomText>
          </Pressable>
        ) : !isConnected || conversationState === 'processing' ? (
          <View style={styles.textDock}>
            <VoiceChatCenterGlowLabel
              color={isConnected ? colors.black : '#190C26'}
              label={
                isConnected
                  ? text('assistant_voice_working', 'One moment…')
                  : text('assistant_voice_connecting', 'Connecting…')
              }
            />
          </View>
        ) : (
          <Head isMuted={isMuted} onInterrupt={props.onInterrupt} />
        )}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={
          isMuted
            ? text('assistant_unmute_microphone', 'Turn the microphone on')
            : text('assistant_mute_microphone', 'Turn the microphone off')
        }
        {...chosen(isMuted)}
        onPress={() => {
          haptic('impactLight');
          onToggleMute();
        }}
        style={[styles.side, isMuted ? styles.muted : isHeard ? styles.heard : styles.white]}>
        <Icon
          name={isMuted ? 'mic-off-line' : 'mic-line'}
          size={wp(30)}
          color={isMuted ? colors.danger : isHeard ? GREEN : colors.TextSelected}
        />
      </Pressable>
    </View>
  );
}

/** The assistant while it listens or speaks, in a light that follows the voices. */
function Head({isMuted, onInterrupt}: {isMuted: boolean; onInterrupt: () => void}) {
  const text = useText();
  const {audioLevels, conversationState} = useWaveform();
  const isSpeaking = conversationState === 'speaking';
  const {avatarStyle, handleAvatarPress} = useAvatarMotion(true);

  const loudness = audioLevels.reduce((sum, level) => sum + level, 0) / (audioLevels.length || 1);
  const light = useSharedValue(0);
  useEffect(() => {
    light.set(withTiming(loudness, {duration: LIGHT_MS / 4}));
  }, [light, loudness]);
  const glowing = useAnimatedStyle(() => ({
    opacity: 0.7 + 0.3 * light.get(),
    transform: [{scale: 0.8 + 0.4 * light.get()}],
  }));
  return (
    <>
      <Animated.View style={[styles.glow, glowing]}>
        <AIHeadBlurGlow />
      </Animated.View>
      <Animated.View style={avatarStyle}>
        <AICharHead width={HEAD} height={HEAD} />
        {isSpeaking && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text('assistant_interrupt', 'Interrupt the assistant')}
            onPress={() => {
              handleAvatarPress();
              onInterrupt();
            }}
            style={styles.headInterruptHit}
          />
        )}
      </Animated.View>
      <View style={styles.tapToMuteHint}>
        <CustomText type="P4" textAlign="center" aria-live="polite" color={colors.secondary.light}>
          {isSpeaking
            ? text('assistant_tap_to_interrupt', 'Tap to interrupt')
            : isMuted
              ? text('assistant_tap_to_unmute', 'Tap the microphone to talk')
              : text('assistant_speak_now', 'I am listening')}
        </CustomText>
      </View>
    </>
  );
}

const GREEN = '#4CAF50';
const LIGHT_MS = 920;
const SIDE = wp(80);
const HEAD = wp(88);
const LIFT = hp(56);
const GLOW = getAIHeadBlurGlowOuterSize();

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    minHeight: SIDE,
    paddingTop: DOCK_FADE * 2,
    paddingHorizontal: wp(16),
    pointerEvents: 'box-none',
  },
  side: {
    zIndex: 1,
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: LIFT,
    borderRadius: SIDE / 2,
  },
  white: {backgroundColor: WHITE, boxShadow: '0 8px 14px rgba(0, 0, 0, 0.04)'},
  muted: {backgroundColor: '#FFFFFFDB'},
  heard: {borderWidth: 2, borderColor: GREEN, backgroundColor: '#E8F5E9'},
  centre: {flex: 1, alignItems: 'center', pointerEvents: 'box-none'},
  textDock: {minHeight: SIDE, marginBottom: LIFT, justifyContent: 'center'},
  glow: {
    position: 'absolute',
    top: (HEAD - GLOW) / 2,
    alignSelf: 'center',
    pointerEvents: 'none',
  },
  headInterruptHit: StyleSheet.absoluteFill,
  tapToMuteHint: {height: hp(100), paddingTop: hp(8), paddingHorizontal: wp(8)},
});
