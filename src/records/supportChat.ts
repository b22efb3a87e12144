import {
  boolean,
  converted,
  either,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from './shape';

/** While the bot answers there is no status. */
export const ChatStatus = {ROUTING: 1, WITH_AGENT: 2, NO_REPLIES: 3} as const;

const agent = record({avatar: text, name: orElse(text, ''), role: orElse(text, '')});
export type ChatAgent = Read<typeof agent>;

export const supportSession = record({
  chat_status: number,
  show_input: orElse(boolean, false),
  pick_file: orElse(boolean, false),
  replyOptions: orElse(list(text), []),
  writing_now: orElse(list(text), []),
  agent: orElse(list(agent), []),
});
export type SupportSession = Read<typeof supportSession>;

/** Milliseconds, from a number of them or from a date text. */
const moment = either(
  number,
  converted(text, date => Date.parse(date.replace(' ', 'T')) || undefined),
);

export const supportChatItem = record({
  id: text,
  _id: text,
  /** "message", "event", "button", "csat" or another kind. */
  type: text,
  message: orElse(text, ''),
  file: text,
  fromBot: boolean,
  user: record({id: text, role: text}),
  customerMessage: text,
  buttonType: text,
  /** "pending", "submitted" or "dismissed". */
  csat_status: text,
  rating: number,
  resolution_type: text,
  resolved_at: text,
  sentAt: record({seconds: needed(number)}),
  sent_at: moment,
});
export type SupportChatItem = Read<typeof supportChatItem>;

export const chatPath = (sessionId: string) => `chat/${sessionId}`;
export const chatMessagesPath = (sessionId: string) => `chat/${sessionId}/messages`;
