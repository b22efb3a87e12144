import {isOwnFault, replyText} from './api/replyText';

/**
 * Where every caught fault of the app's own code goes; a refused or lost request is none. Tests fail
 * on these lines. Only the error's text and stack are written: the object may hold a token or a card.
 */
export function reportError(where: string, error: unknown) {
  const stack =
    error instanceof Error || isOwnFault(error) ? (error.stack ?? error.message) : undefined;
  console.error(`[error] ${where}: ${stack ?? replyText(error, 'unknown')}`);
}

/** For the failure of a request. A request action has reported its own, and hands on a plain record. */
export function reportIfOwnFault(where: string, error: unknown) {
  if (isOwnFault(error) && error instanceof Error) {
    reportError(where, error);
  }
}
