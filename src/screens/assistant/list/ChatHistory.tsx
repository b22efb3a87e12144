import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {List} from '@/components/List';
import {pullPastEnd} from '@/device/scrolling';
import {useText} from '@/hooks/useText';
import type {Covered} from '@/screens/assistant/look/AssistantFrame';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';
import {hp} from '@/utils/sizing';

import {createChatScroller} from './chatScroller';
import {MessageBubble} from './MessageBubble';

type Props = {
  rows: AssistantMessage[];
  covered: Covered;
  /** What stands below the last row. */
  footer?: ReactNode;
  /** Offered to a customer who pulls the list beyond its end. */
  onStartNewChat?: () => void;
  isConversationModeActive?: boolean;
  /** The first message comes with a small jump. */
  firstMessageScale: SharedValue<number>;
};

const GAP = hp(16);
const SHOWS_BUTTON = 200;
const HIDES_NEW_CHAT = 300;

export const listKeyForMessage = ({_internalId, id}: AssistantMessage, index: number) =>
  _internalId === undefined ? (id ?? `index-${index}`) : `internal-${_internalId}`;
const renderMessage = ({item}: {item: AssistantMessage}) => <MessageBubble message={item} />;

/** The conversation. What was sent last moves to the top, and its answer grows below it. */
export function ChatHistory(props: Props) {
  const {rows, covered, footer, isConversationModeActive = false, firstMessageScale} = props;
  const text = useText();
  const {onStartNewChat} = props;
  const [isNewChatOffered, setNewChatOffered] = useState(false);
  const [isButtonShown, setButtonShown] = useState(false);
  const [scroller] = useState(createChatScroller);
  const {attach} = scroller;
  useEffect(
    () => scroller.setInCall(isConversationModeActive),
    [isConversationModeActive, scroller],
  );
  useEffect(() => scroller.end, [scroller]);

  const sent = rows.findLastIndex(({role}) => role === 'user');
  const sentRow = rows[sent];
  const sentKey = sentRow && listKeyForMessage(sentRow, sent);
  useEffect(() => {
    if (sentKey) {
      scroller.showSent();
    }
  }, [sentKey, scroller]);
  useEffect(() => scroller.grow(), [rows, footer, scroller]);

  const jump = useAnimatedStyle(() => ({transform: [{scale: firstMessageScale.get()}]}));
  return (
    <Animated.View style={[styles.fill, jump]}>
      <List
        ref={attach}
        recycle={false}
        data={rows}
        keyExtractor={listKeyForMessage}
        getItemType={({role}) => role}
        estimatedItemSize={120}
        gap={GAP}
        contentContainerStyle={{
          paddingTop: covered.top + GAP,
          paddingBottom: covered.bottom + GAP,
        }}
        anchorIndex={sent < 0 ? undefined : sent}
        anchorOffset={covered.top + GAP}
        renderItem={renderMessage}
        ListFooterComponent={
          footer || (isNewChatOffered && onStartNewChat) ? (
            <View style={styles.footer}>
              {footer}
              {isNewChatOffered && onStartNewChat && (
                <ButtonV2
                  variant="default"
                  size="small"
                  onPress={onStartNewChat}
                  style={styles.newChat}>
                  {text('movaroAI_start_new_chat', 'Start New Chat')}
                </ButtonV2>
              )}
            </View>
          ) : null
        }
        onScrollBeginDrag={scroller.hold}
        onScroll={() => {
          const {distance, isHeld} = scroller.moved();
          setButtonShown(distance > SHOWS_BUTTON);
          setNewChatOffered(isOffered =>
            isOffered ? distance <= HIDES_NEW_CHAT : isHeld && distance < -pullPastEnd,
          );
        }}
      />
      {isButtonShown && (
        <Animated.View
          entering={FadeIn}
          exiting={FadeOut}
          style={[styles.button, {bottom: covered.bottom + hp(8)}]}>
          <CircleButtonV2
            shadow
            iconName="arrow-down-s-line"
            accessibilityLabel={text('movaroAI_to_end', 'To the latest message')}
            onPress={() => scroller.scrollToBottom(true, true)}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  footer: {gap: GAP, paddingTop: GAP},
  newChat: {alignSelf: 'center'},
  button: {position: 'absolute', alignSelf: 'center'},
});
