/*
 * Turns one status into a small coloured label above its parent. The status picks a look from a
 * table, and the look gives the text, the ground and whether a spinner turns. While recording, a
 * second label above it tells how to cancel. The container takes no touches and stays mounted
 * without a label, so screen readers have a live region in which to notice the next text.
 */
import {Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import type {VoiceStep} from './useVoiceTurn';

const RED = 'rgba(220, 53, 69, 0.9)';
const GREY = 'rgba(100, 100, 100, 0.9)';
/**
 * The ground of a look that names none, such as 'sending'.
 */
const BLACK = 'rgba(0, 0, 0, 0.8)';

/**
 * The steps come from the voice turn; 'recording' and 'armed' are worked out by the button, which
 * puts 'armed' first.
 */
type Status = VoiceStep | 'recording' | 'armed';
/**
 * `key` lacks its prefix: 'timeout' is looked up as 'assistant_timeout'.
 */
type Look = {key: string; english: string; ground?: string; isBusy?: true};

/**
 * Partial on purpose: 'idle' has no look and so draws no pill. A new step without an entry here
 * would stay just as silent.
 */
const LOOKS: Partial<Record<Status, Look>> = {
  recording: {key: 'release', english: 'Release to send'},
  armed: {key: 'release_to_cancel', english: 'Release to cancel', ground: RED},
  sending: {key: 'sending_voice', english: 'Sending…', isBusy: true},
  awaiting: {key: 'voice_working', english: 'One moment…', isBusy: true},
  cancelled: {key: 'cancelled', english: 'Cancelled', ground: GREY},
  unheard: {key: 'hold_to_talk', english: 'Hold and speak', ground: GREY},
  offline: {key: 'offline', english: 'No internet connection', ground: RED},
  no_session: {key: 'no_session', english: 'Failed to start session', ground: RED},
  timeout: {key: 'timeout', english: 'Connection timeout', ground: RED},
  failed: {key: 'voice_not_sent', english: 'Failed to send. Please try again.', ground: RED},
};

/** Says above the button what has become of the customer's question. */
export function StatusPill({status}: {status: Status}) {
  const text = useText();
  const look = LOOKS[status];
  return (
    <View aria-live="polite" style={styles.place}>
      {status === 'recording' && (
        <View style={styles.hint}>
          <CustomText type="P10_MEDIUM" color={WHITE} style={styles.faint}>
            {text('assistant_swipe_hint', 'Drag down to cancel')}
          </CustomText>
        </View>
      )}
      {look && (
        <View style={[styles.pill, {backgroundColor: look.ground ?? BLACK}]}>
          {look.isBusy && <Spinner size={14} color={WHITE} />}
          <CustomText type="P11_MEDIUM" color={WHITE} line={1}>
            {text(`assistant_${look.key}`, look.english)}
          </CustomText>
        </View>
      )}
    </View>
  );
}

/**
 * `bottom: '100%'` sets the lower edge on the parent's top, and being absolute it never moves the
 * button. It needs its own width, because the parent is only as wide as the button.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: '100%',
    end: 0,
    alignItems: 'flex-end',
    gap: wp(6),
    width: wp(260),
    marginBottom: wp(12),
    pointerEvents: 'none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: wp(12),
    paddingVertical: wp(8),
    borderRadius: 16,
  },
  hint: {
    paddingHorizontal: wp(10),
    paddingVertical: wp(5),
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  faint: {opacity: 0.9},
});
