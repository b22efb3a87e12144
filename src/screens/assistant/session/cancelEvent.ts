import {
  type AssistantMessage,
  hasAssistantVisiblePayload,
  wasInFlightAssistantForCancel,
} from '@/screens/assistant/rows/messages';
import {extractMessageText} from '@/screens/assistant/rows/messageText';
import AnalyticService from '@/services/analytics/AnalyticService';

const PREVIEW = 200;

/** What the event of a stopped answer tells of the conversation. */
export function cancelledRows(rows: AssistantMessage[]) {
  const asked = extractMessageText(rows.findLast(({role}) => role === 'user')?.content);
  const dropped = rows.filter(
    row => wasInFlightAssistantForCancel(row) && !hasAssistantVisiblePayload(row),
  );
  return {
    was_response_streaming: rows.at(-1)?.status === 'streaming',
    processed_message_count_before: rows.length,
    rows_removed_count: dropped.length,
    last_user_message_preview: asked.length > PREVIEW ? `${asked.slice(0, PREVIEW)}…` : asked,
  };
}

export const recordCancel = (properties: Record<string, string | number | boolean>) =>
  AnalyticService.recordEvent('movaro_ai_response_canceled', null, {
    Screen: 'MovaroAI',
    component: 'chat_stop',
    ...properties,
  });
