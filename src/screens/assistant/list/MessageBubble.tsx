import {memo, type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {ImagePreview} from '@/components/images/ImagePreview';
import {Picture} from '@/components/Picture';
import {colors, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {ResultCards} from '@/screens/assistant/cards/ResultCards';
import {ChatLoadingIndicator} from '@/screens/assistant/look/ChatLoadingIndicator';
import {ComponentSkeleton} from '@/screens/assistant/look/ComponentSkeleton';
import {useMessageBubbleAnimations} from '@/screens/assistant/look/useMessageBubbleAnimations';
import {comingCardOf} from '@/screens/assistant/rows/cards';
import {isTerminalMessageStatus, isWorkingRow} from '@/screens/assistant/rows/historyRows';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';
import {extractMessageText} from '@/screens/assistant/rows/messageText';
import {hp, normalize, wp} from '@/utils/sizing';

import {AnswerActions} from './AnswerActions';
import {directionOf, shouldUseRTL} from './answerDirection';
import {AnswerText} from './AnswerText';
import {AssistantLoadingTextShimmer} from './AssistantLoadingTextShimmer';
import {Copied} from './Copied';
import {isHTMLContent} from './markdown';
import {useCopyMessage} from './useCopyMessage';

type Props = {message: AssistantMessage};

/** One row of the chat. It is drawn anew only when the row is another object. */
export const MessageBubble = memo(function MessageBubble({message}: Props) {
  // As it was when it came into sight: an answer is renamed while it grows.
  const [first] = useState(message);
  const content =
    message.role === 'user' ? <Question message={message} /> : <Answer message={message} />;
  return first._hasBeenDisplayed ? content : <Entering message={first}>{content}</Entering>;
});

function Entering({message, children}: Props & {children: ReactNode}) {
  const {bubbleStyle} = useMessageBubbleAnimations(message);
  return <Animated.View style={bubbleStyle}>{children}</Animated.View>;
}

function Question({message}: Props) {
  const {image} = message;
  const words = extractMessageText(message.content);
  const text = useText();
  const {isCopied, handleLongPress} = useCopyMessage(message, words);
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.question}>
      {image && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('assistant_photo', 'Your photo')}
          onPress={() => setOpen(true)}>
          <Picture source={image} style={styles.photo} />
        </Pressable>
      )}
      {words !== '' && (
        <Copied isCopied={isCopied}>
          <Pressable onLongPress={handleLongPress} style={styles.bubble}>
            <CustomText type="P1" color={WHITE} style={directionOf(words)}>
              {words}
            </CustomText>
          </Pressable>
        </Copied>
      )}
      {image && (
        <ImagePreview
          images={[image]}
          isOpen={isOpen}
          index={0}
          setIndex={() => {}}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
}

function Answer({message}: Props) {
  const {status, _internalId = 0} = message;
  const said = extractMessageText(message.content);
  // What the assistant notes while it works is no part of its answer.
  const isWorking = isWorkingRow(message);
  // Words may come in place of the card: nothing was found, say.
  const coming = isWorking && comingCardOf(message);
  const words = isWorking ? '' : said;
  const {isCopied, handleLongPress} = useCopyMessage(message, words);
  return (
    <View style={styles.answer}>
      {(message.isLoadingText || isWorking) && (
        <View style={styles.inset}>
          {isWorking && said ? (
            <AssistantLoadingTextShimmer label={said} />
          ) : (
            <ChatLoadingIndicator state={isWorking ? 'searching' : 'loading'} />
          )}
        </View>
      )}
      {words !== '' && (
        <Copied isCopied={isCopied}>
          <Pressable
            // VoiceOver reaches nothing inside a control, and a page has links.
            accessible={!isHTMLContent(words)}
            onLongPress={handleLongPress}
            style={styles.inset}>
            <AnswerText
              text={words}
              isStreaming={status === 'streaming'}
              style={directionOf(words)}
            />
          </Pressable>
        </Copied>
      )}
      {coming && (
        <View style={coming === 'products' ? styles.toEdge : styles.inset}>
          <ComponentSkeleton type={coming} layout="vertical" />
        </View>
      )}
      <ResultCards
        row={message as AssistantMessage & Record<string, unknown>}
        skipAnimation={message._hasBeenDisplayed === true}
        layoutRtl={words ? shouldUseRTL(words) : isRTL()}
      />
      {words !== '' && isTerminalMessageStatus(status) && (
        <View style={styles.inset}>
          <AnswerActions answer={_internalId} text={words} onCopy={handleLongPress} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  question: {alignItems: 'flex-end', gap: hp(8), paddingStart: wp(64), paddingEnd: wp(16)},
  photo: {width: wp(160), height: wp(160), borderRadius: normalize(20)},
  bubble: {
    paddingVertical: hp(10),
    paddingHorizontal: wp(16),
    borderRadius: normalize(20),
    borderBottomEndRadius: normalize(4),
    backgroundColor: colors.primary,
  },
  answer: {gap: hp(12)},
  inset: {marginHorizontal: wp(16)},
  // These go on beyond the edge, as their cards will.
  toEdge: {marginStart: wp(16)},
});
