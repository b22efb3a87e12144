import type {Account} from '@dev-backend/town/accounts';
import {recordsOf, type World} from '@dev-backend/world';

import type {LanguageId} from '@/constants/enumerations';
import type {Sent} from '@/records/shape';
import type {supportChatItem, supportSession} from '@/records/supportChat';

export type Item = Sent<typeof supportChatItem>;
export type Session = Sent<typeof supportSession>;

/** Answers are written down at once, with the time at which the customer gets to see them. */
export type Chat = {
  id: string;
  customer_id: number;
  order_id: string;
  type: string;
  /** The picture of what the shop has packed. */
  packed: string;
  language: LanguageId;
  origin: string;
  stage: 'bot' | 'agent' | 'closed';
  /** How many of the customer's messages the agent has answered. */
  answers: number;
  items: {at: number; item: Item & {id: string}}[];
  changes: {at: number; change: Session}[];
  /** What the agent sees of the customer's typing. */
  customerInputPreview?: string;
  /** The address of each attached file, by its name. */
  files: Record<string, string>;
};

/** All guests of a world share one chat. */
export const holderOf = (account?: Account) => account?.id ?? 0;

export const chatsIn = recordsOf('supportChats', (): Record<string, Chat> => ({}));

export const findChat = (world: World, id: unknown) =>
  Object.values(chatsIn(world)).find(chat => chat.id === id);

export function addItem(chat: Chat, at: number, item: Item) {
  const id = `m${chat.items.length + 1}`;
  chat.items.push({at, item: {...item, id, sent_at: new Date(at).toISOString()}});
}

const until = <Entry extends {at: number}>(entries: Entry[], time: number) =>
  entries.filter(({at}) => at <= time).sort((one, other) => one.at - other.at);

export const itemsAt = (chat: Chat, time: number) => until(chat.items, time).map(({item}) => item);

export const sessionAt = (chat: Chat, time: number): Session =>
  Object.assign({}, ...until(chat.changes, time).map(({change}) => change)) as Session;
