import {useEffect, useEffectEvent, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {Icon} from '@/components/Icon';
import {BORDER, colors, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {spring} from '@/screens/assistant/look/springs';
import {wp} from '@/utils/sizing';

import {WaveformLine} from './WaveformLine';

export type AudioChatProps = {
  /** Whether a recording may start. */
  isReady?: boolean;
  startRecording: () => Promise<void>;
  /** Gives nothing when there is no recording. */
  stopRecording: () => Promise<Int16Array | null>;
  sendAudioMessage: (samples: Int16Array) => unknown;
  /** How loud it is, from 0 to 255. */
  frequencies?: number[];
  isRecording?: boolean;
  onStartRecording?: () => void;
  /** Also when the recording cannot be stopped. */
  onCancelRecording?: () => void;
  /** What a tap on the microphone does instead of recording; a longer press still records. */
  onMicPress?: () => void;
  /** That tap has switched dictation on. */
  isListening?: boolean;
  /** In seconds. */
  maxRecordingDuration?: number;
};

const NONE: number[] = [];
const WARNING_SECONDS = 2;

/** The microphone of the composer; while it records, a row with the way to send it or to drop it. */
export function AudioChat(props: AudioChatProps) {
  const {isReady = true, isRecording = false, isListening = false, onMicPress} = props;
  const text = useText();

  const start = async () => {
    haptic('impactLight');
    if (!isReady) {
      return;
    }
    try {
      await props.startRecording();
      props.onStartRecording?.();
    } catch (error) {
      console.log('❌ Error starting recording:', error);
    }
  };

  if (isRecording) {
    return <RecordingRow {...props} />;
  }
  const isDisabled = !onMicPress && !isReady;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={
        onMicPress
          ? text('assistant_dictate', 'Dictate; hold to send a voice message')
          : text('assistant_record', 'Record a voice message')
      }
      {...chosen(isListening)}
      hitSlop={10}
      disabled={isDisabled}
      onPress={onMicPress ?? (() => void start())}
      onLongPress={onMicPress && (() => void start())}
      style={({pressed}) => [styles.mic, (isDisabled || pressed) && styles.faded]}>
      <Icon name="mic-line" size={wp(22)} color={isListening ? colors.button : INK} />
    </Pressable>
  );
}

function RecordingRow({
  stopRecording,
  sendAudioMessage,
  frequencies = NONE,
  onCancelRecording,
  maxRecordingDuration: limit = 15,
}: AudioChatProps) {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const [seconds, setSeconds] = useState(0);

  const tellLost = () =>
    openSnackbar({
      variant: 'error',
      position: 'top',
      message: text(
        'assistant_recording_lost',
        'Your voice message was not sent. Please try again.',
      ),
    });
  /** A full recording may have gone out by itself; one that the customer sends is there, or lost. */
  const send = async (isAsked = false) => {
    try {
      const samples = await stopRecording();
      if (samples) {
        await sendAudioMessage(samples);
      } else if (isAsked) {
        tellLost();
      }
    } catch (error) {
      console.log('Error stopping recording:', error);
      onCancelRecording?.();
      tellLost();
    }
  };
  const drop = async () => {
    haptic('impactLight');
    try {
      await stopRecording();
    } catch (error) {
      console.log('Error cancelling recording:', error);
    }
    onCancelRecording?.();
  };

  const isFull = seconds >= limit;
  useEffect(() => {
    if (!isFull) {
      const clock = setInterval(() => setSeconds(passed => Math.min(passed + 1, limit)), 1000);
      return () => clearInterval(clock);
    }
    return undefined;
  }, [isFull, limit]);
  const sendFull = useEffectEvent(() => void send());
  useEffect(() => {
    if (isFull) {
      sendFull();
    }
  }, [isFull]);

  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withSpring(1, spring(40, 8)));
  }, [shown]);
  const rising = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateY: (1 - shown.get()) * 10}],
  }));
  const time = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')} / ${limit}`;
  return (
    <Animated.View style={[styles.row, rising]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('assistant_drop_recording', 'Delete the recording')}
        onPress={() => void drop()}
        style={[styles.circle, styles.drop]}>
        <Icon name="delete-bin-line" size={wp(20)} color={colors.danger} />
      </Pressable>
      <View style={styles.wave}>
        <WaveformLine frequencies={frequencies} />
        <CustomText
          type="P3_MEDIUM"
          accessibilityRole="timer"
          color={seconds >= limit - WARNING_SECONDS ? colors.danger : colors.button}>
          {inOrder(time)}
        </CustomText>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('assistant_send_recording', 'Send the recording')}
        onPress={() => {
          haptic('impactLight');
          void send(true);
        }}
        style={[styles.circle, styles.send]}>
        <Icon name="send-plane-fill" size={wp(20)} color={WHITE} />
      </Pressable>
    </Animated.View>
  );
}

const INK = '#6B7280';
const SIDE = wp(40);

const styles = StyleSheet.create({
  mic: {width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center'},
  faded: {opacity: 0.5},
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  circle: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  drop: {borderWidth: 1, borderColor: BORDER, backgroundColor: WHITE},
  send: {backgroundColor: colors.button},
  wave: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    overflow: 'hidden',
  },
});
