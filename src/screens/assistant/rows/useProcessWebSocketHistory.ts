import {useEffect, useEffectEvent, useRef} from 'react';

import type {AssistantHistoryItem} from '@/records/assistant';
import type {ChatState} from '@/screens/assistant/session/chatConnection';

import {isTerminalMessageStatus, keepShown, rowsOfTurn, turnsOf} from './historyRows';
import type {AssistantMessage} from './messages';

type History = readonly AssistantHistoryItem[];
type Talk = Pick<ChatState, 'history' | 'isAnswered'>;
type ShownTurn = {items: History; isOver: boolean; rows: AssistantMessage[]};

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
  let talk: Talk = {history: [], isAnswered: false};
  let shown: ShownTurn[] = [];
  let handed: AssistantMessage[] = [];
  let parts = PARTS_AT_ONCE;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastTime = 0;

  function emit() {
    timer = undefined;
    lastTime = performance.now();
    const {history, isAnswered} = talk;
    const isCut = hasMoreParts(history, parts);
    const turns = turnsOf(isCut ? withParts(history, parts) : history);
    shown = turns.map((items, number) => {
      const before = shown[number];
      const isOver = number < turns.length - 1 || (isAnswered && !isCut);
      // What was whole stays so while something else is said aloud.
      return before && isSameTurn(items, before) && (before.isOver || !isOver)
        ? before
        : {items, isOver, rows: keepShown(rowsOfTurn(items, number, isOver), before?.rows)};
    });
    const rows = shown.flatMap(turn => turn.rows);
    // A list is taken for news: after the same one again, a search that was given up would be awaited anew.
    if (rows.length !== handed.length || rows.some((row, at) => row !== handed[at])) {
      handed = rows;
      setProcessedMessages(rows);
    }
    if (isCut) {
      parts += PARTS_AT_ONCE;
      schedule();
    }
  }
  function schedule() {
    // Not by the phone's clock: if somebody sets it back, nothing would show for hours.
    timer ??= setTimeout(emit, Math.max(0, lastTime + BETWEEN_LISTS_MS - performance.now()));
  }

  return {
    read(next: Talk) {
      if (next.history.length !== talk.history.length) {
        parts = PARTS_AT_ONCE;
      }
      talk = next;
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
  {history, isAnswered}: Talk,
  setProcessedMessages: (rows: AssistantMessage[]) => void,
) {
  const reader = useRef<ReturnType<typeof createReader>>(null);
  const hand = useEffectEvent(setProcessedMessages);
  useEffect(() => {
    reader.current = createReader(rows => hand(rows));
    return () => reader.current?.stop();
  }, []);
  useEffect(() => reader.current?.read({history, isAnswered}), [history, isAnswered]);
}
