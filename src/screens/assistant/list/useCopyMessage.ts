import {useEffect, useRef, useState} from 'react';

import {copyText} from '@/device/clipboard';
import {haptic} from '@/device/haptics';
import {showSystemToast} from '@/device/systemToast';
import {useText} from '@/hooks/useText';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useReadState} from '@/store/hooks';

import {textAsShown} from './markdown';

const SHOWN_MS = 1500;

/** Copies a message, which lights up and says so for a moment. */
export function useCopyMessage({role}: AssistantMessage, words: string) {
  const text = useText();
  const readState = useReadState();
  const [isCopied, setCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function copy() {
    const {movaro_ai_md_enabled} = readState().splash.splashData;
    const message = role === 'user' ? words : textAsShown(words, movaro_ai_md_enabled);
    if (message.trim() === '') {
      return;
    }
    haptic('impactMedium');
    if (await copyText(message)) {
      AnalyticService.recordEvent('movaro_ai_message_copied', null, {
        Screen: 'MovaroAI',
        Message_Role: role,
        Message_Length: message.length,
      });
      setCopied(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setCopied(false), SHOWN_MS);
      showSystemToast(text('copied', 'Copied to clipboard'));
    }
  }
  return {isCopied, handleLongPress: () => void copy()};
}
