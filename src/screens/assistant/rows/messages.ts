import {jsonText, untouched} from '@/records/shape';
import {reportError} from '@/services/reportError';

import {cardFields, hasCard} from './cards';
import {extractMessageText, findLastAssistantHistoryContent} from './messageText';

/** One row of the conversation. Result cards add the fields of `cards.ts`. */
export type AssistantMessage = {
  id?: string;
  /** Tells rows without an id apart. */
  _internalId?: number;
  role: 'user' | 'assistant';
  type?: string;
  content: unknown;
  /** "partial": the customer has stopped the answer. */
  status?: 'loading' | 'streaming' | 'partial' | 'completed' | 'done';
  /** Waits for its text. */
  isLoadingText?: boolean;
  showLoadingShimmer?: boolean;
  /** Shown in full; any other row is still to be revealed. */
  _hasBeenDisplayed?: boolean;
  /** Of a picture that the customer has sent, as a data address. */
  image?: string;
};

const PLACEHOLDER = 'placeholder-';
export const newId = (kind: string) =>
  `${kind}${Date.now()}-${Math.random().toString(36).slice(2, 9)}`;

export const createOptimisticUserMessage = (text = '', image?: string): AssistantMessage => ({
  id: newId('optimistic-user-'),
  role: 'user',
  type: 'message',
  content: text,
  ...(image && {image}),
});

/** Stands for the answer until its first words come. */
export const createAssistantLoadingPlaceholder = (): AssistantMessage => ({
  id: newId(PLACEHOLDER),
  role: 'assistant',
  type: 'message',
  content: '',
  status: 'loading',
  isLoadingText: true,
  showLoadingShimmer: true,
});

type ComponentResult = {id?: string; component_type?: string; data?: unknown};

/** The row of a result card that comes outside the history, or nothing when it cannot be read. */
export function buildAssistantComponentMessage(result: ComponentResult): AssistantMessage | null {
  const {id, component_type: type, data} = result;
  if (!type) {
    return null;
  }
  try {
    const now = Date.now();
    return {
      id: id || `tool-${now}`,
      _internalId: now,
      role: 'assistant',
      type: 'message',
      content: '',
      status: 'completed',
      // A text may be JSON once more, or what the card says.
      ...cardFields(type, jsonText(untouched).read(data) ?? data),
    };
  } catch (error) {
    reportError('Reading a result card', error);
    return null;
  }
}

const RESTING = {isLoadingText: false, showLoadingShimmer: false};
const hasText = ({content}: AssistantMessage) => extractMessageText(content).trim() !== '';

/** Ends the waiting of answers that have come. Gives the same list when there are none. */
export function clearStuckAssistantLoadingOnMessages(rows: AssistantMessage[]) {
  const isStuck = (row: AssistantMessage) =>
    row.role === 'assistant' &&
    row.type === 'message' &&
    row.isLoadingText === true &&
    (hasEnded(row) || hasText(row));
  return rows.some(isStuck)
    ? rows.map(row =>
        isStuck(row) ? {...row, ...RESTING, ...(hasEnded(row) && {_hasBeenDisplayed: true})} : row,
      )
    : rows;
}
const hasEnded = ({status}: AssistantMessage) => status === 'completed' || status === 'partial';

export const hasAssistantVisiblePayload = (row: AssistantMessage): boolean =>
  hasText(row) || Boolean(row.image) || hasCard(row);

/** A placeholder counts only while nothing at all has come for it. */
export function wasInFlightAssistantForCancel(row: AssistantMessage): boolean {
  const {id = '', role, isLoadingText = false, status} = row;
  const signs = Number(isLoadingText) + Number(status === 'loading');
  return role === 'assistant' && signs >= (id.startsWith(PLACEHOLDER) ? 2 : 1);
}

/** The customer has stopped the answer: what has come of it stays; nothing is left of the rest. */
export function finalizeOrDropAssistantOnResponseCancel(row: AssistantMessage) {
  if (!wasInFlightAssistantForCancel(row)) {
    return row;
  }
  return hasAssistantVisiblePayload(row) ? {...row, ...RESTING, status: 'partial' as const} : null;
}

/** The customer has used up their questions: the last words of the assistant are final. */
export function finalizeAssistantOnQuotaFinished(rows: AssistantMessage[], history: unknown) {
  const cleared = clearStuckAssistantLoadingOnMessages(rows);
  const said = findLastAssistantHistoryContent(history);
  // A card may come without words, or below them.
  const last = cleared.findLastIndex(
    row =>
      row.role === 'assistant' &&
      (row.type ?? 'message') === 'message' &&
      (row.isLoadingText || (hasText(row) && row.status !== 'loading')),
  );
  return cleared.map((row, index) => {
    if (index !== last) {
      return row;
    }
    const shown = extractMessageText(row.content);
    return {
      ...row,
      ...RESTING,
      // The rows come a moment later than the history, whose last words may be of another one.
      content: said.startsWith(shown) ? said : shown,
      status: 'completed' as const,
      _hasBeenDisplayed: true,
    };
  });
}
