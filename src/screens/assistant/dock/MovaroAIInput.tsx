import {type ReactNode, useState} from 'react';
import {type LayoutRectangle, Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CustomTextInput} from '@/components/CustomTextInput';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {colors, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {isSendKey} from '@/device/keys';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import {hp, wp} from '@/utils/sizing';

import {AudioChat, type AudioChatProps} from './AudioChat';
import {composerVisualLineCount} from './composerLines';
import {TTVShimmerBorder} from './TTVShimmerBorder';

/** The longest message, in characters. */
export const COMPOSER_LIMIT = 500;

export type ComposerProps = {
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  /** A suggestion waits: it can go out without a text. */
  hasSuggestion?: boolean;
  /** An answer is awaited, written or spoken. */
  isBusy: boolean;
  onStop: () => void;
  /** Without it there is no microphone. One that only records voice messages gives way to a text. */
  recorder?: AudioChatProps;
  /** The microphone writes what it hears. */
  isListening?: boolean;
  /** The customer has used up this conversation: only a new one goes on. */
  isFinished?: boolean;
  isClearingChat?: boolean;
  onStartNewChat: () => void;
};

type Props = ComposerProps & {
  /** A photo waits for a few words to go with. */
  hasImage?: boolean;
  /** A photo is on its way into the message, which waits for it. */
  isImageComing?: boolean;
  /** Before the text. */
  start?: ReactNode;
  /** Where the send button comes up as soon as there is something to send. */
  end?: ReactNode;
};

/** The field for a message, with all that can be done with it. */
export function MovaroAIInput(props: Props) {
  const {value, onChangeText, onSubmit, hasSuggestion = false, isBusy, onStop} = props;
  const {recorder, isListening = false, hasImage = false, isImageComing, start, end} = props;
  const text = useText();
  const [box, setBox] = useState<LayoutRectangle>();
  if (props.isFinished) {
    return <NewChatButton {...props} />;
  }
  const label = hasImage
    ? text('assistant_ask_photo', 'Ask about your photo')
    : text('assistant_ask', 'Ask for anything');
  const isEmpty = value.trim() === '';
  const canSend =
    !isImageComing &&
    (!isEmpty || (hasSuggestion && !hasImage)) &&
    value.trim().length <= COMPOSER_LIMIT;
  const isLong = composerVisualLineCount(value, box?.width ?? 0, BUTTON) > 1;
  const isRecording = recorder?.isRecording === true;
  return (
    <View style={styles.box} onLayout={({nativeEvent}) => setBox(nativeEvent.layout)}>
      {!isRecording && start}
      {!isRecording && (
        <CustomTextInput
          multiline
          value={value}
          onChangeText={onChangeText}
          onKeyPress={event => {
            if (isSendKey(event)) {
              event.preventDefault();
              if (canSend && !isBusy) {
                onSubmit();
              }
            }
          }}
          placeholder={isListening ? text('assistant_listening', 'Listening…') : label}
          aria-label={label}
          cursorColor={colors.primary}
          selectionColor={colors.primary}
          style={styles.field}
        />
      )}
      {!isRecording && isLong && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('assistant_clear_text', 'Clear the text')}
          onPress={() => onChangeText('')}
          style={styles.clear}>
          <Icon name="close-circle-fill" size={wp(20)} color={colors.graphic} />
        </Pressable>
      )}
      {recorder && (isRecording || isListening || isEmpty || recorder.onMicPress) && (
        <AudioChat {...recorder} isListening={isListening} />
      )}
      {isRecording ? null : isBusy ? (
        <StopButton onStop={onStop} />
      ) : isEmpty && !hasSuggestion && !hasImage && end ? (
        end
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('assistant_send', 'Send the message')}
          disabled={!canSend}
          onPress={onSubmit}
          style={[styles.circle, styles.send, !canSend && styles.faded]}>
          {canSend && <View style={styles.halo} />}
          <View style={[styles.circle, styles.send]}>
            <Icon name="arrow-up-line" size={wp(22)} color={WHITE} />
          </View>
        </Pressable>
      )}
      {isListening && box && <TTVShimmerBorder width={box.width} height={box.height} />}
      {isListening && !isEmpty && <ComposerCount length={value.length} style={styles.count} />}
    </View>
  );
}

/** It comes up under the finger that has just sent: a second quick tap must not stop the answer. */
function StopButton({onStop}: Pick<ComposerProps, 'onStop'>) {
  const text = useText();
  const [shownAt] = useState(Date.now);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('assistant_stop', 'Stop the answer')}
      onPress={() => {
        if (Date.now() - shownAt >= SECOND_TAP_MS) {
          onStop();
        }
      }}
      style={[styles.circle, styles.stop]}>
      <Icon name="stop-fill" size={wp(20)} color={WHITE} />
    </Pressable>
  );
}

type CountProps = {length: number; style?: object};

/** How much of the longest message is used. */
export const ComposerCount = ({length, style}: CountProps) => (
  <CustomText
    type="P3_MEDIUM"
    color={length > COMPOSER_LIMIT ? colors.danger : colors.TextUnselected}
    style={style}>
    {`${formatNumber(length)} / ${formatNumber(COMPOSER_LIMIT)}`}
  </CustomText>
);

function NewChatButton({isClearingChat = false, onStartNewChat}: ComposerProps) {
  const text = useText();
  return (
    <View style={styles.raised}>
      <Pressable
        accessibilityRole="button"
        disabled={isClearingChat}
        onPress={() => {
          haptic('impactLight');
          onStartNewChat();
        }}
        style={[styles.newChat, isClearingChat && styles.faded]}>
        <Gradient colors={GLOSS} style={styles.gloss} />
        <Icon name="restart-line" size={wp(20)} color={WHITE} />
        <CustomText type="P1_SB" color={WHITE}>
          {text('movaroAI_start_new_chat', 'Start New Chat')}
        </CustomText>
      </Pressable>
    </View>
  );
}

const SECOND_TAP_MS = 250;
const GLOSS = ['rgba(255, 255, 255, 0.28)', 'rgba(255, 255, 255, 0)'] as const;
const BUTTON = wp(40);
const PADDING = wp(6);
const ROUND = BUTTON / 2 + PADDING;
const HALO = wp(4);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: wp(4),
    padding: PADDING,
    borderRadius: ROUND,
    backgroundColor: WHITE,
    boxShadow: '0 4px 16px rgba(60, 20, 120, 0.08)',
  },
  field: {
    flex: 1,
    minHeight: BUTTON,
    maxHeight: hp(132),
    paddingHorizontal: wp(6),
    paddingVertical: (BUTTON - 22) / 2,
    fontSize: 16,
    lineHeight: 22,
  },
  clear: {width: wp(28), height: BUTTON, alignItems: 'center', justifyContent: 'center'},
  circle: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
  },
  send: {backgroundColor: colors.button},
  stop: {backgroundColor: colors.TextSelected},
  faded: {opacity: 0.5},
  halo: {
    position: 'absolute',
    top: -HALO,
    bottom: -HALO,
    start: -HALO,
    end: -HALO,
    borderRadius: ROUND,
    backgroundColor: 'rgba(151, 25, 185, 0.35)',
  },
  count: {position: 'absolute', bottom: hp(52), end: wp(16)},
  raised: {borderRadius: ROUND, boxShadow: '0 8px 16px rgba(26, 10, 64, 0.18)'},
  newChat: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    height: ROUND * 2,
    borderRadius: ROUND,
    overflow: 'hidden',
    backgroundColor: colors.button,
  },
  gloss: {position: 'absolute', top: 0, start: 0, end: 0, height: '55%'},
});
