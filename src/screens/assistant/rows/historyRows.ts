import type {AssistantHistoryItem} from '@/records/assistant';

import {comingCard, comingCardOf, hasCard, isSameCard} from './cards';
import {type AssistantMessage, buildAssistantComponentMessage} from './messages';
import {extractMessageText, isSameText} from './messageText';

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
export const isWorkingRow = ({status, isLoadingText}: AssistantMessage): boolean =>
  status === 'loading' && !isLoadingText;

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

/** Not every server says of a message whether it is whole: once the answer `isOver`, it is. */
function statusOf({status}: AssistantHistoryItem, isOver: boolean): AssistantMessage['status'] {
  const told = status || (isOver ? 'completed' : undefined);
  return isTerminalMessageStatus(told) ? told : 'streaming';
}

const hasWords = (row?: AssistantMessage) =>
  row !== undefined && !isWorkingRow(row) && extractMessageText(row.content) !== '';

const beginningOfId = (id = '') => id.split('-')[0];

/** The same message under another id, or its longer text. */
function continues(row: AssistantMessage, {id}: AssistantHistoryItem, text: string) {
  const shown = extractMessageText(row.content);
  const isSame = id ? beginningOfId(row.id) === beginningOfId(id) : !row.id;
  const canTake = (id && row.id === id) || text.startsWith(shown) || shown.startsWith(text);
  return row.role === 'assistant' && shown !== '' && isSame && canTake;
}

/**
 * What one turn shows: the customer's row, then mostly one row that waits, gets its card and its words.
 * A server may leave out the ids of messages and searches, and end searches in any order.
 */
export function rowsOfTurn(turn: Turn, number: number, isOver = false): AssistantMessage[] {
  const rows: AssistantMessage[] = [];
  /** The place of the next words; -1: they go on with others, or are new. */
  let open = -1;
  /** The search that was announced last. */
  let awaited: string | undefined;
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

  function beginSearch(item: AssistantHistoryItem, call: string | number, text: string) {
    const {id, call_id, component_type} = item;
    // The words before a search stay: those after it are others.
    open = rows.length;
    awaited = call_id;
    if (component_type) {
      // The name of a tool is nothing to read.
      const note = text.includes('Invoking') ? '' : text;
      const waiting = {content: note, status: 'loading', isLoadingText: false} as const;
      put(open, {id, ...waiting, ...comingCard(component_type)});
      placeOfCall.set(call, open);
    }
  }

  function endSearch(item: AssistantHistoryItem, call: string | number) {
    const results = cardOf(item);
    const last = rows[open];
    const isWaiting = last !== undefined && isWorkingRow(last);
    let place = placeOfCall.get(call);
    if (place === undefined) {
      // The results of an earlier search of the same answer stay, also when this one has found nothing.
      const isFilled = last !== undefined && !isWaiting && hasCard(last);
      if (isFilled && !hasCard(results)) {
        return;
      }
      // What is announced there may be another search's, which takes longer.
      const isOther = isWaiting && awaited && item.call_id && awaited !== item.call_id;
      place = isFilled || isOther ? -1 : open;
    }
    // The note goes, words stay.
    const filled = put(place, {...results, ...(!hasWords(rows[place]) && {content: ''})});
    placeOfCall.set(call, filled);
    // Of a search that ends late the answer has spoken already: its next words are others.
    open = rows.slice(filled).some(hasWords) ? -1 : filled;
  }

  function say(item: AssistantHistoryItem, text: string) {
    const status = statusOf(item, isOver);
    put(open >= 0 ? open : rows.findLastIndex(row => continues(row, item, text)), {
      id: item.id,
      content: text,
      status,
      isLoadingText: shouldKeepAssistantLoadingText(status),
    });
    open = -1;
  }

  for (const [index, item] of turn.entries()) {
    const {id, type, role, image, call_id} = item;
    const call = call_id ?? id ?? index;
    const text = extractMessageText(item.content);
    if (isWorkingNote(item)) {
      beginSearch(item, call, text);
    } else if (type === 'component') {
      endSearch(item, call);
    } else if (type === 'message' && role === 'user') {
      put(-1, {id, role, content: text, ...(image && {image})});
    } else if (type === 'message' && text) {
      say(item, text);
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
    // What was asked before the conversation's past came stood in the place of its first question.
    const isOther = row.role === 'user' && !isSameText(row.content, before?.content);
    if (before?.role !== row.role || isOther) {
      return row;
    }
    // Its card may stand elsewhere by now: searches end in any order, and vain ones may be forgotten.
    const next =
      hasCard(row) || comingCardOf(before) || rows.some(other => isSameCard(before, other))
        ? row
        : {...before, ...row};
    return isAlike(next, before) ? before : next;
  });
