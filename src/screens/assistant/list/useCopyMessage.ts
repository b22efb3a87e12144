import {useEffect, useRef, useState} from 'react';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {copyText} from '@/device/clipboard';
import {haptic} from '@/device/haptics';
import {spring} from '@/screens/assistant/look/springs';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';
import AnalyticService from '@/services/analytics/AnalyticService';

const SHOWN_MS = 1500;
const FADE_MS = 300;

/** Copies a message, which lights up and says so for a moment. */
export function useCopyMessage({role}: AssistantMessage, text: string) {
  const light = useSharedValue(0);
  const scale = useSharedValue(1);
  const [isCopied, setCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function handleLongPress() {
    if (text.trim() === '') {
      return;
    }
    haptic('impactMedium');
    light.set(withTiming(1, {duration: 200}));
    scale.set(withSpring(1.02, spring(200, 3)));
    if (await copyText(text)) {
      AnalyticService.recordEvent('movaro_ai_message_copied', null, {
        Screen: 'MovaroAI',
        Message_Role: role,
        Message_Length: text.length,
      });
      setCopied(true);
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      light.set(withTiming(0, {duration: FADE_MS}));
      scale.set(withSpring(1, spring(300, 10)));
      setCopied(false);
    }, SHOWN_MS);
  }
  return {handleLongPress, isCopied, light: light as SharedValue<number>, style: useScale(scale)};
}

const useScale = (scale: SharedValue<number>) =>
  useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
