import {useEffect, useMemo, useState} from 'react';

import {
  applyProcessedMessages,
  askQuestion,
  awaitAgain,
  awaitAnswer,
  finishConversation,
  giveUp,
  isOver,
  markDisplayed,
  NO_CONVERSATION,
  putRow,
  putSpokenRows,
  rowsOf,
  stopAnswer,
} from './conversation';
import {isTerminalMessageStatus, isWorkingRow} from './historyRows';
import type {AssistantMessage} from './messages';

const LEFT_OPEN_MS = 300;
const revealMs = ({content}: AssistantMessage) =>
  Math.max(1200, Math.min(8 * (typeof content === 'string' ? content.length : 0) + 400, 4000));

/** The rows of the chat, and all that may change them. */
export function useConversationRows(isAnswered: boolean) {
  const [conversation, setConversation] = useState(NO_CONVERSATION);
  const hasAnswer = isOver(conversation, isAnswered);
  const rows = useMemo(
    () => rowsOf(hasAnswer ? {...conversation, placeholder: undefined} : conversation),
    [conversation, hasAnswer],
  );

  const last = rows.at(-1);
  const isLeftOpen = hasAnswer && rows.some(isWorkingRow);
  useEffect(() => {
    // The card may be on its way from the socket to the rows.
    const timer = isLeftOpen && setTimeout(() => setConversation(giveUp), LEFT_OPEN_MS);
    return () => clearTimeout(timer || undefined);
  }, [isLeftOpen]);

  const isRevealing = last && !last._hasBeenDisplayed && isTerminalMessageStatus(last.status);
  const revealed = isRevealing ? last._internalId : undefined;
  const wait = isRevealing ? revealMs(last) : 0;
  useEffect(() => {
    const timer =
      wait && setTimeout(() => setConversation(now => markDisplayed(now, revealed)), wait);
    return () => clearTimeout(timer);
  }, [revealed, wait]);

  const [operations] = useState(() => ({
    applyProcessedMessages: (delivered: AssistantMessage[]) =>
      setConversation(now => applyProcessedMessages(now, delivered)),
    ask: (text: string, image?: string) => setConversation(now => askQuestion(now, text, image)),
    awaitAnswer: () => setConversation(awaitAnswer),
    awaitAgain: () => setConversation(awaitAgain),
    /** For what comes outside the socket's history. */
    putRow: (row: AssistantMessage) => setConversation(now => putRow(now, row)),
    putSpokenRows: (spoken: readonly AssistantMessage[]) =>
      setConversation(now => putSpokenRows(now, spoken)),
    stop: () => setConversation(stopAnswer),
    finish: (history: unknown) => setConversation(now => finishConversation(now, history)),
    giveUp: () => setConversation(giveUp),
    clear: () => setConversation(NO_CONVERSATION),
  }));
  return {rows, isOver: hasAnswer, ...operations};
}
