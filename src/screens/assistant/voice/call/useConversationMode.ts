import {useEffect, useEffectEvent, useRef} from 'react';

import {AI_AGENT_URL} from '@/constants/buildSettings';
import {useIsSeen} from '@/hooks/useIsSeen';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setConversationModeActive} from '@/store/movaroAI/movaroAISlice';

import {useRealtimeWebRTC} from './useRealtimeWebRTC';

/**
 * Lets the customer talk with the assistant instead of writing. An open microphone always shows, so the
 * conversation ends as soon as another page covers this one, or another app does: a phone call, say.
 */
export function useConversationMode(options: Parameters<typeof useRealtimeWebRTC>[0]) {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(state => state.movaroAI.isConversationModeActive);
  const isSeen = useIsSeen();
  const startedAt = useRef<number | null>(null);
  const call = useRealtimeWebRTC({
    ...options,
    onPermissionGranted() {
      startedAt.current ??= Date.now();
      dispatch(setConversationModeActive(true));
    },
  });

  function stop() {
    if (startedAt.current !== null) {
      AnalyticService.recordEvent('movaro_ai_conversation_end', null, {
        Screen: 'MovaroAI',
        Duration: Math.round((Date.now() - startedAt.current) / 1000),
        component: 'conversation_mode',
      });
      startedAt.current = null;
    }
    call.disconnect();
    dispatch(setConversationModeActive(false));
  }

  // Android counts its own question for the microphone as another app.
  const stopUnseen = useEffectEvent(() => startedAt.current !== null && stop());
  useEffect(() => {
    if (!isSeen) {
      return undefined;
    }
    return () => void stopUnseen();
  }, [isSeen]);

  return {
    ...call,
    isActive,
    /** False in a build without the service behind the voice. */
    isOffered: AI_AGENT_URL !== '',
    stop,
    toggle: () => (isActive ? stop() : void call.connect()),
  };
}
