import {useEffect, useEffectEvent, useRef} from 'react';

import {AI_AGENT_URL} from '@/constants/buildSettings';
import {useIsAppOpen} from '@/hooks/useIsAppOpen';
import {useIsSeen} from '@/hooks/useIsSeen';
import {usePresence} from '@/hooks/usePresence';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setConversationModeActive} from '@/store/movaroAI/movaroAISlice';

import {useRealtimeWebRTC} from './useRealtimeWebRTC';

/**
 * Lets the customer talk with the assistant instead of writing. An open microphone always shows, so the
 * conversation ends as soon as another page covers this one, or another app does: a phone call, say. Of a
 * page that the voice has opened itself it still says what it has to say.
 */
export function useConversationMode(options: Parameters<typeof useRealtimeWebRTC>[0]) {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(state => state.movaroAI.isConversationModeActive);
  const isSeen = useIsSeen();
  const isAppOpen = useIsAppOpen();
  const isPresent = usePresence();
  const speaksOn = useRef(false);
  const startedAt = useRef<number | null>(null);
  const call = useRealtimeWebRTC({
    ...options,
    onPermissionGranted() {
      if (!isPresent()) {
        // The customer has answered the question on another page.
        call.disconnect();
        return;
      }
      if (startedAt.current === null) {
        startedAt.current = Date.now();
      }
      dispatch(setConversationModeActive(true));
    },
  });

  function stop(hangUp: () => void) {
    if (startedAt.current !== null) {
      AnalyticService.recordEvent('movaro_ai_conversation_end', null, {
        Screen: 'MovaroAI',
        Duration: Math.round((Date.now() - startedAt.current) / 1000),
        component: 'conversation_mode',
      });
      startedAt.current = null;
    }
    hangUp();
    dispatch(setConversationModeActive(false));
  }

  // Android counts its own question for the microphone as another app.
  const stopUnseen = useEffectEvent(() => {
    if (startedAt.current !== null) {
      stop(speaksOn.current ? call.finish : call.disconnect);
    }
  });
  useEffect(() => {
    if (!isSeen) {
      return undefined;
    }
    speaksOn.current = false;
    return () => stopUnseen();
  }, [isSeen]);
  const endLastWords = useEffectEvent(() => call.connecting || call.disconnect());
  useEffect(() => (isAppOpen ? () => void endLastWords() : undefined), [isAppOpen]);

  return {
    ...call,
    isActive,
    /** False in a build without the service behind the voice. */
    isOffered: AI_AGENT_URL !== '',
    stop: () => stop(call.disconnect),
    /** To be called when the voice opens a page. */
    speakOn: () => void (speaksOn.current = true),
    toggle: () => (isActive ? stop(call.disconnect) : void call.connect()),
  };
}
