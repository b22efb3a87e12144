import {
  converted,
  id,
  jsonText,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
  truthy,
  untouched,
} from './shape';

/** A question that the customer can ask with one tap. */
export const assistantPrompt = record({
  id,
  title: needed(text),
  image: text,
  /** What is asked. Without it the title decides. */
  prompt: text,
});
export type AssistantPrompt = Read<typeof assistantPrompt>;

const prompts = orElse(list(assistantPrompt), []);

/** One conversation. It lasts on the server until it is closed. */
export const assistantSession = record({
  session_id: needed(text),
  websocket_url: needed(text),
  quick_messages: prompts,
  is_first_launch: orElse(truthy, false),
  first_launch_suggessions: prompts,
  floating_hints: orElse(list(text), []),
  /** 1: a suggestion waits in the composer. Otherwise a tap sends it. */
  flow_type: number,
  flowType: number,
});
export type AssistantSession = Read<typeof assistantSession>;

export const waitsInComposer = ({flow_type, flowType}: AssistantSession) =>
  (flow_type ?? flowType) === 1;

/** One entry of a conversation. The socket always brings all of them. */
export const assistantHistoryItem = record({
  id: text,
  /** "message", "loading", "component" or "action". */
  type: needed(text),
  /** "user" or "assistant". */
  role: text,
  /** Of an answer that grows; "completed" at its end. */
  status: text,
  /** Text in one of many forms: see `extractMessageText`. */
  content: untouched,
  /** Of a picture that the customer has just sent, as a data address. */
  image: text,
  /** What kind of card `data` fills. */
  component_type: text,
  /** Of the tool that made the entry. */
  call_id: text,
  /** May come as JSON text, also of a mere text. A blank text is an empty answer, and no broken one. */
  data: converted(untouched, sent =>
    typeof sent === 'string' && sent.trim() === '' ? '' : jsonText(untouched).read(sent),
  ),
  /** A command, with its arguments in `data`. */
  action: text,
});
export type AssistantHistoryItem = Read<typeof assistantHistoryItem>;
