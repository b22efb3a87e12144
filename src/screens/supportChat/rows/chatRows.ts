import {formatDateTime} from '@/i18n/dates';
import {type KeyedItem, timeOf} from '@/screens/supportChat/session/feed';

export type Csat = {
  sessionId: string;
  status?: string;
  rating?: number;
  resolutionType?: string;
  resolvedAt?: string;
};

export type SupportChatRow = {id: string; createdAt: number} & (
  | {kind: 'text'; text: string; isOwn: boolean; fromBot: boolean}
  | {kind: 'image' | 'video'; address: string; isOwn: boolean}
  | {kind: 'event'; text: string}
  | {kind: 'button'; text: string; buttonType?: string}
  | {kind: 'csat'; csat: Csat}
);

type Context = {sessionId: string; addresses: ReadonlyMap<string, string>};

const placeOf = (item: KeyedItem) => ({id: item._id, createdAt: timeOf(item) ?? Date.now()});

const toCsatChatMessage = (item: KeyedItem, {sessionId}: Context): SupportChatRow => ({
  ...placeOf(item),
  kind: 'csat',
  csat: {
    sessionId,
    status: item.csat_status,
    rating: item.rating,
    resolutionType: item.resolution_type,
    resolvedAt: item.resolved_at,
  },
});

function toRow(item: KeyedItem, context: Context): SupportChatRow | undefined {
  const {type, file, message: text, customerMessage, buttonType, fromBot = false} = item;
  const isOwn = item.user?.role !== 'agent' && !fromBot;
  if (type === 'message' && !file) {
    return {...placeOf(item), kind: 'text', text, isOwn, fromBot};
  }
  if (type === 'event' && customerMessage) {
    return {...placeOf(item), kind: 'event', text: customerMessage};
  }
  if (type === 'button') {
    return {...placeOf(item), kind: 'button', text, buttonType};
  }
  if (type === 'csat') {
    return toCsatChatMessage(item, context);
  }
  const address = file && context.addresses.get(file);
  if (!file || !address) {
    return undefined;
  }
  const kind = /\.(mp4|mov|webm)/i.test(file) ? 'video' : 'image';
  return {...placeOf(item), kind, address, isOwn};
}

/** Oldest first. A file has no row until its address is known. */
export const toRows = (items: KeyedItem[], context: Context) =>
  items
    .flatMap(item => toRow(item, context) ?? [])
    .sort((one, other) => one.createdAt - other.createdAt);

export const formatTimeToAMPM = (time: number) => formatDateTime(time, 'h:mm A', 'en');

/** An event's text with its date and time filled in. */
export const eventText = (text: string, time: number) =>
  text
    .replace('{{date}}', formatDateTime(time, 'MMM D, YYYY'))
    .replace('{{time}}', formatDateTime(time, 'h:mm A'));

/** The words of everything that is not the customer's own. */
export const answersIn = (rows: SupportChatRow[]) =>
  rows.flatMap(row =>
    'text' in row && !('isOwn' in row && row.isOwn)
      ? {id: row.id, words: eventText(row.text, row.createdAt)}
      : [],
  );
