/*
 * Tells a tap from a hold on one round button and turns the finger's moves into a spoken question.
 * Touch down notes where the finger is, a long press sets `hold` to 'held', pulling down arms the
 * cancelling, and letting go sets 'released' or 'cancelled'. VoiceTurn acts on each change of
 * `hold` and reports back through `setTurn`, from which the ring, the pill and the block on new
 * presses are drawn. The refs carry what the touch handlers must read at once, while the state
 * carries what is drawn.
 */
import {useNavigation} from '@react-navigation/native';
import {Suspense, useEffect, useRef, useState} from 'react';
import {type GestureResponderEvent, Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {Boundary} from '@/components/Boundary';
import {forgetFailedPages, lazyPage} from '@/components/lazyPage';
import {colors, PRIMARY} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {AICharHead} from '@/screens/assistant/look/AICharHead';
import type {FloatingAIButtonProps} from '@/screens/assistant/shared/FloatingAIButton';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

import {FloatingAIFaceAnimation} from './FloatingAIFaceAnimation';
import {StatusPill} from './StatusPill';
import type {Hold, Turn} from './VoiceTurn';

/** Far more code than the button, which stands on home from the start. */
const VoiceTurn = lazyPage(() => import('./VoiceTurn'));

/**
 * In milliseconds: letting go after 200 is a tap and opens the assistant, while 350 is a hold and
 * starts a question.
 */
const HOLD_MS = 300;
/** The button stands near the foot of the screen: a longer way would leave it. */
const CANCEL_AT = 40;

/** A tap opens the assistant. Who holds it asks their question at once, and hears the answer here. */
export default function FloatingButton({transparent = false}: FloatingAIButtonProps) {
  const text = useText();
  const navigation = useNavigation();
  const gate = useSignInGate();
  const isCalm = useReducedMotion();
  /** Undefined until the first question by voice. */
  const [hold, setHold] = useState<Hold>();
  // Written only by VoiceTurn. The idle start keeps pill and ring away until it reports something
  // else.
  const [turn, setTurn] = useState<Turn>({isRecording: false, step: 'idle'});
  const startY = useRef(0);
  // True from a long press that was let through until its release. `onPressOut` follows plain taps
  // too, and without this flag a tap would set `hold` to 'released'.
  const isHolding = useRef(false);
  /** The finger has gone far enough down. A quick one lets go before that is drawn. */
  const willCancel = useRef(false);
  const [isArmed, setArmed] = useState(false);
  // Ref and state change together: `release` reads the ref, the pill is drawn from the state.
  const arm = (isOn: boolean) => {
    willCancel.current = isOn;
    setArmed(isOn);
  };

  const pull = ({nativeEvent}: GestureResponderEvent) => {
    // Only the way down counts, measured from touch down. Pressed at 700, the finger is not far at
    // 739 and is at 740; moving up gives a negative way. Before the hold begins it is never far.
    const isFar = isHolding.current && nativeEvent.pageY - startY.current >= CANCEL_AT;
    // Moves come in a stream, so only crossing the limit, either way, gives a haptic and a redraw.
    // Going back above it disarms again.
    if (isFar !== willCancel.current) {
      haptic(isFar ? 'impactMedium' : 'impactLight');
      arm(isFar);
    }
  };
  const release = () => {
    if (isHolding.current) {
      isHolding.current = false;
      // Must read the ref before `arm(false)` clears it, or each hold would end as 'released'.
      setHold(willCancel.current ? 'cancelled' : 'released');
      arm(false);
    }
  };
  const open = () => {
    // A question on its way out is not interrupted by leaving the page. While the answer is
    // awaited, a tap opens the assistant again.
    if (turn.step === 'sending') {
      return;
    }
    haptic('impactLight');
    if (gate()) {
      AnalyticService.recordEvent('movaro_ai_button_tapped', null, {
        Screen: 'FloatingButton',
        Source: 'floating_button',
        Is_Logged_In: true,
        icon_animation: isCalm ? 'disabled' : 'enabled',
      });
      navigation.navigate('MovaroAIModal');
    }
  };
  return (
    <View style={[styles.layer, !transparent && styles.overPage]}>
      <View>
        {turn.isRecording && <Ring />}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('movaroAI_title', 'Movaro AI')}
          accessibilityHint={text('assistant_hold_to_talk', 'Hold and speak')}
          delayLongPress={HOLD_MS}
          // However far the finger goes, the button hears of its release.
          pressRetentionOffset={2000}
          onPressIn={({nativeEvent}) => {
            startY.current = nativeEvent.pageY;
            // Loading starts at touch down, so the code has the length of the hold as a head
            // start.
            void VoiceTurn.preload();
          }}
          onPressMove={pull}
          onPressOut={release}
          onPress={open}
          onLongPress={() => {
            // The gate is asked here as well, since a hold never passes through `open`. If it
            // refuses, `isHolding` stays false and the release does nothing.
            if (turn.step !== 'sending' && gate()) {
              haptic('impactMedium');
              isHolding.current = true;
              // The first hold mounts VoiceTurn, which then stays, as `hold` never goes back to
              // undefined. Later holds come from 'released' or 'cancelled', so the value changes
              // and its effect runs again.
              setHold('held');
            }
          }}
          style={[styles.button, turn.isRecording && styles.recording]}>
          {isCalm ? (
            <AICharHead width={FACE} height={FACE} />
          ) : (
            <FloatingAIFaceAnimation size={FACE} />
          )}
        </Pressable>
        <StatusPill status={isArmed ? 'armed' : turn.isRecording ? 'recording' : turn.step} />
        {hold && (
          <Boundary
            name="A question by voice"
            of={hold}
            onError={forgetFailedPages}
            fallback={() => hold === 'held' && <StatusPill status="offline" />}>
            <Suspense fallback={hold === 'held' && <StatusPill status="awaiting" />}>
              <VoiceTurn hold={hold} onChange={setTurn} />
            </Suspense>
          </Boundary>
        )}
      </View>
    </View>
  );
}

/** Pulses while the microphone is open. */
function Ring() {
  const pulse = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end and `true` runs every second pass backwards, so a full pulse takes
    // 1600 ms. The ring is mounted only while recording.
    pulse.set(withRepeat(withTiming(1, {duration: 800}), -1, true));
  }, [pulse]);
  // At 0 the ring is opaque and in its own size, at 1 it is half clear and 12% larger; halfway
  // that makes 0.75 and 1.06.
  const pulsing = useAnimatedStyle(() => ({
    opacity: 1 - 0.5 * pulse.get(),
    transform: [{scale: 1 + 0.12 * pulse.get()}],
  }));
  return <Animated.View style={[styles.ring, pulsing]} />;
}

const SIDE = wp(56);
const FACE = wp(44);
/**
 * The ring's outer edge stands RING + 2 = 6 beyond the button. With a border of 4, a gap of 2
 * stays between them.
 */
const RING = 4;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  /** Above the button of the cart. */
  overPage: {
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingEnd: wp(16),
    paddingBottom: hp(96),
  },
  button: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: SIDE / 2,
    backgroundColor: colors.white,
    boxShadow: '0 6px 20px rgba(60, 20, 120, 0.18)',
    userSelect: 'none',
  },
  recording: {borderColor: PRIMARY, backgroundColor: '#F2E6FD'},
  ring: {
    position: 'absolute',
    top: -RING - 2,
    bottom: -RING - 2,
    start: -RING - 2,
    end: -RING - 2,
    borderWidth: RING,
    borderColor: PRIMARY,
    borderRadius: SIDE,
    boxShadow: '0 0 8px rgba(124, 28, 218, 0.8)',
  },
});
