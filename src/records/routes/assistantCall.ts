import {route, sends} from '@/records/route';
import {needed, type Read, record, text, untouched} from '@/records/shape';

/** A call to the assistant's voice begins with this: the token is good for one call. */
export const realtimeToken = route({
  api: 'agent',
  method: 'POST',
  path: 'realtime/token',
  body: sends<{session_id: string}>(),
  reply: record({token: needed(text), model: text, url: text}),
});

/** What a tool has found or asks for. "action" is a command for the app. */
export const toolResult = record({
  type: text,
  action: text,
  id: text,
  data: untouched,
  /** For the voice, when there is no data. */
  output: untouched,
  /** The kind of card that the data fills; it may also stand inside the data. */
  component_type: text,
  Component_type: text,
});
export type ToolResult = Read<typeof toolResult>;

/** Runs what the voice has asked for during a call. */
export const realtimeTool = route({
  api: 'agent',
  method: 'POST',
  path: 'realtime/tool',
  body: sends<{session_id: string; call_id: string; name: string; arguments: string}>(),
  reply: toolResult,
  keepsRefusals: true,
});
