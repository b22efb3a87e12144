import {useLayoutEffect} from 'react';
import {
  Easing,
  runOnJS,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {haptic} from '@/device/haptics';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';

import {spring} from './springs';

/** Messages that have come in. They do so once, however often the list draws them anew. */
const displayed = new Set<string | number>();
const ENTRANCE = {duration: 220, easing: Easing.out(Easing.cubic)};

type Message = Pick<AssistantMessage, 'id' | '_internalId' | '_hasBeenDisplayed' | 'type'>;

/** How a message comes into the chat, and how it and its cards answer a finger. */
export function useMessageBubbleAnimations(message: Message) {
  const {id = message._internalId, _hasBeenDisplayed, type} = message;
  const isShown = _hasBeenDisplayed === true || (id !== undefined && displayed.has(id));
  /** From 0, before it comes, to 1. */
  const entrance = useSharedValue(isShown ? 1 : 0);
  const bubbleScale = useSharedValue(1);
  const productContainerScale = useSharedValue(1);

  useLayoutEffect(() => {
    if (type === 'function_call') {
      return;
    }
    if (isShown) {
      entrance.set(1);
      return;
    }
    const remember = () => {
      if (id !== undefined) {
        displayed.add(id);
      }
    };
    entrance.set(0);
    entrance.set(
      withTiming(1, ENTRANCE, finished => {
        if (finished) {
          runOnJS(remember)();
        }
      }),
    );
  }, [entrance, id, isShown, type]);

  const bubbleStyle = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [
      {translateY: 6 * (1 - entrance.get())},
      {scale: (0.98 + 0.02 * entrance.get()) * bubbleScale.get()},
    ],
  }));
  const productContainerStyle = useAnimatedStyle(() => ({
    transform: [{scale: productContainerScale.get()}],
  }));
  return {
    /** For an `Animated.View` round the whole message, and one round its cards. */
    bubbleStyle,
    productContainerStyle,
    handleMessagePress: () => {
      haptic('impactLight');
      bounce(bubbleScale, [0.92, 200, 4], [1.05, 150, 3], [1, 300, 10]);
    },
    handleProductContainerPress: () => bounce(productContainerScale, [0.95, 200, 4], [1, 300, 10]),
  };
}

type Step = [scale: number, tension: number, friction: number];

/** Springs from one size to the next. */
export const bounce = (scale: SharedValue<number>, ...steps: Step[]) =>
  scale.set(
    withSequence(
      ...steps.map(([to, tension, friction]) => withSpring(to, spring(tension, friction))),
    ),
  );
