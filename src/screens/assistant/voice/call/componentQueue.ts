import {isRecord} from '@/records/shape';
import {extractMessageText} from '@/screens/assistant/rows/messageText';

type Payload = Record<string, unknown>;

/** What was searched for, as text; empty when it was no search. */
export function getComponentFingerprint(payload: unknown): string {
  const search = isRecord(payload) ? payload.search_params : undefined;
  return isRecord(search) ? JSON.stringify(search) : '';
}

/** Two cards of one search are a repeat only when they are of one kind. */
export function isRepeat(payload: Payload, last: Payload | undefined) {
  const search = getComponentFingerprint(payload);
  const kindOf = (card: Payload) => Object.keys(card).find(name => /^has\w+Component$/.test(name));
  return (
    search !== '' &&
    search === getComponentFingerprint(last) &&
    kindOf(payload) === kindOf(last ?? {})
  );
}

/** Whether an answer speaks of a card: one word of what was searched for is enough. */
export function componentPayloadMatchesTranscript(payload: unknown, transcript = ''): boolean {
  const said = transcript.toLowerCase();
  const search = isRecord(payload) ? payload.search_params : undefined;
  const sought = isRecord(search) ? search.search : undefined;
  const words = (typeof sought === 'string' ? sought : '')
    .toLowerCase()
    .split(/\s+/)
    .filter(word => word.length > 1);
  return said.trim() === '' || words.length === 0 || words.some(word => said.includes(word));
}

/** Takes the first card that the text speaks of, else the one that waits longest. */
export function takeMatchingComponentFromQueue(queue: Payload[], text = ''): Payload | undefined {
  const found = queue.findIndex(payload => componentPayloadMatchesTranscript(payload, text));
  // Those that were passed over wait behind the others from now on.
  queue.push(...queue.splice(0, Math.max(found, 0)));
  return queue.shift();
}

export function takeAllMatchingComponentsFromQueue(queue: Payload[], text = ''): Payload[] {
  const isMeant = queue.map(payload => componentPayloadMatchesTranscript(payload, text));
  const all = queue.splice(0);
  queue.push(...all.filter((_, index) => !isMeant[index]));
  return all.filter((_, index) => isMeant[index]);
}

/** Puts the waiting cards under the sentence that speaks of them. One card goes with any sentence. */
export function attachComponentPayloadsForTranscript(queue: Payload[], text: string, row: Payload) {
  const meant = takeAllMatchingComponentsFromQueue(queue, text);
  const taken = meant.length > 0 ? meant : [takeMatchingComponentFromQueue(queue, text)];
  taken.forEach(payload => mergeComponentPayloadIntoTargetAccumulating(row, payload));
}

const OF_THE_ROW = ['content', 'status', 'role', 'item_id', 'type', 'id'];
const LISTS = [
  {list: 'products', title: 'products_title', keys: ['vendor_id', 'product_id']},
  {list: 'vendors', title: 'vendors_title', keys: ['vendor_id']},
];

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

function joined(before: unknown[], more: unknown[], keys: string[]): unknown[] {
  const keyOf = (entry: unknown) => {
    const fields = isRecord(entry) ? entry : {};
    const [last = '', ...others] = [...keys].reverse();
    return [...others.map(name => fields[name]), fields[last] || fields.id].map(textOf).join(':');
  };
  const known = new Set(before.map(keyOf));
  const isNew = (entry: unknown) => !known.has(keyOf(entry)) && known.add(keyOf(entry));
  return [...before, ...more.filter(isNew)];
}

const isFilled = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

/** Lays a card onto a row that may have some: products and vendors join theirs, all else replaces. */
export function mergeComponentPayloadIntoTargetAccumulating(row: Payload, payload: unknown) {
  if (!isRecord(payload)) {
    return;
  }
  const card = Object.fromEntries(
    Object.entries(payload).filter(([name]) => !OF_THE_ROW.includes(name)),
  );
  for (const {list, title, keys} of LISTS) {
    const [before, more] = [row[list], card[list]];
    if (isFilled(before) && isFilled(more)) {
      card[list] = joined(before, more, keys);
    }
    const titles = [row[title], card[title]].filter(Boolean).map(textOf);
    if (row[title]) {
      card[title] = titles.join(' · ');
    }
  }
  Object.assign(row, card);
}

/** The text by which a row is matched with cards. */
export const extractAssistantMessageTextForMatch = (row: unknown): string =>
  isRecord(row) ? extractMessageText(row.content) : '';

const SHOWN_LISTS = ['products', 'vendors', 'tracking_orders', 'cuisines', 'hotels', 'flights'];

/** Whether a row has a card that says something by itself. */
export function messageHasComponentPayload(row: Payload): boolean {
  const {wallet_balance, webview_data, html_data} = row;
  const html = isRecord(html_data) ? html_data.html : undefined;
  return (
    SHOWN_LISTS.some(name => isFilled(row[name])) ||
    (wallet_balance !== undefined && wallet_balance !== null && wallet_balance !== '') ||
    (webview_data !== undefined && webview_data !== null) ||
    (typeof html === 'string' && html.trim() !== '')
  );
}
