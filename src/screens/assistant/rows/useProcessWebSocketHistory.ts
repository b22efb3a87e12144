import {useEffect, useEffectEvent, useRef} from 'react';

import type {AssistantHistoryItem} from '@/records/assistant';

import {isTerminalMessageStatus, keepShown, rowsOfTurn, turnsOf} from './historyRows';
import type {AssistantMessage} from './messages';

type History = readonly AssistantHistoryItem[];
type ShownTurn = {items: History; rows: AssistantMessage[]};

const BETWEEN_LISTS_MS = 50;
/** Of a long text, so many parts are shown at a time. */
const PARTS_AT_ONCE = 50;

const isSameTurn = (items: History, shown: ShownTurn) =>
  items.length === shown.items.length && items.every((item, at) => item === shown.items[at]);

const hasMoreParts = (history: History, parts: number) => {
  const {content, status} = history.at(-1) ?? {};
  return Array.isArray(content) && content.length > parts && !isTerminalMessageStatus(status);
};
const withParts = (history: History, parts: number) =>
  history.map((item, at) =>
    at === history.length - 1 && Array.isArray(item.content)
      ? {...item, content: item.content.slice(0, parts)}
      : item,
  );

/** Makes rows of a conversation that comes again and again, whole. Unchanged rows stay the same objects. */
function createReader(setProcessedMessages: (rows: AssistantMessage[]) => void) {
  let history: History = [];
  let shown: ShownTurn[] = [];
  let parts = PARTS_AT_ONCE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastTime = 0;

  function emit() {
    timer = undefined;
    lastTime = Date.now();
    const isCut = hasMoreParts(history, parts);
    const turns = turnsOf(isCut ? withParts(history, parts) : history);
    shown = turns.map((items, number) => {
      const before = shown[number];
      return before && isSameTurn(items, before)
        ? before
        : {items, rows: keepShown(rowsOfTurn(items, number), before?.rows)};
    });
    setProcessedMessages(shown.flatMap(({rows}) => rows));
    if (isCut) {
      parts += PARTS_AT_ONCE;
      schedule();
    }
  }
  function schedule() {
    timer ??= setTimeout(emit, Math.max(0, lastTime + BETWEEN_LISTS_MS - Date.now()));
  }

  return {
    read(next: History) {
      if (next.length !== history.length) {
        parts = PARTS_AT_ONCE;
      }
      history = next;
      schedule();
    },
    stop() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}

/** Hands the rows of the conversation on, at most every 50 ms. */
export function useProcessWebSocketHistory(
  history: History,
  setProcessedMessages: (rows: AssistantMessage[]) => void,
) {
  const reader = useRef<ReturnType<typeof createReader>>(null);
  const hand = useEffectEvent(setProcessedMessages);
  useEffect(() => {
    reader.current = createReader(rows => hand(rows));
    return () => reader.current?.stop();
  }, []);
  useEffect(() => reader.current?.read(history), [history]);
}
