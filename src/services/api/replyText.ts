import {isRecord} from '@/records/shape';

const textOf = (value: unknown): string | undefined =>
  typeof value === 'string' && value !== '' ? value : undefined;

const ENGINE_ERRORS: unknown[] = ['TypeError', 'ReferenceError', 'RangeError', 'SyntaxError'];

/** A fault of the app's own code, also as the plain record that a request action makes of it. */
export const isOwnFault = (error: unknown): error is {message?: string; stack?: string} =>
  isRecord(error) && ENGINE_ERRORS.includes(error.name);

/**
 * What to tell the customer about a refused reply or a failed request. Logs show it, never the error
 * itself, which may hold a token or a card.
 */
export function replyText(replyOrError: unknown, fallback: string): string {
  if (isOwnFault(replyOrError)) {
    return fallback;
  }
  if (typeof replyOrError !== 'object' || replyOrError === null) {
    return textOf(replyOrError) ?? fallback;
  }
  const {message_en, errorString, message} = replyOrError as Record<string, unknown>;
  return textOf(message_en) ?? textOf(errorString) ?? textOf(message) ?? fallback;
}

const REFUSING: unknown[] = [false, 'error', 'fail', 'failed'];

/** Some routes refuse inside an answer with a success status. */
export function isRefused({status, success}: {status?: unknown; success?: unknown}): boolean {
  return success === false || REFUSING.includes(status) || Number(status) >= 300;
}
