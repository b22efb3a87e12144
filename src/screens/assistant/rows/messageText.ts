import {isRecord} from '@/records/shape';

const isSet = (value: unknown) => value !== undefined && value !== null;

function textOfPart(part: unknown): string {
  if (typeof part === 'string') {
    return part;
  }
  if (!isRecord(part)) {
    return '';
  }
  if (typeof part.text === 'string' || typeof part.text === 'number') {
    return String(part.text);
  }
  return isSet(part.content) ? extractMessageText(part.content) : textOfParts(part.parts);
}

const textOfParts = (parts: unknown): string =>
  Array.isArray(parts) ? parts.map(textOfPart).join('') : '';

/** The plain text of a message, in whichever form the assistant has sent it. */
export function extractMessageText(content: unknown): string {
  if (Array.isArray(content)) {
    return textOfParts(content).trimEnd();
  }
  if (!isRecord(content)) {
    return typeof content === 'string' ? content.trim() : '';
  }
  const named = textOfPart(content).trim();
  if (named || isSet(content.text)) {
    return named;
  }
  const lists = Object.values(content).filter(value => Array.isArray(value));
  return lists.map(extractMessageText).find(Boolean) ?? '';
}

const withoutSpaces = (content: unknown) => extractMessageText(content).replace(/\s/g, '');

/** Whether two messages say the same: the server may set other spaces than the customer has. */
export const isSameText = (one: unknown, other: unknown) =>
  withoutSpaces(one) === withoutSpaces(other);

/** What the assistant has said last. */
export function findLastAssistantHistoryContent(history: unknown): string {
  const entries: unknown[] = Array.isArray(history) ? history : [];
  const said = entries.findLast(
    item => isRecord(item) && item.role === 'assistant' && item.type === 'message',
  );
  return extractMessageText(isRecord(said) ? said.content : undefined);
}

/** The server writes the reason in two ways. */
export const isQuotaConversationFinishedEvent = (event: unknown): boolean =>
  isRecord(event) &&
  event.type === 'conversation.finished' &&
  ['quota_finished', 'quote_finished'].includes(String(event.reason));
