import {useLayoutEffect, useRef} from 'react';
import {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import type {AssistantMessage} from '@/screens/assistant/rows/messages';

/** Messages that have come in. They do so once, however often the list draws them anew. */
const displayed = new Set<string>();
const ENTRANCE = {duration: 220, easing: Easing.out(Easing.cubic)};

type Message = Pick<AssistantMessage, 'id' | '_hasBeenDisplayed' | 'type'>;

/** How a message comes into the chat. */
export function useMessageBubbleAnimations({id = '', _hasBeenDisplayed, type}: Message) {
  /** From 0, before it comes, to 1. */
  const entrance = useSharedValue(_hasBeenDisplayed || displayed.has(id) ? 1 : 0);
  const hasBegun = useRef(false);

  useLayoutEffect(() => {
    if (type === 'function_call') {
      return;
    }
    if (!hasBegun.current) {
      hasBegun.current = true;
      entrance.set(withTiming(1, ENTRANCE));
    }
    // The server may name a message anew while it grows.
    if (id) {
      displayed.add(id);
    }
  }, [entrance, id, type]);

  const bubbleStyle = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{translateY: 6 * (1 - entrance.get())}, {scale: 0.98 + 0.02 * entrance.get()}],
  }));
  /** For an `Animated.View` round the whole message. */
  return {bubbleStyle};
}
