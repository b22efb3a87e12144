import type {AssistantHistoryItem} from '@/records/assistant';

import {comingCard, comingCardOf, hasCard} from './cards';
import {type AssistantMessage, buildAssistantComponentMessage} from './messages';
import {extractMessageText} from './messageText';

/** A customer's message and all that answers it, before the next one. The first may have only answers. */
type Turn = readonly AssistantHistoryItem[];

/** Rows are numbered by their turn, so that an answer stays one row however the server renames it. */
const ROWS_OF_TURN = 1000;
export const rowNumber = (turn: number, place: number) => turn * ROWS_OF_TURN + place;
export const turnOfRow = ({_internalId = 0}: AssistantMessage) =>
  Math.floor(_internalId / ROWS_OF_TURN);

export const isTerminalMessageStatus = (status?: string) =>
  status === 'completed' || status === 'done' || status === 'partial';

/** An answer that has begun shows its words instead of the waiting. */
export const shouldKeepAssistantLoadingText = (status?: string) => status === 'loading';

/** The assistant tells that it looks something up. */
export function isWorkingNote({type, role, content}: AssistantHistoryItem): boolean {
  const says = Array.isArray(content)
    ? content.includes('Invoking')
    : typeof content === 'string' && content.includes('Invoking');
  return type === 'loading' || (type === 'message' && role !== 'user' && says);
}

/** All that has come of this row is what the assistant does for it. */
export const isWorkingRow = (row: AssistantMessage): boolean =>
  comingCardOf(row) !== undefined || (row.status === 'loading' && !row.isLoadingText);

export function turnsOf(history: readonly AssistantHistoryItem[]): Turn[] {
  const turns: AssistantHistoryItem[][] = [[]];
  for (const item of history) {
    if (item.role === 'user') {
      turns.push([]);
    }
    turns.at(-1)?.push(item);
  }
  return turns;
}

// The same entry comes with every frame, and a card that cannot be read is reported.
const cards = new WeakMap<AssistantHistoryItem, object>();
function cardOf(item: AssistantHistoryItem): object {
  const known = cards.get(item);
  if (known) {
    return known;
  }
  const {
    id: _id,
    _internalId,
    content: _content,
    ...fields
  } = {
    ...buildAssistantComponentMessage(item),
  };
  cards.set(item, fields);
  return fields;
}

const statusOf = ({status}: AssistantHistoryItem) =>
  isTerminalMessageStatus(status) ? (status as AssistantMessage['status']) : 'streaming';

const beginningOfId = (id = '') => id.split('-')[0];

/** The same message under another id, or its longer text. */
function continues(row: AssistantMessage, {id}: AssistantHistoryItem, text: string) {
  const shown = extractMessageText(row.content);
  const isSame = id ? beginningOfId(row.id) === beginningOfId(id) : !row.id;
  const canTake =
    !isTerminalMessageStatus(row.status) ||
    row.id === id ||
    text.startsWith(shown) ||
    shown.startsWith(text);
  return row.role === 'assistant' && isSame && canTake;
}

/** What one turn shows: the customer's row, then mostly one row that waits, gets its card and its words. */
export function rowsOfTurn(turn: Turn, number: number): AssistantMessage[] {
  const rows: AssistantMessage[] = [];
  /** The row that the next words belong to. */
  let open = -1;
  const placeOfCall = new Map<string | number, number>();

  const put = (place: number, fields: Partial<AssistantMessage>) => {
    const index = place < 0 ? rows.length : place;
    rows[index] = {
      _internalId: rowNumber(number, index),
      role: 'assistant',
      type: 'message',
      content: '',
      ...rows[index],
      ...fields,
    };
    return index;
  };

  for (const [index, item] of turn.entries()) {
    const {id, type, component_type: card, call_id} = item;
    const call = call_id ?? id ?? index;
    const text = extractMessageText(item.content);
    if (isWorkingNote(item)) {
      open = -1;
      if (card) {
        // The name of a tool is nothing to read.
        const note = text.includes('Invoking') ? '' : text;
        const waiting = {content: note, status: 'loading', isLoadingText: false} as const;
        open = put(-1, {id, ...waiting, ...comingCard(card)});
        placeOfCall.set(call, open);
      }
    } else if (type === 'component') {
      const fields = cardOf(item);
      const last = rows[open];
      const known = placeOfCall.get(call);
      // The results of an earlier search of the same answer stay, also when this one has found nothing.
      const isTaken = known === undefined && last && hasCard(last) && !isWorkingRow(last);
      if (isTaken && !hasCard(fields)) {
        continue;
      }
      const place = known ?? (isTaken ? -1 : open);
      const hasWords =
        rows[place]?.status !== 'loading' && extractMessageText(rows[place]?.content);
      open = put(place, {...fields, ...(!hasWords && {content: ''})});
      placeOfCall.set(call, open);
    } else if (type === 'message' && item.role === 'user') {
      put(-1, {id, role: 'user', content: text, ...(item.image && {image: item.image})});
    } else if (type === 'message' && text) {
      const status = statusOf(item);
      const place = open >= 0 ? open : rows.findLastIndex(row => continues(row, item, text));
      put(place, {
        id,
        content: text,
        status,
        isLoadingText: shouldKeepAssistantLoadingText(status),
      });
      open = -1;
    }
  }
  return rows;
}

const isAlike = (one: object, other: object) => {
  const [ours, theirs] = [Object.entries(one), Object.entries(other)];
  return (
    ours.length === theirs.length &&
    theirs.every(([name, value]) => one[name as keyof typeof one] === value)
  );
};

/**
 * The rows of a turn that was shown before. What the server no longer repeats stays: a picture, or a
 * card that its words have replaced. A row without a change stays the same object.
 */
export const keepShown = (rows: AssistantMessage[], shown: readonly AssistantMessage[] = []) =>
  rows.map((row, index) => {
    const before = shown[index];
    if (before?.role !== row.role) {
      return row;
    }
    const next = comingCardOf(before) ? row : {...before, ...row};
    return isAlike(next, before) ? before : next;
  });
