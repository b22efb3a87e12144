import type {SupportChatItem, SupportSession} from '@/records/supportChat';

export type KeyedItem = SupportChatItem & {_id: string};

export const timeOf = ({sentAt, sent_at}: KeyedItem) => (sentAt ? sentAt.seconds * 1000 : sent_at);

export type FeedListeners = {
  onSession: (session: SupportSession) => void;
  /** Always all items of the chat, in the order of their arrival. */
  onItems: (items: KeyedItem[]) => void;
};

/** What the socket and the document store both give. */
export type Feed = {
  /** Shows the agent what the customer is typing. */
  preview: (text: string) => void;
  /** The customer has sent something, and the feed has to bring it: makes sure that it is alive. */
  check: () => void;
  close: () => void;
};

export const NO_SESSION: SupportSession = {
  show_input: false,
  pick_file: false,
  replyOptions: [],
  writing_now: [],
  agent: [],
};
