import {assistantSession} from '@/records/assistant';
import {unread} from '@/records/common';
import {route, sends} from '@/records/route';

export const chatInit = route({
  api: 'assistant',
  method: 'POST',
  path: 'chat/ai/init-chat',
  body: sends<{
    location_id: number | null;
    longitude: number | null;
    latitude: number | null;
    AppVersion?: string;
    language_id: number;
  }>(),
  reply: assistantSession,
});

export const chatClose = route({
  api: 'assistant',
  method: 'POST',
  path: 'chat/ai/:session_id/close-chat',
  body: sends<{session_id: string}>(),
  reply: unread,
});

export const chatFeedback = route({
  api: 'assistant',
  method: 'POST',
  path: 'chat/ai/:session_id/feedback',
  body: sends<{session_id: string; message: string; positive: boolean}>(),
  reply: unread,
});
